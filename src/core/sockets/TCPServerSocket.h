#pragma once

#include "core/sockets/AcceptedConnection.h"
#include "core/sockets/IPAddress.h"
#include "core/sockets/Socket.h"

class TCPServerSocket : public Socket {
public:
    TCPServerSocket(int descriptor, const IPAddress &peer, unsigned short port,
                    std::chrono::microseconds sendTimeout)
        : connection(descriptor, sendTimeout), peer(peer), port(port) {}

    using Socket::Write;
    int Read(unsigned char *buffer, int length) override { return Read(buffer, length, {}); }
    int Read(unsigned char *buffer, int length, std::chrono::microseconds timeout) override {
        return connection.Read(buffer, length, timeout);
    }
    int Write(const unsigned char *buffer, int length) override {
        return connection.Write(buffer, length);
    }
    void Close() override { connection.Close(); }
    bool Connected() override { return connection.IsOpen(); }

    IPAddress GetPeerAddress() const { return peer; }
    unsigned short GetPeerPort() const { return port; }

private:
    AcceptedConnection connection;
    const IPAddress peer;
    const unsigned short port;
};
