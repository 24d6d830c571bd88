#include "core/sockets/AcceptedConnection.h"

#include "core/sockets/PosixSocketHelper.h"

#include <sys/socket.h>

#include <cerrno>

AcceptedConnection::AcceptedConnection(int descriptor, std::chrono::microseconds sendTimeout)
    : handle(descriptor) {
    PosixSocketHelper::SetSendTimeout(descriptor, sendTimeout);
}

int AcceptedConnection::Read(unsigned char *buffer, int length, std::chrono::microseconds timeout,
                             int flags) {
    const auto socket = handle.Get();
    if (!socket)
        return SocketResult::Failed;
    if (length == 0)
        return 0;
    PosixSocketHelper::SetReceiveTimeout(*socket, timeout);
    const ssize_t received = ::recv(*socket, buffer, length, flags);
    if (received > 0)
        return static_cast<int>(received);
    if (received < 0 && errno == EAGAIN)
        return SocketResult::NothingAvailable;
    Close();
    return SocketResult::Failed;
}

int AcceptedConnection::Write(const unsigned char *buffer, int length) {
    const auto socket = handle.Get();
    if (socket && ::send(*socket, buffer, length, MSG_NOSIGNAL) == length)
        return length;
    Close();
    return SocketResult::Failed;
}
