#pragma once

#include "core/sockets/ListenSocket.h"
#include "core/sockets/TCPClientSocket.h"
#include "core/sockets/UDPClientSocket.h"
#include "core/sockets/UnixDomainClientSocket.h"

/// Makes sockets. An empty pointer means that the connection failed.
class NetworkManager {
public:
    std::unique_ptr<Socket> GetNewClientSocket(const IPAddress &address, unsigned short port);
    std::shared_ptr<Stream>
    GetNewLocalClientSocket(const std::filesystem::path &path, StreamType type = StreamType::Local,
                            StreamConnectivitySource source = StreamConnectivitySource::Local);

    /// Listeners come closed: Open() first, then Listen() for each connection.
    std::unique_ptr<ListenSocket> GetNewListenSocket(unsigned short port, unsigned backlog,
                                                     bool loopbackOnly);
    std::unique_ptr<ListenSocket> GetNewListenSocket(std::shared_ptr<FlowControl> flowControl,
                                                     unsigned short port, unsigned backlog,
                                                     bool loopbackOnly);
    std::unique_ptr<ListenSocket> GetNewLocalListenSocket(const std::filesystem::path &path,
                                                          StreamType type,
                                                          StreamConnectivitySource source,
                                                          std::shared_ptr<FlowControl> flowControl,
                                                          unsigned backlog);
    std::unique_ptr<ListenSocket> GetNewLocalListenSocket(const std::filesystem::path &path,
                                                          std::shared_ptr<FlowControl> flowControl,
                                                          unsigned backlog);

    std::unique_ptr<BroadcastSocket> GetNewBroadcastSocket(const IPAddress &remote,
                                                           unsigned short remotePort,
                                                           unsigned short localPort,
                                                           const IPAddress &local);
};
