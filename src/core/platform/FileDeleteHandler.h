#pragma once

#include "core/platform/TaskQueue.h"
#include "engine/Threads.h"

#include <string>
#include <vector>

/// Deletes files and folders in the background. When it ends it waits for what is being deleted;
/// what still waits stays.
class FileDeleteHandler {
public:
    /// The callback runs on the thread of the deletions: after each file that was deleted and after
    /// each folder.
    explicit FileDeleteHandler(ThreadFactory &threadFactory, std::function<void()> callback = {});

    void AddFiles(const std::vector<std::wstring> &files);
    void AddDirectory(const std::wstring &directory);

private:
    const std::function<void()> callback;
    TaskQueue tasks{3};
};
