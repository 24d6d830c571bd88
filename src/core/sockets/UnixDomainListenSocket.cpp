#include "core/sockets/UnixDomainListenSocket.h"

#include "core/sockets/UnixDomainServerSocket.h"

#include <unistd.h>

bool UnixDomainListenSocket::Open() {
    handle.Open(::socket(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0));
    const auto socket = handle.Get();
    if (!socket)
        return false;
    ::unlink(address.GetPath());
    if (::bind(*socket, address.Get(), address.GetLength()) == 0 &&
        ::listen(*socket, static_cast<int>(backlog)) == 0)
        return true;
    Close();
    return false;
}

void UnixDomainListenSocket::Close() {
    if (handle.Close())
        ::unlink(address.GetPath());
}

int UnixDomainListenSocket::GetSocket() const {
    const auto socket = handle.Get();
    return socket ? *socket : -1;
}

std::shared_ptr<Stream> UnixDomainListenSocket::Listen() {
    const auto socket = handle.Get();
    const int accepted = socket ? ::accept4(*socket, nullptr, nullptr, SOCK_CLOEXEC) : -1;
    return accepted < 0 ? nullptr : MakeServerSocket(accepted);
}

std::shared_ptr<Stream> UnixDomainListenSocket::MakeServerSocket(int descriptor) {
    return std::make_shared<UnixDomainServerSocket>(descriptor, type, source);
}
