#include "core/sockets/TCPClientSocket.h"

#include "core/sockets/PosixSocketHelper.h"

#include <netinet/in.h>

TCPClientSocket::TCPClientSocket(const IPAddress &address, unsigned short port)
    : handle(::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, IPPROTO_TCP)) {
    const auto socket = handle.Get();
    const sockaddr_in peer{AF_INET, htons(port), {address.ToUInt32()}, {}};
    if (socket && ::connect(*socket, reinterpret_cast<const sockaddr *>(&peer), sizeof peer) != 0)
        handle.Close();
}

static int CheckArguments(const unsigned char *buffer, int length) {
    if (!buffer || length < 0)
        return SocketResult::BadArgument;
    return length == 0 ? SocketResult::ZeroLength : 0;
}

int TCPClientSocket::Read(unsigned char *buffer, int length) {
    if (const int refusal = CheckArguments(buffer, length))
        return refusal;
    const auto socket = handle.Get();
    return socket ? PosixSocketHelper::ReceiveAll(*socket, buffer, length) : SocketResult::Failed;
}

int TCPClientSocket::Read(unsigned char *buffer, int length, std::chrono::microseconds timeout) {
    if (const int refusal = CheckArguments(buffer, length))
        return refusal;
    const auto socket = handle.Get();
    return socket ? PosixSocketHelper::ReceiveAvailable(*socket, buffer, length, timeout)
                  : SocketResult::Failed;
}

int TCPClientSocket::Write(const unsigned char *buffer, int length) {
    if (const int refusal = CheckArguments(buffer, length))
        return refusal;
    const auto socket = handle.Get();
    const ssize_t sent = socket ? ::send(*socket, buffer, length, MSG_NOSIGNAL) : -1;
    return sent < 0 ? SocketResult::Failed : static_cast<int>(sent);
}

int TCPClientSocket::WriteAtOnce(const unsigned char *buffer, int length) {
    const auto socket = handle.Get();
    return socket ? PosixSocketHelper::SendAtOnce(*socket, buffer, length) : SocketResult::Failed;
}
