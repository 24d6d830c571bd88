#pragma once

#include "engine/PropertyProtocol.h"

#include <QSocketNotifier>

#include <functional>
#include <string>

/// One client's socket. It never blocks: what the client does not read yet is kept.
class Connection {
public:
    using Handler = std::function<void(Connection &, const ProtocolMessage &)>;

    /// Takes the socket over. After each read, when its messages are handled, the second function
    /// sends the answers.
    Connection(int socket, Handler onMessage, std::function<void()> onRead);
    ~Connection();
    Connection(const Connection &) = delete;
    Connection &operator=(const Connection &) = delete;

    /// Adds a message to those that the next Flush sends.
    void Send(std::string_view json);
    void Flush();

    /// What was sent still leaves with the next Flush; nothing more is read.
    void End();
    /// Also when the client has left, or has sent what cannot be understood.
    bool HasEnded() const { return ended; }

    std::string name = "?"; ///< as the client calls itself

private:
    void Receive();
    void HandleMessages();
    std::size_t Unsent() const { return output.size() - sent; }

    int socket;
    Handler onMessage;
    std::function<void()> onRead;
    bool ended = false;
    bool paused = false; ///< until the client takes its answers
    QSocketNotifier readable, writable;
    ProtocolInput input;
    std::string output;
    std::size_t sent = 0;
};
