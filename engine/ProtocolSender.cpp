#include "engine/ProtocolSender.h"

void ProtocolSender::Start(std::shared_ptr<Stream> newStream) {
    const std::lock_guard lock(mutex);
    stream = std::move(newStream);
    Flush();
}

bool ProtocolSender::Flush() {
    static constexpr std::size_t LongestAtOnce = 64 << 10;
    if (writingRest)
        return true;
    if (output.Bytes().size() > LongestAtOnce || !stream->CanWrite()) {
        writingRest = true;
        restWriter->Start(this, "PropertyWriter");
        return true;
    }
    const bool written = Write(output.Bytes());
    output.Clear();
    return written;
}

void *ProtocolSender::WriteRest(void *argument) {
    auto &self = *static_cast<ProtocolSender *>(argument);
    for (;;) {
        std::vector<unsigned char> rest;
        {
            const std::lock_guard lock(self.mutex);
            const auto bytes = self.output.Bytes();
            rest.assign(bytes.begin(), bytes.end());
            self.output.Clear();
            self.writingRest = !rest.empty();
        }
        if (rest.empty())
            return nullptr;
        self.Write(rest);
    }
}

bool ProtocolSender::Write(std::span<const unsigned char> bytes) {
    while (!bytes.empty()) {
        const int count = stream->Write(bytes.data(), static_cast<int>(bytes.size()));
        if (count <= 0) {
            onFailure();
            return false;
        }
        bytes = bytes.subspan(static_cast<std::size_t>(count));
    }
    return true;
}
