/*
 * Writes composed messages to a stream, first as much as it takes at once, then the rest on a
 * second thread. While that thread is busy, new messages gather in the output, and it fetches them
 * when its part is done, which keeps the order.
 */
#include "engine/ProtocolSender.h"

void ProtocolSender::Start(std::shared_ptr<Stream> newStream) {
    const std::lock_guard lock(mutex);
    stream = std::move(newStream);
    Flush();
}

// Needs the mutex held. If 60 of 100 bytes go at once, 40 move to the rest and the output is free
// for new messages.
bool ProtocolSender::Flush() {
    if (writingRest)
        return true;
    const auto bytes = output.Bytes();
    const int count = stream->WriteAtOnce(bytes.data(), static_cast<int>(bytes.size()));
    if (count < 0)
        onFailure();
    else if (const auto left = bytes.subspan(static_cast<std::size_t>(count)); !left.empty()) {
        rest.assign(left.begin(), left.end());
        writingRest = true;
        restWriter->Start(this, "PropertyWriter");
    }
    output.Clear();
    return count >= 0;
}

void *ProtocolSender::WriteRest(void *argument) {
    auto &self = *static_cast<ProtocolSender *>(argument);
    for (;;) {
        self.Write(self.rest);
        const std::lock_guard lock(self.mutex);
        const auto bytes = self.output.Bytes();
        self.rest.assign(bytes.begin(), bytes.end());
        self.output.Clear();
        // Cleared under the same lock that found the output empty, so no message can slip in
        // between and be left lying.
        self.writingRest = !bytes.empty();
        if (!self.writingRest)
            return nullptr;
    }
}

void ProtocolSender::Write(std::span<const unsigned char> bytes) {
    while (!bytes.empty()) {
        const int count = stream->Write(bytes.data(), static_cast<int>(bytes.size()));
        if (count <= 0)
            return onFailure();
        bytes = bytes.subspan(static_cast<std::size_t>(count));
    }
}
