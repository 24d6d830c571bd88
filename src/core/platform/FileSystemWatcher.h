#pragma once

#include "core/platform/Worker.h"

/// Reports what is made and deleted in a folder. It waits for the kernel's reports and reads no
/// folder, so a quiet one costs nothing, whatever it holds.
class FileSystemWatcher {
public:
    /// Files and folders are told apart only here: each kind brings the reports of the other one.
    enum Flags : unsigned char {
        DirectoryCreated = 1,
        FileCreated = 2,
        DirectoryDeleted = 4,
        FileDeleted = 8,
        SubTree = 32, ///< the direct sub-folders too
    };
    using PathCallback = std::function<void(const std::wstring &path)>;

    explicit FileSystemWatcher(unsigned char flags);
    ~FileSystemWatcher();

    static std::unique_ptr<FileSystemWatcher> CreateUnique(unsigned char flags) {
        return std::make_unique<FileSystemWatcher>(flags);
    }
    static std::shared_ptr<FileSystemWatcher> CreateShared(unsigned char flags) {
        return std::make_shared<FileSystemWatcher>(flags);
    }

    // The callbacks run on the watcher's thread.
    void OnAnyActivityCallback(const std::function<void()> &callback);
    void OnCreatedCallback(const PathCallback &callback);
    void OnDeletedCallback(const PathCallback &callback);

    /// Watches this folder instead of the last one, an empty path none. False leaves all as it was.
    bool SetPath(const std::wstring &path);
    bool WatchSubTree() const;

private:
    struct State;

    const std::shared_ptr<State> state;
    Worker worker;
};
