#pragma once

#include "core/sockets/AcceptedConnection.h"
#include "engine/Stream.h"

class UnixDomainServerSocket : public Stream {
public:
    UnixDomainServerSocket(int descriptor, StreamType type, StreamConnectivitySource source)
        : Stream(type, source), connection(descriptor, AcceptedConnection::SendTimeout) {}

    using Stream::Write;
    /// The whole length, unless the peer closes before.
    int Read(unsigned char *buffer, int length) override;
    /// What is there; without a time the whole length.
    int Read(unsigned char *buffer, int length, std::chrono::microseconds timeout) override;
    int Write(const unsigned char *buffer, int length) override;
    void Close() override { connection.Close(); }
    bool Connected() override { return connection.IsOpen(); }

private:
    AcceptedConnection connection;
};
