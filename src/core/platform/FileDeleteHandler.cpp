#include "core/platform/FileDeleteHandler.h"

#include "engine/FileOperation.h"

FileDeleteHandler::FileDeleteHandler(ThreadFactory &, std::function<void()> callback)
    : callback(std::move(callback)) {}

void FileDeleteHandler::AddFiles(const std::vector<std::wstring> &files) {
    for (const std::wstring &file : files)
        tasks.Post([file, callback = callback] {
            if (FileOperation::DeleteFile(file) && callback)
                callback();
        });
}

void FileDeleteHandler::AddDirectory(const std::wstring &directory) {
    tasks.Post([directory, callback = callback] {
        FileOperation::DeleteDirectory(directory, true, {});
        if (callback)
            callback();
    });
}
