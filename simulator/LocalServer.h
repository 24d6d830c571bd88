#pragma once

#include <QSocketNotifier>

#include <functional>
#include <memory>
#include <string>

/// Listens at a path that only this user may open.
class LocalServer {
public:
    /// Gets each new connection's socket, which does not block, and owns it.
    explicit LocalServer(std::function<void(int)> onConnection);
    ~LocalServer();

    /// False when another service answers there already, or the path cannot be used.
    bool Listen(const std::string &path);
    void Close();

private:
    void Accept();

    std::function<void(int)> onConnection;
    std::unique_ptr<QSocketNotifier> incoming;
};
