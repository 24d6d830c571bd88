#pragma once

#include "core/platform/FileSystemWatcher.h"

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

    /// The callbacks run on the monitor's thread, in this order, and stay.
    void RegisterDeviceNotificationCallback(const Callback &callback);
    /// Whatever happened until now is told from here on.
    void StartThread();

    bool GetIsMSDInserted() const;
    void SetIsMSDInserted(bool inserted);

private:
    struct State;

    const std::shared_ptr<State> state;
    FileSystemWatcher watcher;
};
