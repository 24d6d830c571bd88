#include "files/supplies/ImportWJFileWatcher.h"

#include "common/FileNames.h"
#include "files/supplies/SupplyImporter.h"

void ImportWJFileWatcher::MakeImporter() {
    importer = TaskQueue::Hold(new SupplyImporter(percentDone->WorkingProperty(),
                                                  inProgress->WorkingProperty(),
                                                  importError->WorkingProperty(), anyImport));
    percentDone->AddCallback([weakPercent = std::weak_ptr(percentDone),
                              weakUpdate = std::weak_ptr(fileUpdate),
                              weakComplete = std::weak_ptr(importComplete)](const auto &) {
        static constexpr std::uint32_t Done = 100;
        const auto percent = weakPercent.lock();
        const auto update = weakUpdate.lock();
        const auto complete = weakComplete.lock();
        if (!percent || !update || !complete || percent->GetValue() != Done)
            return;
        update->SetValue(true);
        update->SetValue(false);
        complete->SetValue(true);
    });
}

ImportWJFileWatcher::Source ImportWJFileWatcher::Found() const {
    const std::lock_guard lock(mutex);
    return source;
}

void ImportWJFileWatcher::Find(Source newSource) {
    const std::uint32_t revision = newSource.revision;
    const bool isThere = !newSource.path.empty();
    {
        const std::lock_guard lock(mutex);
        source = std::move(newSource);
    }
    dataRevision->SetValue(revision);
    filesAvailable->SetValue(isThere);
}

ImportFileDetails ImportWJFileWatcher::Details(const std::wstring &source,
                                               const std::wstring &destination) {
    return {source, destination, FileOperation::GetFileSize(source)};
}

void ImportWJFileWatcher::MSDNotificationCallback(const std::wstring &volume,
                                                  MSDMonitor::MSDStatus status) {
    if (status == MSDMonitor::Mounted)
        CheckWJFilesUSB(volume);
    else
        RemoveWJFilesUSB(volume);
}

void ImportWJFileWatcher::RemoveWJFilesUSB(const std::wstring &volume) {
    if (IsOnVolume(Found().path, volume))
        Find({});
}

void ImportWJFileWatcher::StartImporting() {
    if (!filesAvailable->GetValue())
        return importError->SetValue(true);
    importer->ImportFiles(GetWJImportList());
}
