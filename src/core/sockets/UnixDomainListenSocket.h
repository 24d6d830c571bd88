#pragma once

#include "core/sockets/ListenSocket.h"
#include "core/sockets/SocketHandle.h"
#include "core/sockets/UnixDomainAddress.h"

class UnixDomainListenSocket : public ListenSocket {
public:
    UnixDomainListenSocket(const std::filesystem::path &path, StreamType type,
                           StreamConnectivitySource source, unsigned backlog)
        : address(path), type(type), source(source), backlog(backlog) {}
    ~UnixDomainListenSocket() override { Close(); }

    std::shared_ptr<Stream> Listen() override;
    /// Replaces whatever lies at the path.
    bool Open() override;
    void Close() final;

    /// -1 while closed.
    int GetSocket() const;
    StreamType GetStreamType() const { return type; }
    StreamConnectivitySource GetConnectivitySource() const { return source; }

protected:
    virtual std::shared_ptr<Stream> MakeServerSocket(int descriptor);

private:
    SocketHandle handle;
    const UnixDomainAddress address;
    const StreamType type;
    const StreamConnectivitySource source;
    const unsigned backlog;
};
