#include "jobs/manual/ManualPrintRules.h"

#include "jobs/store/PrintJobsDeleteHandler.h"
#include "property/AppSettings.h"

std::wstring ManualPrintRules::PageToPrint(const PrintJobInfo *job, std::uint32_t page,
                                           const Modes &modes) {
    if (modes.testPrint)
        return AppSettings::AppBin() + L"/TestPrintPage";
    if (modes.wrapOnly)
        return AppSettings::AppBin() + L"/ApplyOnlyPage";
    return !modes.paused && job && page != NoPage ? job->GetPageFilePathName(page) : L"";
}

std::optional<std::uint32_t> ManualPrintRules::AfterCycle(std::uint32_t page, std::uint32_t labels,
                                                          bool closeWhenComplete) {
    // A single file has 0 labels.
    if (page != NoPage && page + 1 < labels)
        return page + 1;
    return closeWhenComplete ? std::nullopt : std::optional<std::uint32_t>(0);
}

ManualPrintRules::Closing ManualPrintRules::WhenClosed(const PrintingPreferences &preferences,
                                                       const PrintJobInfo &job) {
    if (!preferences.deletePrintJobWhenClosed->GetValue() || job.printsOnce)
        return WhenKept(preferences, job);
    // It leaves the printer with the queue, and its file stays on the stick.
    if (PrintJobsDeleteHandler::IsUnpacked(job.path))
        return Closing::Remove;
    return preferences.promptForDeleteConfirmation->GetValue() ? Closing::Ask : Closing::Delete;
}

ManualPrintRules::Closing ManualPrintRules::WhenKept(const PrintingPreferences &preferences,
                                                     const PrintJobInfo &job) {
    const bool staysQueued = !job.printsOnce && preferences.enablePrintQueue->GetValue() &&
                             !preferences.removePrintJobFromQueueWhenClosed->GetValue();
    return staysQueued ? Closing::QueueAgain : Closing::Remove;
}

bool ManualPrintRules::TakesArrival(const PrintingPreferences &preferences, std::uint32_t promised,
                                    bool isQueueEmpty) {
    return (preferences.autoOpenPrintJobWhenReceived->GetValue() || promised > 0) &&
           (preferences.enablePrintQueue->GetValue() || isQueueEmpty);
}
