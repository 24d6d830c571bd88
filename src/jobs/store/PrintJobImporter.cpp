#include "jobs/store/PrintJobImporter.h"

#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/StringOperation.h"
#include "jobs/store/AddToQueueImportStrategy.h"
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
      pathToStoredJobs(std::move(pathToStoredJobs)), isJobAdded(std::move(isJobAdded)) {
    const std::string &folder = JobFileSystemStrings::InternalJobProcessingTempFolder;
    if (!FileOperation::DeleteDirectoryContents(folder, FileOperation::AnyExtension))
        FileOperation::MakeDirectory(folder);
}

bool PrintJobImporter::ImportJobs(const std::vector<std::shared_ptr<PrintJobInfo>> &jobs,
                                  bool addToQueue) {
    const std::wstring folder = StringOperation::WStringFromUtf8(
        addToQueue ? JobFileSystemStrings::InternalJobProcessingTempFolder
                   : pathToStoredJobs->GetValue());
    std::vector<ImportFileDetails> files;
    for (const auto &job : jobs)
        if (auto file = ImportOf(*job, addToQueue, folder))
            files.push_back(std::move(*file));
    return ImportFiles(std::move(files));
}

std::optional<ImportFileDetails> PrintJobImporter::ImportOf(const PrintJobInfo &job,
                                                            bool addToQueue,
                                                            const std::wstring &folder) const {
    using Data = JobMetaDataContainer;
    ImportFileDetails file{job.path, {}, FileOperation::GetFileSize(job.path)};
    if (FileOperation::IsDirectory(job.path)) {
        if (!addToQueue)
            return {};
        file.step = std::make_shared<AddToQueueImportStrategy>(job.path, queue);
        file.added = isJobAdded;
        return file;
    }
    const std::wstring copy =
        FileOperation::AppendFileName(folder, FileOperation::GetFileName(job.path));
    if (job.jobSource == Data::UDFSourceName || job.jobSource == Data::ValidatedUDFSourceName ||
        job.jobSource == Data::TWKSourceName)
        file.step = std::make_shared<ImportTWXFileStrategy>(copy, designs, queue, addToQueue,
                                                            tasks.Stopping());
    // Nothing becomes a job of any other file. No file takes the place of a folder, so the import
    // reports an error.
    file.destination = file.step ? copy : folder;
    file.added = isJobAdded;
    return file;
}
