#pragma once

#include "core/sockets/IPAddress.h"
#include "core/sockets/ListenSocket.h"
#include "core/sockets/SocketHandle.h"

class TCPListenSocket : public ListenSocket {
public:
    TCPListenSocket(unsigned short port, unsigned backlog, bool loopbackOnly)
        : port(port), backlog(backlog), loopbackOnly(loopbackOnly) {}

    std::shared_ptr<Stream> Listen() override;
    bool Open() override;
    void Close() override { handle.Close(); }

    unsigned short GetListenPort() const { return port; }
    unsigned GetListenBacklogSize() const { return backlog; }

protected:
    virtual std::shared_ptr<Stream> MakeServerSocket(int descriptor, const IPAddress &peer,
                                                     unsigned short peerPort);

private:
    SocketHandle handle;
    const unsigned short port;
    const unsigned backlog;
    const bool loopbackOnly;
};
