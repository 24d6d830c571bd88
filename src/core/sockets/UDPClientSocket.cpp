#include "core/sockets/UDPClientSocket.h"

#include "core/sockets/PosixSocketHelper.h"

#include <cerrno>

UDPClientSocket::UDPClientSocket(const IPAddress &remote, unsigned short remotePort,
                                 unsigned short localPort, const IPAddress &local)
    : handle(::socket(AF_INET, SOCK_DGRAM | SOCK_CLOEXEC, IPPROTO_UDP)),
      destination{AF_INET, htons(remotePort), {remote.ToUInt32()}, {}} {
    const auto socket = handle.Get();
    const sockaddr_in own{AF_INET, htons(localPort), {local.ToUInt32()}, {}};
    if (socket && ::bind(*socket, reinterpret_cast<const sockaddr *>(&own), sizeof own) != 0)
        handle.Close();
}

int UDPClientSocket::Read(unsigned char *buffer, int length) {
    const auto socket = handle.Get();
    if (!socket)
        return SocketResult::Failed;
    socklen_t addressLength = sizeof destination;
    const ssize_t received = ::recvfrom(*socket, buffer, length, 0,
                                        reinterpret_cast<sockaddr *>(&destination), &addressLength);
    if (received >= 0)
        return static_cast<int>(received);
    return errno == EAGAIN ? SocketResult::NothingAvailable : SocketResult::Failed;
}

int UDPClientSocket::Write(const unsigned char *buffer, int length) {
    const auto socket = handle.Get();
    const ssize_t sent =
        socket ? ::sendto(*socket, buffer, length, 0,
                          reinterpret_cast<const sockaddr *>(&destination), sizeof destination)
               : -1;
    return sent < 0 ? SocketResult::Failed : static_cast<int>(sent);
}

BroadcastSocket::BroadcastSocket(const IPAddress &remote, unsigned short remotePort,
                                 unsigned short localPort, const IPAddress &local)
    : UDPClientSocket(remote, remotePort, localPort, local) {
    const int broadcast = 1;
    if (const auto socket = handle.Get())
        ::setsockopt(*socket, SOL_SOCKET, SO_BROADCAST, &broadcast, sizeof broadcast);
}
