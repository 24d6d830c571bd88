#include "core/sockets/UnixDomainClientSocket.h"

#include "core/sockets/PosixSocketHelper.h"
#include "core/sockets/UnixDomainAddress.h"

#include <QDebug>

#include <atomic>
#include <cerrno>

using namespace std::chrono_literals;

UnixDomainClientSocket::UnixDomainClientSocket(const std::filesystem::path &path, StreamType type,
                                               StreamConnectivitySource source)
    : Stream(type, source), handle(::socket(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0)) {
    const auto socket = handle.Get();
    const UnixDomainAddress address(path);
    if (socket && ::connect(*socket, address.Get(), address.GetLength()) != 0) {
        // Who waits for the printer service tries again every second.
        static std::atomic<int> told = 0;
        if (const int reason = errno; told.exchange(reason) != reason)
            qErrnoWarning(reason, "Cannot connect to %s", path.c_str());
        handle.Close();
    }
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
    return PosixSocketHelper::ReceiveAvailable(*socket, buffer, length, timeout);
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

int UnixDomainClientSocket::WriteAtOnce(const unsigned char *buffer, int length) {
    const auto socket = handle.Get();
    return socket ? PosixSocketHelper::SendAtOnce(*socket, buffer, length) : SocketResult::Failed;
}
