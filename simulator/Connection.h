#pragma once

#include <QSocketNotifier>

#include <functional>
#include <string>
#include <vector>

struct Message;

/// One client's socket. It never blocks: what the client does not read yet is kept.
class Connection {
public:
    using Handler = std::function<void(Connection &, const Message &)>;

    /// Takes the socket over.
    Connection(int socket, Handler onMessage);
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
    /// Handles all complete messages. False when the rest cannot be understood.
    bool HandleMessages();

    int socket;
    Handler onMessage;
    bool ended = false;
    QSocketNotifier readable, writable;
    std::vector<char> input;
    std::size_t received = 0;
    std::string output;
    std::size_t sent = 0;
};
