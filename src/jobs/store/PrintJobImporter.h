#pragma once

#include "files/import/FileImporter.h"
#include "jobs/queue/PrintQueue.h"
#include "jobs/store/DesignRendering.h"

/// Makes job folders of chosen files, and queues those that shall print at once.
class PrintJobImporter : public FileImporter {
public:
    PrintJobImporter(std::shared_ptr<DesignRendering> designs, std::shared_ptr<PrintQueue> queue,
                     Bound<StringProperty> pathToStoredJobs,
                     std::shared_ptr<BoolProperty> isJobAdded,
                     std::shared_ptr<UInt32Property> percentDone,
                     std::shared_ptr<BoolProperty> inProgress,
                     std::shared_ptr<BoolProperty> importError,
                     std::shared_ptr<ReadOnlyAggregateBoolProperty> anyImport);

    void ImportJobs(const std::vector<std::shared_ptr<PrintJobInfo>> &jobs, bool addToQueue);

private:
    /// Empty when nothing is to be done with the job.
    std::optional<ImportFileDetails> ImportOf(const std::shared_ptr<PrintJobInfo> &job,
                                              bool addToQueue, const std::wstring &folder);

    const std::shared_ptr<DesignRendering> designs;
    const std::shared_ptr<PrintQueue> queue;
    const Bound<StringProperty> pathToStoredJobs;
    const std::shared_ptr<BoolProperty> isJobAdded;
};
