#pragma once

#include "core/sockets/TCPListenSocket.h"
#include "core/sockets/TCPServerSocket.h"
#include "core/sockets/UnixDomainListenSocket.h"
#include "core/sockets/UnixDomainServerSocket.h"

/// A server socket that asks its flow control before each read.
template <typename ServerSocket> class FlowControlled : public ServerSocket {
public:
    template <typename... Arguments>
    explicit FlowControlled(std::shared_ptr<FlowControl> flowControl, Arguments &&...arguments)
        : ServerSocket(std::forward<Arguments>(arguments)...), flowControl(std::move(flowControl)) {
    }

    using ServerSocket::Read;
    int Read(unsigned char *buffer, int length) override {
        flowControl->BeforeRead(buffer, length);
        return ServerSocket::Read(buffer, length);
    }

private:
    const std::shared_ptr<FlowControl> flowControl;
};

using FlowControlledTCPServerSocket = FlowControlled<TCPServerSocket>;
using FlowControlledUnixDomainServerSocket = FlowControlled<UnixDomainServerSocket>;

class FlowControlledTCPListenSocket : public TCPListenSocket {
public:
    FlowControlledTCPListenSocket(std::shared_ptr<FlowControl> flowControl, unsigned short port,
                                  unsigned backlog, bool loopbackOnly)
        : TCPListenSocket(port, backlog, loopbackOnly), flowControl(std::move(flowControl)) {}

protected:
    std::shared_ptr<Stream> MakeServerSocket(int descriptor, const IPAddress &peer,
                                             unsigned short peerPort) override {
        return std::make_shared<FlowControlledTCPServerSocket>(flowControl, descriptor, peer,
                                                               peerPort, std::chrono::seconds(0));
    }

private:
    const std::shared_ptr<FlowControl> flowControl;
};

class FlowControlledUnixDomainListenSocket : public UnixDomainListenSocket {
public:
    FlowControlledUnixDomainListenSocket(std::shared_ptr<FlowControl> flowControl,
                                         const std::filesystem::path &path, StreamType type,
                                         StreamConnectivitySource source, unsigned backlog)
        : UnixDomainListenSocket(path, type, source, backlog), flowControl(std::move(flowControl)) {
    }

protected:
    std::shared_ptr<Stream> MakeServerSocket(int descriptor) override {
        return std::make_shared<FlowControlledUnixDomainServerSocket>(
            flowControl, descriptor, GetStreamType(), GetConnectivitySource());
    }

private:
    const std::shared_ptr<FlowControl> flowControl;
};
