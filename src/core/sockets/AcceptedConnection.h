#pragma once

#include "core/sockets/SocketHandle.h"

#include <chrono>

/// The accepted end of a connection, closed by its first failure.
class AcceptedConnection {
public:
    static constexpr std::chrono::milliseconds SendTimeout{500};

    /// Without a limit for sending when the time is 0.
    AcceptedConnection(int descriptor, std::chrono::microseconds sendTimeout);

    /// What is there; waits without a limit when the time is 0.
    int Read(unsigned char *buffer, int length, std::chrono::microseconds timeout, int flags = 0);
    int Write(const unsigned char *buffer, int length);
    void Close() { handle.Close(); }
    bool IsOpen() const { return handle.IsOpen(); }

private:
    SocketHandle handle;
};
