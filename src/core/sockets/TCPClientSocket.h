#pragma once

#include "core/sockets/IPAddress.h"
#include "core/sockets/Socket.h"
#include "core/sockets/SocketHandle.h"

class TCPClientSocket : public Socket {
public:
    /// Waits until the connection stands or has failed.
    TCPClientSocket(const IPAddress &address, unsigned short port);

    using Socket::Write;
    int Read(unsigned char *buffer, int length) override;
    int Read(unsigned char *buffer, int length, std::chrono::microseconds timeout) override;
    int Write(const unsigned char *buffer, int length) override;
    void Close() override { handle.Close(); }
    bool Connected() override { return handle.IsOpen(); }
    int WriteAtOnce(const unsigned char *buffer, int length) override;

private:
    SocketHandle handle;
};
