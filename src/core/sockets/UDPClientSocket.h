#pragma once

#include "core/sockets/IPAddress.h"
#include "core/sockets/Socket.h"
#include "core/sockets/SocketHandle.h"

#include <netinet/in.h>

/// Datagrams to a remote address. Whoever sent the last one read gets the next one written.
class UDPClientSocket : public Socket {
public:
    UDPClientSocket(const IPAddress &remote, unsigned short remotePort, unsigned short localPort,
                    const IPAddress &local);

    using Socket::Read;
    using Socket::Write;
    int Read(unsigned char *buffer, int length) override;
    int Write(const unsigned char *buffer, int length) override;
    void Close() override { handle.Close(); }
    bool Connected() override { return handle.IsOpen(); }

protected:
    SocketHandle handle;

private:
    sockaddr_in destination;
};

class BroadcastSocket : public UDPClientSocket {
public:
    BroadcastSocket(const IPAddress &remote, unsigned short remotePort, unsigned short localPort,
                    const IPAddress &local);
};
