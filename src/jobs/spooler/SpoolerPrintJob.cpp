#include "jobs/spooler/SpoolerPrintJob.h"

#include "engine/StringOperation.h"
#include "jobs/queue/PrintStatus.h"
#include "jobs/spooler/CopyCollateHelper.h"
#include "properties/PrintSpooler.h"

#include <algorithm>

namespace {
/// Reads one property after the other, and knows at the end whether all were there.
struct Reader {
    const std::deque<PropertyGetResponse> &properties;
    bool isComplete = true;

    template <typename P> ValueOf<P> operator()(const PropertyRow<P> &row) {
        const auto property =
            std::ranges::find(properties, row.name, &PropertyGetResponse::GetName);
        if (property == properties.end()) {
            isComplete = false;
            return {};
        }
        return P(property->GetValue(), "", "", "", "").GetValue();
    }
};
} // namespace

/// Month, day and year of a time that begins with year, month and day. Any other text stays.
static std::string DateOf(const std::string &time) {
    const auto part = [&](std::size_t from, std::size_t length) {
        return from < time.size() ? time.substr(from, length) : std::string();
    };
    std::string year = part(0, 4), month = part(4, 2), day = part(6, 2);
    for (std::string *number : {&year, &month, &day}) {
        if (number->empty() || !StringOperation::IsNumber(*number))
            return time;
        if (number->size() == 1)
            *number = '0' + *number;
    }
    return month + "/" + day + "/" + year;
}

/// Without the second of two equal separators.
static std::string CleanPath(std::string path) {
    const auto isDoubled = [](char left, char right) {
        return left == right && (left == '/' || left == '\\');
    };
    path.erase(std::unique(path.begin(), path.end(), isDoubled), path.end());
    return path;
}

std::optional<SpoolerPrintJob>
SpoolerPrintJob::Read(const std::string &internalName,
                      const std::deque<PropertyGetResponse> &properties) {
    namespace Row = PrintSpooler::InternalNameOfTheJob;
    Reader read{properties};
    SpoolerPrintJob job;
    job.internalName = internalName;
    job.name = StringOperation::WStringFromUtf8(read(Row::PrintJobName));
    job.path = StringOperation::WStringFromUtf8(read(Row::PrintJobPath));
    job.externalId = StringOperation::WStringFromUtf8(read(Row::PrintJobExternalId));
    job.importedDate = DateOf(read(Row::PrintJobTime));
    job.mediaPartNumber = read(Row::PrintJobMaterialName);
    job.disableMediaPartNumberMatch = read(Row::DisablePrintJobMaterialNameMatch);
    job.numOfLabels = read(Row::ExternalPrintJobPages);
    if (job.numOfLabels == 0)
        job.numOfLabels = UnknownNumOfLabels;
    job.labelSizeX = read(Row::PrintJobLabelSizeXDots);
    job.labelSizeY = read(Row::PrintJobLabelSizeYDots);
    job.jobType = read(Row::PrintJobType);
    job.jobSource = read(Row::PrintJobSource);
    job.storedJobInternalPath = read(Row::StoredPrintJobInternalPath);
    job.queuePosition = read(Row::PrintJobQueuePosition);
    job.numOfCopies = read(Row::PrintJobNumOfCopies);
    job.numOfOriginalPages = read(Row::PrintJobNumOfOriginalPages);
    job.collatedPrinting = read(Row::PrintJobCollatedPrinting);
    job.printSidesOption = read(Row::PrintJobPrintSidesOption);
    job.hasRfidOperations = read(Row::PrintJobHasRfidOperations);
    job.status = read(Row::ExternalPrintJobStatus);
    job.sourcePath = CleanPath(read(Row::CurrentPrintJobSourcePath));
    if (!read.isComplete)
        return {};
    return job;
}

std::uint32_t SpoolerPrintJob::OriginalPageOf(std::uint32_t label) const {
    return CopyCollateHelper::GetOriginalPage(
        label, numOfOriginalPages, numOfCopies, collatedPrinting,
        printSidesOption == JobMetaDataContainer::PrintSidesManualDuplex);
}

bool SpoolerPrintJob::IsPrinted() const {
    return status == PrintStatusToString(PrintStatus::PrintComplete) ||
           status == PrintStatusToString(PrintStatus::PrintCanceled);
}
