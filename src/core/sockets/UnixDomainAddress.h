#pragma once

#include <sys/socket.h>
#include <sys/un.h>

#include <cstddef>
#include <filesystem>

/// The address of a local socket. A longer path counts with its first 102 bytes, on both sides.
class UnixDomainAddress {
public:
    explicit UnixDomainAddress(const std::filesystem::path &path)
        : length(offsetof(sockaddr_un, sun_path) + path.native().copy(address.sun_path, 102)) {}

    const sockaddr *Get() const { return reinterpret_cast<const sockaddr *>(&address); }
    socklen_t GetLength() const { return length; }
    const char *GetPath() const { return address.sun_path; }

private:
    sockaddr_un address{AF_UNIX, {}};
    socklen_t length;
};
