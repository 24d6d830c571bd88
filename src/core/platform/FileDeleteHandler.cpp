#include "core/platform/FileDeleteHandler.h"

#include "engine/Events.h"
#include "engine/FileOperation.h"

struct FileDeleteHandler::State {
    enum Bits { Work = 1, Stop = 2 };

    const std::function<void()> callback;
    Event event{true};
    std::mutex mutex{}; ///< guards the two lists
    std::vector<std::wstring> files{};
    std::vector<std::wstring> directories{};

    void Run();
};

void FileDeleteHandler::State::Run() {
    while (!(event.WaitAny(Work | Stop) & Stop)) {
        std::vector<std::wstring> currentFiles, currentDirectories;
        {
            const std::lock_guard lock(mutex);
            currentFiles.swap(files);
            currentDirectories.swap(directories);
        }
        for (const std::wstring &file : currentFiles)
            if (FileOperation::DeleteFile(file) && callback)
                callback();
        for (const std::wstring &directory : currentDirectories) {
            FileOperation::DeleteDirectory(directory, true, {});
            if (callback)
                callback();
        }
    }
}

FileDeleteHandler::FileDeleteHandler(ThreadFactory &, std::function<void()> callback)
    : state(new State{std::move(callback)}), worker(3) {
    worker.Start([state = state] { state->Run(); }, "");
}

FileDeleteHandler::~FileDeleteHandler() { state->event.Set(State::Stop); }

void FileDeleteHandler::AddFiles(const std::vector<std::wstring> &files) {
    {
        const std::lock_guard lock(state->mutex);
        state->files.insert(state->files.end(), files.begin(), files.end());
    }
    state->event.Set(State::Work);
}

void FileDeleteHandler::AddDirectory(const std::wstring &directory) {
    {
        const std::lock_guard lock(state->mutex);
        state->directories.push_back(directory);
    }
    state->event.Set(State::Work);
}
