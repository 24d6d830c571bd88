#include "core/platform/FileSystemWatcher.h"

#include "core/platform/PosixINotifier.h"
#include "engine/FileOperation.h"
#include "engine/StringOperation.h"

#include <map>
#include <mutex>

static constexpr std::uint32_t Created = IN_CREATE | IN_MOVED_TO;
static constexpr std::uint32_t Deleted = IN_DELETE | IN_MOVED_FROM;

struct FileSystemWatcher::State {
    struct Callbacks {
        std::function<void()> anyActivity;
        PathCallback created;
        PathCallback deleted;
    };
    using Folders = std::map<int, std::string>;

    const std::uint32_t mask;
    const bool subTree;
    PosixINotifier notifier;
    std::mutex mutex; ///< guards what follows, never held while a callback runs
    Callbacks callbacks;
    Folders folders; ///< by the number of their watch

    explicit State(unsigned char flags)
        : mask((flags & (DirectoryCreated | FileCreated) ? Created : 0) |
               (flags & (DirectoryDeleted | FileDeleted | SubTree) ? Deleted : 0)),
          subTree(flags & SubTree) {}

    bool Watch(const std::string &folder, Folders &watched) {
        const int watch = notifier.AddWatch(folder, mask);
        if (watch >= 0)
            watched[watch] = folder;
        return watch >= 0;
    }

    void Unwatch(const std::string &folder) {
        std::erase_if(folders, [&](const auto &watched) {
            if (watched.second != folder)
                return false;
            notifier.RemoveWatch(watched.first);
            return true;
        });
    }

    void Report(const inotify_event &event);

    void Run() {
        while (const inotify_event *event = notifier.ReceiveEvent())
            if (event->mask & mask && event->len > 0)
                Report(*event);
    }
};

void FileSystemWatcher::State::Report(const inotify_event &event) {
    std::string path;
    Callbacks current;
    {
        const std::lock_guard lock(mutex);
        const auto folder = folders.find(event.wd);
        if (folder == folders.end())
            return;
        path = FileOperation::AppendFileName(folder->second, event.name);
        if (subTree && event.mask & IN_ISDIR) {
            Unwatch(path);
            if (event.mask & Created)
                Watch(path, folders);
        }
        current = callbacks;
    }
    if (current.anyActivity)
        current.anyActivity();
    const PathCallback &callback = event.mask & Created ? current.created : current.deleted;
    if (callback)
        callback(StringOperation::WStringFromUtf8(path));
}

FileSystemWatcher::FileSystemWatcher(unsigned char flags)
    : state(std::make_shared<State>(flags)), worker(16) {
    worker.Start([state = state] { state->Run(); }, "FileSystemWatcher");
}

FileSystemWatcher::~FileSystemWatcher() { state->notifier.Close(); }

void FileSystemWatcher::OnAnyActivityCallback(const std::function<void()> &callback) {
    const std::lock_guard lock(state->mutex);
    state->callbacks.anyActivity = callback;
}

void FileSystemWatcher::OnCreatedCallback(const PathCallback &callback) {
    const std::lock_guard lock(state->mutex);
    state->callbacks.created = callback;
}

void FileSystemWatcher::OnDeletedCallback(const PathCallback &callback) {
    const std::lock_guard lock(state->mutex);
    state->callbacks.deleted = callback;
}

bool FileSystemWatcher::SetPath(const std::wstring &path) {
    const std::string folder = StringOperation::WStringToUtf8(path);
    const std::lock_guard lock(state->mutex);
    State::Folders watched;
    if (!folder.empty() && !state->Watch(folder, watched))
        return false;
    if (!folder.empty() && state->subTree)
        for (const std::wstring &subFolder : FileOperation::EnumerateDirectories(folder))
            state->Watch(StringOperation::WStringToUtf8(subFolder), watched);
    watched.swap(state->folders);
    for (const auto &[watch, earlier] : watched)
        if (!state->folders.contains(watch))
            state->notifier.RemoveWatch(watch);
    return true;
}

bool FileSystemWatcher::WatchSubTree() const { return state->subTree; }
