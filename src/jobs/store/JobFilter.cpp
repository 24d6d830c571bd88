#include "jobs/store/JobFilter.h"

static unsigned KindOf(const std::string &source) {
    using Data = JobMetaDataContainer;
    if (source == Data::UDFSourceName || source == Data::ValidatedUDFSourceName)
        return JobFilter::Twx;
    if (source == Data::TWKSourceName)
        return JobFilter::Twk;
    // "TWX" are the labels of a design or template, drawn already.
    if (source == Data::TWXSourceName || source == Data::PRNSourceName)
        return JobFilter::Prn;
    if (source == Data::ZPLSourceName)
        return JobFilter::Zpl;
    return source.empty() ? unsigned(JobFilter::AllFileTypes) : 0;
}

bool JobFilter::Passes(const PrintJobInfo &job, unsigned flags) {
    const Flag place = job.external ? External : Internal;
    const unsigned needed = place | KindOf(job.jobSource);
    return (flags & needed) == needed;
}
