#pragma once

#include "jobs/store/PrintJobInfo.h"

/// Whether a job is filled in before it prints.
bool IsTemplate(const PrintJobInfo &job);

/// Whether a job's labels can be drawn anew, from its design or template.
bool IsDesign(const PrintJobInfo &job);

/// The design in a job's folder, named after the job. Empty when the job's name, which comes from
/// outside, would lead out of the folder. Whether the file exists is not asked.
std::wstring DesignFileOf(const std::wstring &folder, const std::wstring &jobName);
inline std::wstring DesignFileOf(const PrintJobInfo &job) {
    return DesignFileOf(job.path, job.jobName);
}

/// The other folders beside this one that were made of the same design, by the name of its file.
std::vector<std::wstring> FindDuplicates(const std::wstring &folder);
