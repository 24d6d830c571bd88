#include "jobs/store/StoredPrintJobMonitor.h"

#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "jobs/store/JobStoreScan.h"

std::shared_ptr<StoredPrintJobMonitor> StoredPrintJobMonitor::Create() {
    auto monitor = std::make_shared<StoredPrintJobMonitor>();
    const std::weak_ptr weak = monitor;
    monitor->folderWatcher->OnCreatedCallback([weak](const std::wstring &path) {
        const auto monitor = weak.lock();
        if (monitor && FileOperation::IsDirectory(path))
            monitor->OnNewDirectoryCreated(path);
    });
    monitor->fileWatcher->OnCreatedCallback([weak](const std::wstring &path) {
        const auto monitor = weak.lock();
        if (monitor && path.ends_with(JobFileSystemStrings::TransferDonePathName))
            monitor->ReportIfComplete(FileOperation::GetDirectory(path));
    });
    return monitor;
}

void StoredPrintJobMonitor::RegisterOnCreatedCallback(Callback newCallback) {
    const std::lock_guard lock(mutex);
    callback = std::move(newCallback);
}

void StoredPrintJobMonitor::OnNewDirectoryCreated(const std::wstring &folder) {
    {
        const std::lock_guard lock(mutex);
        currentFolder = folder;
    }
    if (!JobStoreScan::IsComplete(folder))
        fileWatcher->SetPath(folder);
    // The marker may have come before the watcher.
    ReportIfComplete(folder);
}

void StoredPrintJobMonitor::ReportIfComplete(const std::wstring &folder) {
    if (!JobStoreScan::IsComplete(folder))
        return;
    Callback tell;
    {
        const std::lock_guard lock(mutex);
        if (folder != currentFolder)
            return;
        currentFolder.clear();
        tell = callback;
    }
    if (tell)
        tell(folder);
}
