#include "core/platform/PosixINotifier.h"

#include <poll.h>
#include <sys/eventfd.h>
#include <unistd.h>

#include <cerrno>

PosixINotifier::PosixINotifier()
    : notifier(::inotify_init1(IN_NONBLOCK | IN_CLOEXEC)), closed(::eventfd(0, EFD_CLOEXEC)) {}

PosixINotifier::~PosixINotifier() {
    ::close(notifier);
    ::close(closed);
}

int PosixINotifier::AddWatch(const std::string &path, std::uint32_t mask) {
    return ::inotify_add_watch(notifier, path.c_str(), mask);
}

void PosixINotifier::RemoveWatch(int watch) { ::inotify_rm_watch(notifier, watch); }

const inotify_event *PosixINotifier::ReceiveEvent() {
    while (position == end) {
        std::array<pollfd, 2> waiting{{{notifier, POLLIN, 0}, {closed, POLLIN, 0}}};
        // After the first of many files, the others are gathered: each wake-up holds up who writes
        // them.
        static constexpr int GatherMilliseconds = 10;
        if (end > 0)
            ::poll(&waiting[1], 1, GatherMilliseconds);
        if (::poll(waiting.data(), waiting.size(), -1) < 0 && errno != EINTR)
            return nullptr;
        if (waiting[1].revents)
            return nullptr;
        const ssize_t length = ::read(notifier, buffer.data(), buffer.size());
        if (length < 0 && errno != EAGAIN && errno != EINTR)
            return nullptr;
        position = 0;
        end = length > 0 ? length : 0;
    }
    const auto *event = reinterpret_cast<const inotify_event *>(buffer.data() + position);
    position += sizeof(inotify_event) + event->len;
    return event;
}

void PosixINotifier::Close() { ::eventfd_write(closed, 1); }
