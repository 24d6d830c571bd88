#pragma once

#include "core/platform/FileSystemWatcher.h"

#include <mutex>

/// Tells when a job that arrives in a store is complete. It follows only the newest folder; one
/// that was begun earlier and ends later is found by the next scan.
class StoredPrintJobMonitor {
public:
    using Callback = std::function<void(const std::wstring &folder)>;

    static std::shared_ptr<StoredPrintJobMonitor> Create();

    /// Watches this store instead of the last one. What is in it already is not told.
    void SetPath(const std::wstring &store) { folderWatcher->SetPath(store); }
    /// Runs on the monitor's threads, once for each folder.
    void RegisterOnCreatedCallback(Callback newCallback);

private:
    void OnNewDirectoryCreated(const std::wstring &folder);
    void ReportIfComplete(const std::wstring &folder);

    std::mutex mutex;           ///< guards the two below
    std::wstring currentFolder; ///< the newest that was not reported yet
    Callback callback;
    const std::unique_ptr<FileSystemWatcher> folderWatcher =
        FileSystemWatcher::CreateUnique(FileSystemWatcher::DirectoryCreated);
    const std::unique_ptr<FileSystemWatcher> fileWatcher =
        FileSystemWatcher::CreateUnique(FileSystemWatcher::FileCreated);
};
