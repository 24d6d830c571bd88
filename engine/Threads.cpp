/*
 * Runs a plain function on a thread that can be started repeatedly. Start first waits for the
 * previous run through Join, then lets the new thread go only after it is stored. The factory
 * hands out threads that are not yet running.
 */
#include "engine/Threads.h"

#include <latch>
#include <pthread.h>

// Linux refuses a longer name instead of cutting it: "PropertyDispatch" has 16 characters and
// becomes "PropertyDispatc".
static constexpr std::size_t LongestThreadName = 15;

Thread::~Thread() { Join(); }

void Thread::Start(void *argument, const std::string &name) {
    Join();
    // The entry may end this object, so it begins once the thread is stored here.
    const auto stored = std::make_shared<std::latch>(1);
    // Captures a copy of entry and not this, as the object may be gone while the thread still
    // runs.
    thread = std::thread([stored, entry = entry, argument, name] {
        stored->wait();
        if (!name.empty())
            pthread_setname_np(pthread_self(), name.substr(0, LongestThreadName).c_str());
        entry(argument);
    });
    stored->count_down();
}

void Thread::Join() {
    if (!thread.joinable())
        return;
    // A thread that joins itself would get an exception.
    if (thread.get_id() == std::this_thread::get_id())
        thread.detach();
    else
        thread.join();
}

ThreadFactory::ThreadFactory(int) {}

std::unique_ptr<Thread> ThreadFactory::GetNewThread(Thread::Entry entry, int, int) {
    return std::make_unique<Thread>(entry);
}

std::unique_ptr<Thread> ThreadFactory::GetUniqueThread(Thread::Entry entry, int priority,
                                                       int stackSize) {
    return GetNewThread(entry, priority, stackSize);
}
