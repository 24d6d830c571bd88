#include "core/sockets/UnixDomainClientSocket.h"

#include "core/sockets/PosixSocketHelper.h"
#include "core/sockets/UnixDomainAddress.h"

using namespace std::chrono_literals;

UnixDomainClientSocket::UnixDomainClientSocket(const std::filesystem::path &path, StreamType type,
                                               StreamConnectivitySource source)
    : Stream(type, source), handle(::socket(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0)) {
    const auto socket = handle.Get();
    const UnixDomainAddress address(path);
    if (socket && ::connect(*socket, address.Get(), address.GetLength()) != 0)
        handle.Close();
}

int UnixDomainClientSocket::Read(unsigned char *buffer, int length) {
    const auto socket = handle.Get();
    if (!socket)
        return SocketResult::Failed;
    if (!buffer || length < 0)
        return SocketResult::BadArgument;
    const int received = PosixSocketHelper::ReceiveAll(*socket, buffer, length);
    if (received < 0)
        Close();
    return received;
}

int UnixDomainClientSocket::Read(unsigned char *buffer, int length,
                                 std::chrono::microseconds timeout) {
    const auto socket = handle.Get();
    if (!socket)
        return SocketResult::Failed;
    if (!buffer || length < 0 || timeout < 0us)
        return SocketResult::BadArgument;
    if (length == 0)
        return 0;
    const int readable = PosixSocketHelper::WaitReadable(*socket, timeout);
    if (readable == 0)
        return SocketResult::NothingAvailable;
    const ssize_t received = readable < 0 ? -1 : ::recv(*socket, buffer, length, MSG_DONTWAIT);
    if (received > 0)
        return static_cast<int>(received);
    if (received < 0 && errno == EINTR)
        return SocketResult::Interrupted;
    return received < 0 && errno == EAGAIN ? SocketResult::NothingAvailable : SocketResult::Failed;
}

int UnixDomainClientSocket::Write(const unsigned char *buffer, int length) {
    const auto socket = handle.Get();
    if (!socket)
        return SocketResult::Failed;
    if (!buffer || length < 0)
        return SocketResult::BadArgument;
    if (::send(*socket, buffer, length, MSG_NOSIGNAL) == length)
        return length;
    Close();
    return SocketResult::Failed;
}
