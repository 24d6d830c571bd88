/*
 * Implements an event as a named POSIX semaphore, which processes share when they ask for the same
 * name under the same root. Signal raises its count and a successful Wait lowers it, so a signal
 * given before anyone waits is not lost.
 */
#include "engine/Events.h"

#include "common/RootPath.h"

#include <algorithm>
#include <cerrno>
#include <ctime>
#include <fcntl.h>
#include <semaphore.h>

namespace {
class NamedSemaphore : public OSSimpleEvent {
public:
    explicit NamedSemaphore(sem_t *semaphore) : semaphore(semaphore) {}
    ~NamedSemaphore() override { sem_close(semaphore); }

    bool Wait() override {
        return Repeat([this] { return sem_wait(semaphore); });
    }

    bool Wait(unsigned milliseconds) override {
        timespec end;
        clock_gettime(CLOCK_MONOTONIC, &end);
        // The fraction is carried into the seconds, as tv_nsec must stay below a full second: 1500
        // ms from 0.7 s on give 1'200'000'000 ns, thus 1 + 1 seconds and 200'000'000 ns.
        const long nanoseconds = end.tv_nsec + milliseconds % 1000 * 1'000'000L;
        end.tv_sec += milliseconds / 1000 + nanoseconds / 1'000'000'000;
        end.tv_nsec = nanoseconds % 1'000'000'000;
        // The end is a fixed point in time, so a wait repeated after an interruption does not
        // start anew.
        return Repeat([&] { return sem_clockwait(semaphore, CLOCK_MONOTONIC, &end); });
    }

    void Signal() override { sem_post(semaphore); }

private:
    /// Waits again after an interruption.
    template <typename Wait> static bool Repeat(Wait wait) {
        int result;
        do
            result = wait();
        while (result != 0 && errno == EINTR);
        return result == 0;
    }

    sem_t *const semaphore;
};
} // namespace

std::shared_ptr<OSSimpleEvent> EventFactory::GetSharedOSSimpleEvent(OSEventName name) {
    // Each printer root has events of its own.
    std::string path = "/zeko" + RootPrefix() + "-" + std::to_string(static_cast<int>(name));
    // A semaphore name has a single slash, at its start: with a root of /a/b, event 3 becomes
    // /zeko-a-b-3.
    std::replace(path.begin() + 1, path.end(), '/', '-');
    // The count of 0 applies when the semaphore is created; an existing one keeps its count.
    sem_t *semaphore = sem_open(path.c_str(), O_CREAT, S_IRUSR | S_IWUSR, 0);
    return semaphore == SEM_FAILED ? nullptr : std::make_shared<NamedSemaphore>(semaphore);
}
