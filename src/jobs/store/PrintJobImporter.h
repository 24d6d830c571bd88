#pragma once

#include "files/import/FileImporter.h"
#include "jobs/queue/PrintQueue.h"
#include "jobs/store/DesignRendering.h"

/// Makes job folders of chosen files, and queues those that shall print at once.
class PrintJobImporter : public FileImporter {
public:
    PrintJobImporter(std::shared_ptr<DesignRendering> designs, std::shared_ptr<PrintQueue> queue,
                     Bound<StringProperty> pathToStoredJobs, Bound<StringProperty> prints,
                     std::shared_ptr<BoolProperty> isJobAdded,
                     std::shared_ptr<UInt32Property> percentDone,
                     std::shared_ptr<BoolProperty> inProgress,
                     std::shared_ptr<BoolProperty> importError,
                     std::shared_ptr<ReadOnlyAggregateBoolProperty> anyImport);

    void ImportJobs(const std::vector<std::shared_ptr<PrintJobInfo>> &jobs, bool addToQueue);
    /// The folder of the last job that was made to print the file. Empty for none, and once the
    /// file has changed. A job that waits over a restart is still known.
    std::wstring GetLastPrint(const PrintJobInfo &file) const;

private:
    /// Empty when nothing is to be done with the job.
    std::optional<ImportFileDetails> ImportOf(const std::shared_ptr<PrintJobInfo> &job,
                                              bool addToQueue, const std::wstring &folder);
    void KeepLastPrint(const PrintJobInfo &file, const std::wstring &folder) const;

    const std::shared_ptr<DesignRendering> designs;
    const std::shared_ptr<PrintQueue> queue;
    const Bound<StringProperty> pathToStoredJobs;
    const Bound<StringProperty> prints; ///< JSON: the folder of the job for each file
    const std::shared_ptr<BoolProperty> isJobAdded;
};
