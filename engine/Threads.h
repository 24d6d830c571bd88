#pragma once

#include <memory>
#include <string>
#include <thread>

/// A thread that can be started again after its end.
class Thread {
public:
    using Entry = void *(*)(void *);

    explicit Thread(Entry entry) : entry(entry) {}
    Thread(const Thread &) = delete;
    Thread &operator=(const Thread &) = delete;
    /// Waits for the thread's end, unless it runs on that very thread.
    ~Thread();

    void Start(void *argument, const std::string &name);
    void Join();

private:
    const Entry entry;
    std::thread thread;
};

class ThreadFactory {
public:
    explicit ThreadFactory(int priority);

    /// Priority and stack size are hints of the printer's platform and have no effect here.
    static std::unique_ptr<Thread> GetNewThread(Thread::Entry entry, int priority, int stackSize);
    static std::unique_ptr<Thread> GetUniqueThread(Thread::Entry entry, int priority,
                                                   int stackSize);
};
