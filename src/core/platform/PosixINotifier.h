#pragma once

#include <sys/inotify.h>

#include <array>
#include <cstdint>
#include <string>

/// The kernel's reports about changes in folders.
class PosixINotifier {
public:
    PosixINotifier();
    ~PosixINotifier();
    PosixINotifier(const PosixINotifier &) = delete;
    PosixINotifier &operator=(const PosixINotifier &) = delete;

    /// -1 on a failure. A folder that is watched already keeps its number.
    int AddWatch(const std::string &path, std::uint32_t mask);
    void RemoveWatch(int watch);
    /// Waits for the next event, which lives until the next call. Null once closed.
    const inotify_event *ReceiveEvent();
    /// Ends a waiting ReceiveEvent(), from any thread.
    void Close();

private:
    const int notifier;
    const int closed;
    alignas(inotify_event) std::array<char, 16384> buffer;
    std::size_t position = 0;
    std::size_t end = 0;
};
