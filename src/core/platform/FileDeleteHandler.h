#pragma once

#include "core/platform/Worker.h"

#include <vector>

/// Deletes files and folders in the background.
class FileDeleteHandler {
public:
    /// The callback runs on the thread of the deletions: after each file that was deleted and after
    /// each folder.
    explicit FileDeleteHandler(ThreadFactory &threadFactory, std::function<void()> callback = {});
    /// Waits for what is being deleted; what still waits stays.
    ~FileDeleteHandler();

    void AddFiles(const std::vector<std::wstring> &files);
    void AddDirectory(const std::wstring &directory);

private:
    struct State;

    const std::shared_ptr<State> state;
    Worker worker;
};
