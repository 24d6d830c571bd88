#include "core/sockets/TCPListenSocket.h"

#include "core/sockets/TCPServerSocket.h"

#include <netinet/in.h>

bool TCPListenSocket::Open() {
    handle.Open(::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, IPPROTO_TCP));
    const auto socket = handle.Get();
    if (!socket)
        return false;
    const int reuse = 1;
    ::setsockopt(*socket, SOL_SOCKET, SO_REUSEADDR, &reuse, sizeof reuse);
    const sockaddr_in address{
        AF_INET, htons(port), {htonl(loopbackOnly ? INADDR_LOOPBACK : INADDR_ANY)}, {}};
    if (::bind(*socket, reinterpret_cast<const sockaddr *>(&address), sizeof address) == 0 &&
        ::listen(*socket, static_cast<int>(backlog)) == 0)
        return true;
    Close();
    return false;
}

std::shared_ptr<Stream> TCPListenSocket::Listen() {
    const auto socket = handle.Get();
    sockaddr_in peer{};
    socklen_t length = sizeof peer;
    const int accepted =
        socket ? ::accept4(*socket, reinterpret_cast<sockaddr *>(&peer), &length, SOCK_CLOEXEC)
               : -1;
    if (accepted < 0)
        return {};
    return MakeServerSocket(accepted, IPAddress(peer.sin_addr.s_addr), ntohs(peer.sin_port));
}

std::shared_ptr<Stream> TCPListenSocket::MakeServerSocket(int descriptor, const IPAddress &peer,
                                                          unsigned short peerPort) {
    return std::make_shared<TCPServerSocket>(descriptor, peer, peerPort,
                                             AcceptedConnection::SendTimeout);
}
