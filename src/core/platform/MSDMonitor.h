#pragma once

#include "core/platform/FileSystemWatcher.h"
#include "core/platform/TaskQueue.h"

#include <atomic>
#include <mutex>
#include <vector>

/// Tells when a USB volume appears at its mount path and when it goes.
class MSDMonitor {
public:
    enum MSDStatus { Removed = 0, Mounted = 1 };
    using Callback = std::function<void(const std::wstring &volume, MSDStatus status)>;

    explicit MSDMonitor(const std::wstring &volume);
    ~MSDMonitor();

    /// Watches the first USB volume.
    static std::unique_ptr<MSDMonitor> Create();
    static std::unique_ptr<MSDMonitor> Create(const std::wstring &volume) {
        return std::make_unique<MSDMonitor>(volume);
    }

    /// Whether something is mounted at the path or a link leads there. A folder alone only waits
    /// for a volume.
    static bool IsThere(const std::wstring &volume);

    /// The callbacks run on the monitor's thread, in this order, and stay.
    void RegisterDeviceNotificationCallback(const Callback &callback);
    /// What has changed since the monitor was made is told from here on.
    void StartThread();

    bool GetIsMSDInserted() const { return inserted; }
    void SetIsMSDInserted(bool isInserted) { inserted = isInserted; }

private:
    void Look(bool isLinkGone = false);
    void Tell(MSDStatus status);
    void WatchMounts();

    const std::wstring volume;
    std::atomic<bool> inserted;
    std::mutex mutex; ///< guards the callbacks and the order of what is told
    std::vector<Callback> callbacks;
    TaskQueue tasks{3};
    const int closed;
    FileSystemWatcher links;
    std::unique_ptr<Worker> mounts;
};
