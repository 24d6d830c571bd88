#include "simulator/Connection.h"

#include "simulator/Log.h"

#include <cerrno>
#include <cstring>
#include <sys/socket.h>
#include <unistd.h>

static constexpr std::size_t LengthBytes = sizeof(std::uint32_t);

Connection::Connection(int openSocket, Handler handler)
    : socket(openSocket), onMessage(std::move(handler)),
      readable(openSocket, QSocketNotifier::Read), writable(openSocket, QSocketNotifier::Write) {
    writable.setEnabled(false);
    QObject::connect(&readable, &QSocketNotifier::activated, &readable, [this] { Receive(); });
    QObject::connect(&writable, &QSocketNotifier::activated, &writable, [this] { Flush(); });
}

Connection::~Connection() {
    readable.setEnabled(false);
    writable.setEnabled(false);
    close(socket);
}

void Connection::Send(std::string_view json) {
    const auto length = static_cast<std::uint32_t>(json.size());
    for (unsigned byte = 0; byte < LengthBytes; ++byte)
        output += static_cast<char>(length >> 8 * byte);
    output += json;
}

void Connection::Flush() {
    while (sent < output.size()) {
        const ssize_t count =
            send(socket, output.data() + sent, output.size() - sent, MSG_NOSIGNAL | MSG_DONTWAIT);
        if (count < 0 && errno == EINTR)
            continue;
        if (count < 0 && errno == EAGAIN) {
            writable.setEnabled(true);
            if (sent > output.size() / 2)
                output.erase(0, std::exchange(sent, 0));
            return;
        }
        if (count < 0)
            break; // The client is gone; reading will tell.
        sent += static_cast<std::size_t>(count);
    }
    output.clear();
    sent = 0;
    writable.setEnabled(false);
}

void Connection::Receive() {
    const auto space = input.Space();
    const ssize_t count = recv(socket, space.data(), space.size(), MSG_DONTWAIT);
    if (count < 0 && (errno == EAGAIN || errno == EINTR))
        return;
    if (count > 0) {
        input.Add(static_cast<std::size_t>(count));
        ProtocolMessage message;
        auto result = input.Next(message);
        for (; result == ProtocolInput::Complete; result = input.Next(message))
            onMessage(*this, message);
        if (result == ProtocolInput::Partial)
            return;
        Log(name + " " + input.Fault() + ": connection closed");
    } else if (input.InMessage()) {
        Log(name + " left in the middle of a message");
    }
    End();
}

void Connection::End() {
    ended = true;
    readable.setEnabled(false);
}
