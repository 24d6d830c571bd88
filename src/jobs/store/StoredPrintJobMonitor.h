#pragma once

#include "core/platform/FileSystemWatcher.h"

#include <mutex>
#include <vector>

/// Tells when a job that arrives in a store is complete, or has gone. It watches the newest folder
/// that is not complete; one that was begun earlier is told after that.
class StoredPrintJobMonitor {
public:
    using Callback = std::function<void(const std::wstring &folder)>;

    static std::shared_ptr<StoredPrintJobMonitor> Create();

    /// Watches this store instead of the last one. What is complete in it already is not told.
    void SetPath(const std::wstring &store);
    /// Runs on the monitor's threads, once for each folder.
    void RegisterOnCreatedCallback(Callback newCallback);

private:
    void Await(const std::vector<std::wstring> &folders);
    std::vector<std::wstring> Arriving() const;
    void Look();
    void Report(const std::wstring &folder);

    mutable std::mutex mutex;           ///< guards the two below
    std::vector<std::wstring> arriving; ///< not reported yet, the newest last
    Callback callback;
    const std::unique_ptr<FileSystemWatcher> folderWatcher =
        FileSystemWatcher::CreateUnique(FileSystemWatcher::DirectoryCreated);
    const std::unique_ptr<FileSystemWatcher> fileWatcher =
        FileSystemWatcher::CreateUnique(FileSystemWatcher::FileCreated);
};
