#include "simulator/Connection.h"

#include "simulator/Log.h"
#include "simulator/Message.h"

#include <cerrno>
#include <cstring>
#include <sys/socket.h>
#include <unistd.h>

static constexpr std::size_t LongestMessage = 16 << 20;
static constexpr std::size_t LengthBytes = sizeof(std::uint32_t);

Connection::Connection(int openSocket, Handler handler)
    : socket(openSocket), onMessage(std::move(handler)),
      readable(openSocket, QSocketNotifier::Read), writable(openSocket, QSocketNotifier::Write),
      input(64 << 10) {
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
    if (received + 1 == input.size())
        input.resize(2 * input.size());
    // The last byte stays free for the zero that ends a message while it is parsed.
    const ssize_t count =
        recv(socket, input.data() + received, input.size() - 1 - received, MSG_DONTWAIT);
    if (count < 0 && (errno == EAGAIN || errno == EINTR))
        return;
    if (count > 0) {
        received += static_cast<std::size_t>(count);
        if (HandleMessages())
            return;
    } else if (received) {
        Log(name + " left in the middle of a message");
    }
    End();
}

void Connection::End() {
    ended = true;
    readable.setEnabled(false);
}

bool Connection::HandleMessages() {
    std::size_t start = 0;
    while (received - start >= LengthBytes) {
        std::size_t length = 0;
        for (unsigned byte = 0; byte < LengthBytes; ++byte)
            length |= std::size_t(static_cast<unsigned char>(input[start + byte])) << 8 * byte;
        if (length > LongestMessage) {
            Log(name + " announces a message of " + std::to_string(length) +
                " bytes: connection closed");
            return false;
        }
        if (received - start < LengthBytes + length)
            break;

        char *text = input.data() + start + LengthBytes;
        const char next = std::exchange(text[length], '\0');
        Message message;
        if (!message.Read(text)) {
            Log(name + " sent text that is no message: connection closed");
            return false;
        }
        onMessage(*this, message);
        text[length] = next;
        start += LengthBytes + length;
    }
    std::memmove(input.data(), input.data() + start, received - start);
    received -= start;
    return true;
}
