#pragma once

#include "core/sockets/UnixDomainAddress.h"

#include <cerrno>
#include <cstring>
#include <string>
#include <unistd.h>

/// Connects to the service that listens at the path; -1 without one. The socket blocks.
inline int ConnectLocalSocket(const std::string &path) {
    const UnixDomainAddress address(path);
    const int socket = ::socket(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0);
    if (connect(socket, address.Get(), address.GetLength()) == 0)
        return socket;
    close(socket);
    return -1;
}
