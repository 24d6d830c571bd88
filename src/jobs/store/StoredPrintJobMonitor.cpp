#include "jobs/store/StoredPrintJobMonitor.h"

#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "jobs/store/JobStoreScan.h"

#include <algorithm>

std::shared_ptr<StoredPrintJobMonitor> StoredPrintJobMonitor::Create() {
    auto monitor = std::make_shared<StoredPrintJobMonitor>();
    const std::weak_ptr weak = monitor;
    monitor->folderWatcher->OnCreatedCallback([weak](const std::wstring &path) {
        const auto monitor = weak.lock();
        if (monitor && FileOperation::IsDirectory(path))
            monitor->Await({path});
    });
    monitor->fileWatcher->OnCreatedCallback([weak](const std::wstring &path) {
        const auto monitor = weak.lock();
        if (monitor && path.ends_with(JobFileSystemStrings::TransferDonePathName))
            monitor->Look();
    });
    return monitor;
}

void StoredPrintJobMonitor::RegisterOnCreatedCallback(Callback newCallback) {
    const std::lock_guard lock(mutex);
    callback = std::move(newCallback);
}

void StoredPrintJobMonitor::SetPath(const std::wstring &store) {
    // In this order: a folder that is made in between is seen.
    folderWatcher->SetPath(store);
    Await(JobStoreScan::FindIncomplete(store));
}

void StoredPrintJobMonitor::Await(const std::vector<std::wstring> &folders) {
    {
        const std::lock_guard lock(mutex);
        for (const std::wstring &folder : folders)
            if (std::ranges::find(arriving, folder) == arriving.end())
                arriving.push_back(folder);
    }
    Look();
}

std::vector<std::wstring> StoredPrintJobMonitor::Arriving() const {
    const std::lock_guard lock(mutex);
    return arriving;
}

void StoredPrintJobMonitor::Look() {
    const auto newest = [this] {
        const auto folders = Arriving();
        return folders.empty() ? std::wstring() : folders.back();
    };
    std::wstring watched;
    do {
        // First, since a marker may come at any time.
        fileWatcher->SetPath(watched = newest());
        for (const std::wstring &folder : Arriving())
            if (JobStoreScan::IsComplete(folder) || !FileOperation::Exists(folder))
                Report(folder);
    } while (watched != newest());
}

void StoredPrintJobMonitor::Report(const std::wstring &folder) {
    Callback tell;
    {
        const std::lock_guard lock(mutex);
        if (std::erase(arriving, folder) > 0)
            tell = callback;
    }
    if (tell)
        tell(folder);
}
