#include "core/sockets/NetworkManager.h"

#include "core/sockets/FlowControlledSockets.h"
#include "core/sockets/IgnoreSocket.h"

/// A server on this port is one that was switched off.
static constexpr unsigned short IgnoredPort = 65534;

template <typename Pointer> static Pointer UnlessClosed(Pointer socket) {
    return socket->Connected() ? std::move(socket) : nullptr;
}

std::unique_ptr<Socket> NetworkManager::GetNewClientSocket(const IPAddress &address,
                                                           unsigned short port) {
    return UnlessClosed(std::make_unique<TCPClientSocket>(address, port));
}

std::shared_ptr<Stream> NetworkManager::GetNewLocalClientSocket(const std::filesystem::path &path,
                                                                StreamType type,
                                                                StreamConnectivitySource source) {
    return UnlessClosed(std::make_shared<UnixDomainClientSocket>(path, type, source));
}

std::unique_ptr<ListenSocket>
NetworkManager::GetNewListenSocket(unsigned short port, unsigned backlog, bool loopbackOnly) {
    if (port == IgnoredPort)
        return std::make_unique<IgnoreSocket>();
    return std::make_unique<TCPListenSocket>(port, backlog, loopbackOnly);
}

std::unique_ptr<ListenSocket>
NetworkManager::GetNewListenSocket(std::shared_ptr<FlowControl> flowControl, unsigned short port,
                                   unsigned backlog, bool loopbackOnly) {
    if (port == IgnoredPort)
        return std::make_unique<IgnoreSocket>();
    return std::make_unique<FlowControlledTCPListenSocket>(std::move(flowControl), port, backlog,
                                                           loopbackOnly);
}

std::unique_ptr<ListenSocket> NetworkManager::GetNewLocalListenSocket(
    const std::filesystem::path &path, StreamType type, StreamConnectivitySource source,
    std::shared_ptr<FlowControl> flowControl, unsigned backlog) {
    if (flowControl)
        return std::make_unique<FlowControlledUnixDomainListenSocket>(std::move(flowControl), path,
                                                                      type, source, backlog);
    return std::make_unique<UnixDomainListenSocket>(path, type, source, backlog);
}

std::unique_ptr<ListenSocket> NetworkManager::GetNewLocalListenSocket(
    const std::filesystem::path &path, std::shared_ptr<FlowControl> flowControl, unsigned backlog) {
    return GetNewLocalListenSocket(path, StreamType::Local, StreamConnectivitySource::Local,
                                   std::move(flowControl), backlog);
}

std::unique_ptr<BroadcastSocket> NetworkManager::GetNewBroadcastSocket(const IPAddress &remote,
                                                                       unsigned short remotePort,
                                                                       unsigned short localPort,
                                                                       const IPAddress &local) {
    return UnlessClosed(std::make_unique<BroadcastSocket>(remote, remotePort, localPort, local));
}
