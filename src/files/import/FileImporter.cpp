#include "files/import/FileImporter.h"

#include "engine/FileOperation.h"

FileImporter::FileImporter(std::shared_ptr<UInt32Property> percentDone,
                           std::shared_ptr<BoolProperty> inProgress,
                           std::shared_ptr<BoolProperty> importError,
                           std::shared_ptr<ReadOnlyAggregateBoolProperty> anyImport)
    : percentDone(std::move(percentDone)), inProgress(std::move(inProgress)),
      importError(std::move(importError)), anyImport(std::move(anyImport)) {
    this->anyImport->Register(this->inProgress);
}

bool FileImporter::ImportFiles(std::vector<ImportFileDetails> files) {
    if (isBusy.exchange(true))
        return false;
    tasks.Post([this, files = std::move(files)] {
        inProgress->SetValue(true);
        importError->SetValue(false);
        percentDone->SetValue(0);
        if (ImportAll(files)) {
            SetComplete();
        } else {
            importError->SetValue(true);
            percentDone->SetValue(0);
        }
        isBusy = false;
        inProgress->SetValue(false);
    });
    return true;
}

bool FileImporter::ImportAll(const std::vector<ImportFileDetails> &files) {
    std::uint64_t totalBytes = 0;
    for (const ImportFileDetails &file : files)
        totalBytes += file.size;
    if (totalBytes == 0)
        return false;

    bool addedToQueue = false;
    std::shared_ptr<BoolProperty> added;
    for (const ImportFileDetails &file : files) {
        if (!ImportFile(file, totalBytes))
            return false;
        if (!file.step)
            continue;
        if (!file.step->Process(addedToQueue)) {
            FileOperation::DeleteFile(file.destination);
            return false;
        }
        added = file.added;
    }
    if (addedToQueue && added)
        added->SetValue(true);
    return true;
}

bool FileImporter::ImportFile(const ImportFileDetails &file, std::uint64_t) {
    return file.destination.empty() || FileOperation::CopyFile(file.source, file.destination);
}

void FileImporter::SetComplete() { percentDone->SetValue(100); }
