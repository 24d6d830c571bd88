#include "core/sockets/PosixSocketHelper.h"

#include "engine/TimeUtilities.h"

#include <poll.h>
#include <sys/socket.h>

#include <cerrno>

using namespace std::chrono;

int PosixSocketHelper::WaitReadable(int descriptor, microseconds timeout) {
    pollfd waiting{descriptor, POLLIN, 0};
    const timespec time{timeout / 1s, (timeout % 1s) / 1ns};
    return ::ppoll(&waiting, 1, timeout == microseconds::max() ? nullptr : &time, nullptr);
}

int PosixSocketHelper::SendAtOnce(int descriptor, const unsigned char *buffer, int length) {
    const ssize_t sent = ::send(descriptor, buffer, length, MSG_NOSIGNAL | MSG_DONTWAIT);
    if (sent < 0)
        return errno == EAGAIN ? 0 : SocketResult::Failed;
    return static_cast<int>(sent);
}

int PosixSocketHelper::ReceiveAvailable(int descriptor, unsigned char *buffer, int length,
                                        microseconds timeout) {
    // Without a limit the receive itself waits, which costs one call less.
    const bool limited = timeout != microseconds::max();
    const int readable = limited ? WaitReadable(descriptor, timeout) : 1;
    if (readable == 0)
        return SocketResult::NothingAvailable;
    const ssize_t received =
        readable < 0 ? -1 : ::recv(descriptor, buffer, length, limited ? MSG_DONTWAIT : 0);
    if (received > 0)
        return static_cast<int>(received);
    if (received < 0 && errno == EINTR)
        return SocketResult::Interrupted;
    return received < 0 && errno == EAGAIN ? SocketResult::NothingAvailable : SocketResult::Failed;
}

int PosixSocketHelper::ReceiveAll(int descriptor, unsigned char *buffer, int length) {
    int received = 0;
    while (received < length) {
        const ssize_t count = ::recv(descriptor, buffer + received, length - received, 0);
        if (count > 0)
            received += static_cast<int>(count);
        else if (count == 0 && received > 0)
            break;
        else if (count == 0)
            return SocketResult::Failed;
        else if (errno != EINTR)
            return errno == EAGAIN ? SocketResult::NothingAvailable : SocketResult::Failed;
    }
    return received;
}

void PosixSocketHelper::SetReceiveTimeout(int descriptor, microseconds timeout) {
    const timeval time = TimeUtilities::ToTimeval(timeout);
    ::setsockopt(descriptor, SOL_SOCKET, SO_RCVTIMEO, &time, sizeof time);
}

void PosixSocketHelper::SetSendTimeout(int descriptor, microseconds timeout) {
    const timeval time = TimeUtilities::ToTimeval(timeout);
    ::setsockopt(descriptor, SOL_SOCKET, SO_SNDTIMEO, &time, sizeof time);
}
