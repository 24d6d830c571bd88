#pragma once

#include "core/sockets/SocketHandle.h"
#include "engine/Stream.h"

#include <filesystem>

/// A local connection. One thread may read while another one writes or closes.
class UnixDomainClientSocket : public Stream {
public:
    UnixDomainClientSocket(const std::filesystem::path &path, StreamType type,
                           StreamConnectivitySource source);

    using Stream::Write;
    /// The whole length. Closes on a failure.
    int Read(unsigned char *buffer, int length) override;
    /// What is there once something is there; waits for ever with the largest duration.
    int Read(unsigned char *buffer, int length, std::chrono::microseconds timeout) override;
    /// Closes unless everything was sent.
    int Write(const unsigned char *buffer, int length) override;
    void Close() override { handle.Close(); }
    bool Connected() override { return handle.IsOpen(); }
    int WriteAtOnce(const unsigned char *buffer, int length) override;

private:
    SocketHandle handle;
};
