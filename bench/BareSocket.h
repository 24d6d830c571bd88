/*
 * Gives benchmarks a yardstick for one exchange over a local socket pair. A forked child returns
 * each message of fixed size, while the parent writes one and waits for the answer before it goes
 * on. The CPU has to be chosen before the fork, because the child inherits the choice.
 */
#pragma once

#include <QtGlobal>

#include <sched.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

static constexpr std::size_t ValueBytes = 64;

/// What this program measures shares the CPU with the processes that it starts.
inline void UseOneCpu() {
    cpu_set_t allowed, one;
    sched_getaffinity(0, sizeof allowed, &allowed);
    CPU_ZERO(&one);
    // With CPUs 2 and 3 allowed, the loop passes 0 and 1, adds 2 and ends, as the set is no longer
    // empty.
    for (int cpu = 0; CPU_COUNT(&one) == 0; ++cpu)
        if (CPU_ISSET(cpu, &allowed))
            CPU_SET(cpu, &one);
    sched_setaffinity(0, sizeof one, &one);
}

/// A process that sends back what it gets.
class Echo {
public:
    Echo() {
        int ends[2];
        if (socketpair(AF_UNIX, SOCK_STREAM, 0, ends) != 0)
            qFatal("no sockets");
        child = fork();
        if (child == 0) {
            // Without this the child would hold the parent's end open itself, and its read would
            // never see the end of the stream.
            close(ends[0]);
            char bytes[ValueBytes];
            while (read(ends[1], bytes, sizeof bytes) == sizeof bytes &&
                   write(ends[1], bytes, sizeof bytes) == sizeof bytes) {
            }
            _exit(0);
        }
        close(ends[1]);
        socket = ends[0];
    }
    ~Echo() {
        // Closing comes before waiting: the child's read then returns 0, its loop ends and waitpid
        // can return.
        close(socket);
        waitpid(child, nullptr, 0);
    }

    void Exchange() {
        char bytes[ValueBytes] = {};
        if (write(socket, bytes, sizeof bytes) != sizeof bytes ||
            read(socket, bytes, sizeof bytes) != sizeof bytes)
            qFatal("the echo fails");
    }

private:
    pid_t child;
    int socket;
};
