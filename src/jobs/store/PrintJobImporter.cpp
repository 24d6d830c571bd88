/*
 * Sorts the chosen jobs by kind and gives each one the step that handles it, then passes them all
 * to ImportFiles in one call. A job folder is only queued, while PRN files and designs get steps
 * that import them and know whether to queue the result. The order of the jobs is kept.
 */
#include "jobs/store/PrintJobImporter.h"

#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/StringOperation.h"
#include "files/import/ImportPRNFileStrategy.h"
#include "jobs/store/AddToQueueImportStrategy.h"
#include "jobs/store/DesignFile.h"
#include "jobs/store/ImportTWXFileStrategy.h"

PrintJobImporter::PrintJobImporter(std::shared_ptr<DesignRendering> designs,
                                   std::shared_ptr<PrintQueue> queue,
                                   Bound<StringProperty> pathToStoredJobs,
                                   std::shared_ptr<BoolProperty> isJobAdded,
                                   std::shared_ptr<UInt32Property> percentDone,
                                   std::shared_ptr<BoolProperty> inProgress,
                                   std::shared_ptr<BoolProperty> importError,
                                   std::shared_ptr<ReadOnlyAggregateBoolProperty> anyImport)
    : FileImporter(std::move(percentDone), std::move(inProgress), std::move(importError),
                   std::move(anyImport)),
      designs(std::move(designs)), queue(std::move(queue)),
      pathToStoredJobs(std::move(pathToStoredJobs)), isJobAdded(std::move(isJobAdded)) {}

void PrintJobImporter::ImportJobs(const std::vector<std::shared_ptr<PrintJobInfo>> &jobs,
                                  bool addToQueue) {
    // Jobs that are to print at once go to the temporary folder and not among the stored ones. The
    // path is read once, so all files of one import get the same folder even if the property
    // changes meanwhile.
    const std::wstring folder = StringOperation::WStringFromUtf8(
        addToQueue ? JobFileSystemStrings::InternalJobProcessingTempFolder
                   : pathToStoredJobs->GetValue());
    std::vector<ImportFileDetails> files;
    // Jobs without anything to do are left out: two job folders and one PRN file, chosen without
    // queueing, leave a single entry.
    for (const auto &job : jobs)
        if (auto file = ImportOf(job, addToQueue, folder))
            files.push_back(std::move(*file));
    ImportFiles(std::move(files));
}

std::optional<ImportFileDetails>
PrintJobImporter::ImportOf(const std::shared_ptr<PrintJobInfo> &job, bool addToQueue,
                           const std::wstring &folder) {
    const std::uint32_t size = FileOperation::GetFileSize(job->path);
    ImportFileDetails file{job->path, {}, size, {}, isJobAdded};
    // Asked first, so that a folder is never imported again, whatever source its metadata names.
    // It is in its final form already, which leaves only the queueing, if that is wanted.
    if (FileOperation::IsDirectory(job->path)) {
        if (!addToQueue)
            return {};
        file.step = std::make_shared<AddToQueueImportStrategy>(job, queue);
    } else if (job->jobSource == JobMetaDataContainer::PRNSourceName) {
        // This step gets the folder and not a destination file. Its callback holds this importer,
        // so it must not run after the importer is gone.
        file.step = std::make_shared<ImportPRNFileStrategy>(job->path, folder, queue, addToQueue,
                                                            [this](auto bytes) { Advance(bytes); });
    } else if (IsDesign(*job)) {
        // The design keeps its file name in the new folder. The destination must be set before the
        // step is made, since both the request and the step take it.
        file.destination =
            FileOperation::AppendFileName(folder, FileOperation::GetFileName(job->path));
        file.step = std::make_shared<ImportTWXFileStrategy>(
            file.destination, DesignRendering::TakeRequest(job->path, file.destination), designs,
            queue, addToQueue, tasks.Stopping());
    } else {
        // Nothing makes a job of it. No file takes the place of a folder, so the import reports an
        // error.
        file.destination = folder;
    }
    return file;
}
