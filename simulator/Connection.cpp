/*
 * Exchanges messages with one client over a socket without ever waiting for it. A notifier reads
 * what arrives and hands each complete message to the handler; Send gathers the answers and Flush
 * writes them. When too much stays unsent, reading and handling pause until the client has caught
 * up.
 */
#include "simulator/Connection.h"

#include "simulator/Log.h"

#include <cerrno>
#include <cstring>
#include <sys/socket.h>
#include <unistd.h>

static constexpr std::size_t LengthBytes = sizeof(std::uint32_t);

/// Bytes that a client has not taken: above the first limit it is not listened to, above the second
/// it has to go.
static constexpr std::size_t Waiting = 1 << 20, TooMuch = 64 << 20;

Connection::Connection(int openSocket, Handler handler, std::function<void()> afterRead)
    : socket(openSocket), onMessage(std::move(handler)), onRead(std::move(afterRead)),
      readable(openSocket, QSocketNotifier::Read), writable(openSocket, QSocketNotifier::Write) {
    // A socket can be written to nearly all the time, so this notifier would fire without end if
    // it were on with nothing to send.
    writable.setEnabled(false);
    QObject::connect(&readable, &QSocketNotifier::activated, &readable, [this] {
        Receive();
        onRead();
    });
    QObject::connect(&writable, &QSocketNotifier::activated, &writable, [this] {
        Flush();
        // Messages that were read before the pause lie in the input, where no notifier tells of
        // them.
        if (paused && Unsent() <= Waiting)
            HandleMessages();
    });
}

Connection::~Connection() {
    readable.setEnabled(false);
    writable.setEnabled(false);
    close(socket);
}

void Connection::Send(std::string_view json) {
    const auto length = static_cast<std::uint32_t>(json.size());
    // Lowest byte first: a length of 300 leaves as 44, 1, 0, 0.
    for (unsigned byte = 0; byte < LengthBytes; ++byte)
        output += static_cast<char>(length >> 8 * byte);
    output += json;
    if (Unsent() > TooMuch) {
        Log(name + " does not read what it is sent: connection closed");
        output.clear();
        sent = 0;
        End();
    }
}

void Connection::Flush() {
    while (sent < output.size()) {
        const ssize_t count =
            send(socket, output.data() + sent, output.size() - sent, MSG_NOSIGNAL | MSG_DONTWAIT);
        if (count < 0 && errno == EINTR)
            continue;
        if (count < 0 && errno == EAGAIN) {
            writable.setEnabled(true);
            // Cut only past the half, so that less is moved than removed: with 6 of 10 bytes sent,
            // 4 move.
            if (sent > output.size() / 2)
                output.erase(0, std::exchange(sent, 0));
            return;
        }
        if (count < 0)
            break; // The client is gone; reading will tell, once its last messages are handled.
        sent += static_cast<std::size_t>(count);
    }
    output.clear();
    sent = 0;
    // Stays on during a pause even with nothing left, since its signal is what resumes the
    // handling.
    writable.setEnabled(paused);
}

void Connection::Receive() {
    const auto space = input.Space();
    const ssize_t count = recv(socket, space.data(), space.size(), MSG_DONTWAIT);
    if (count < 0 && (errno == EAGAIN || errno == EINTR))
        return;
    if (count > 0) {
        input.Add(static_cast<std::size_t>(count));
        HandleMessages();
        return;
    }
    if (input.InMessage())
        Log(name + " left in the middle of a message");
    End();
}

void Connection::HandleMessages() {
    ProtocolMessage message;
    // Set beforehand because a pause can end the loop before Next is called.
    auto result = ProtocolInput::Complete;
    while (!(paused = Unsent() > Waiting) &&
           (result = input.Next(message)) == ProtocolInput::Complete)
        onMessage(*this, message);
    if (result == ProtocolInput::Invalid) {
        Log(name + " " + input.Fault() + ": connection closed");
        End();
    }
    // A handler may have called End, which this must not undo.
    readable.setEnabled(!paused && !ended);
}

void Connection::End() {
    ended = true;
    readable.setEnabled(false);
}
