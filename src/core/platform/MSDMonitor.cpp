#include "core/platform/MSDMonitor.h"

#include "engine/Events.h"
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"

struct MSDMonitor::State {
    const std::wstring volume;
    std::atomic<bool> inserted = false;
    SimpleEvent started{false};
    std::mutex mutex{}; ///< guards the callbacks, never held while one runs
    std::vector<Callback> callbacks{};

    void Notify(MSDStatus status) {
        std::vector<Callback> current;
        {
            const std::lock_guard lock(mutex);
            current = callbacks;
        }
        for (const Callback &callback : current)
            callback(volume, status);
    }
};

MSDMonitor::MSDMonitor(const std::wstring &volume)
    : state(new State{volume}),
      watcher(FileSystemWatcher::DirectoryCreated | FileSystemWatcher::DirectoryDeleted) {
    // Each event is taken by itself, so that a stick swapped for another one is told as both.
    watcher.OnCreatedCallback([state = state](const std::wstring &path) {
        state->started.Wait();
        if (path == state->volume && !state->inserted.exchange(true))
            state->Notify(Mounted);
    });
    watcher.OnDeletedCallback([state = state](const std::wstring &path) {
        state->started.Wait();
        if (path != state->volume)
            return;
        state->inserted = false;
        state->Notify(Removed);
    });
    const std::wstring parent = FileOperation::GetDirectory(volume);
    FileOperation::MakeDirectory(parent);
    watcher.SetPath(parent);
    state->inserted = FileOperation::Exists(volume);
}

MSDMonitor::~MSDMonitor() {
    {
        const std::lock_guard lock(state->mutex);
        state->callbacks.clear();
    }
    state->started.Signal();
}

std::unique_ptr<MSDMonitor> MSDMonitor::Create() {
    return Create(PlatformStrings::Devices::UsbPath);
}

void MSDMonitor::RegisterDeviceNotificationCallback(const Callback &callback) {
    const std::lock_guard lock(state->mutex);
    state->callbacks.push_back(callback);
}

void MSDMonitor::StartThread() { state->started.Signal(); }

bool MSDMonitor::GetIsMSDInserted() const { return state->inserted; }

void MSDMonitor::SetIsMSDInserted(bool inserted) { state->inserted = inserted; }
