#pragma once

#include "engine/Threads.h"

#include <functional>

/// A thread for a loop. The object that owns it may end on that very thread, in one of its own
/// callbacks; so the loop works on a state that it shares with the owner.
class Worker {
public:
    explicit Worker(int priority) : thread(ThreadFactory::GetUniqueThread(Run, priority, 0)) {}

    void Start(std::function<void()> loop, const std::string &name) {
        thread->Start(new std::function<void()>(std::move(loop)), name);
    }

private:
    static void *Run(void *argument) {
        const std::unique_ptr<std::function<void()>> loop(
            static_cast<std::function<void()> *>(argument));
        (*loop)();
        return nullptr;
    }

    /// Waits for the loop's end when it goes.
    const std::unique_ptr<Thread> thread;
};
