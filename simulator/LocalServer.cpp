#include "simulator/LocalServer.h"

#include "simulator/LocalSocket.h"
#include "simulator/Log.h"

#include <QTimer>

#include <sys/stat.h>

LocalServer::LocalServer(std::function<void(int)> handler) : onConnection(std::move(handler)) {}

LocalServer::~LocalServer() { Close(); }

bool LocalServer::Listen(const std::string &path) {
    // Two sockets whose paths are cut off could be one.
    const UnixDomainAddress address(path);
    if (address.GetPath() != path) {
        Log("the path of a socket is too long: " + path);
        return false;
    }
    const int other = ConnectLocalSocket(path);
    if (other >= 0) {
        close(other);
        Log("another simulator is running at " + path);
        return false;
    }
    unlink(path.c_str());
    const int socket = ::socket(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC | SOCK_NONBLOCK, 0);
    const mode_t mask = umask(0177);
    const bool bound = bind(socket, address.Get(), address.GetLength()) == 0;
    umask(mask);
    if (!bound || listen(socket, SOMAXCONN) != 0) {
        Log("cannot listen at " + path + ": " + std::strerror(errno));
        close(socket);
        return false;
    }
    incoming = std::make_unique<QSocketNotifier>(socket, QSocketNotifier::Read);
    QObject::connect(incoming.get(), &QSocketNotifier::activated, incoming.get(),
                     [this] { Accept(); });
    return true;
}

void LocalServer::Close() {
    if (!incoming)
        return;
    incoming->setEnabled(false);
    close(static_cast<int>(incoming->socket()));
    incoming.reset();
}

void LocalServer::Accept() {
    const int client = accept4(static_cast<int>(incoming->socket()), nullptr, nullptr,
                               SOCK_CLOEXEC | SOCK_NONBLOCK);
    if (client >= 0)
        return onConnection(client);
    if (errno != EMFILE && errno != ENFILE)
        return;
    // Without a free descriptor the connection stays in the queue, and the socket stays readable.
    Log("no file descriptor for another connection");
    incoming->setEnabled(false);
    QTimer::singleShot(1000, incoming.get(), [this] { incoming->setEnabled(true); });
}
