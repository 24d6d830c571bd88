#pragma once

#include "engine/PropertyProtocol.h"
#include "engine/Stream.h"
#include "engine/Threads.h"

#include <functional>
#include <memory>
#include <mutex>

/// Sends messages whole and in order. Nobody waits for the receiver: what it does not take at once
/// is written on a thread of its own.
class ProtocolSender {
public:
    /// The function is called when the stream takes nothing more.
    explicit ProtocolSender(std::function<void()> onFailure) : onFailure(std::move(onFailure)) {}

    /// Until then the messages are kept.
    void Start(std::shared_ptr<Stream> newStream);

    /// The function gets the output to put its messages into. False when they cannot be sent.
    template <typename Compose> bool Send(Compose compose) {
        const std::lock_guard lock(mutex);
        compose(output);
        return !stream || Flush();
    }

private:
    bool Flush();
    static void *WriteRest(void *self);
    void Write(std::span<const unsigned char> bytes);

    const std::function<void()> onFailure;
    std::mutex mutex;
    std::shared_ptr<Stream> stream;
    ProtocolOutput output;
    bool writingRest = false;
    std::vector<unsigned char> rest; ///< of the thread that writes it
    /// Last, so that it has ended before anything else goes.
    const std::unique_ptr<Thread> restWriter = ThreadFactory::GetNewThread(WriteRest, 0, 0);
};
