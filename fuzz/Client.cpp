/*
 * Lets the fuzzer's input play the service while a VOXLServerAgent subscribes, sets, gets,
 * publishes and withdraws. Writes of the client, and waits in Read, move the next input line into
 * one output buffer, from which Read hands out bytes. The last line sets closed: from then on
 * Write returns 0, and so does Read once the buffer is used up. The mutex guards all of this, so
 * Read and Write may come from different threads.
 */
#include "engine/PropertyProtocol.h"
#include "engine/Stream.h"
#include "engine/VOXLServerAgent.h"
#include "property/StringProperty.h"

#include <algorithm>
#include <condition_variable>
#include <cstring>

static constexpr unsigned Patience = 60'000;

/// A printer service that answers each write of the client with the next line of the input, says
/// the next one too when the client waits on, and closes after the last.
class Script : public Stream {
public:
    explicit Script(std::string_view input)
        : Stream(StreamType::Local, StreamConnectivitySource::Local), rest(input) {}

    using Stream::Write;
    // What is written is ignored; that something was written is the cue for the next line.
    int Write(const unsigned char *, int length) override {
        const std::lock_guard lock(mutex);
        if (closed)
            return 0;
        SayNext();
        return length;
    }

    int Read(unsigned char *buffer, int length) override {
        return Read(buffer, length, std::chrono::microseconds::max());
    }
    // The caller's timeout is not used. Each millisecond without unread bytes brings one more
    // line, so a client that only reads still gets to the end.
    int Read(unsigned char *buffer, int length, std::chrono::microseconds) override {
        std::unique_lock lock(mutex);
        while (!changed.wait_for(lock, std::chrono::milliseconds(1),
                                 [this] { return closed || read < output.Bytes().size(); }))
            SayNext();
        const auto ready = output.Bytes().subspan(read);
        const auto count = std::min(ready.size(), static_cast<std::size_t>(length));
        std::copy_n(ready.data(), count, buffer);
        read += count;
        return static_cast<int>(count);
    }

    void Close() override {
        const std::lock_guard lock(mutex);
        closed = true;
        changed.notify_all();
    }
    bool Connected() override { return true; }

private:
    // Callers hold the mutex and have seen that closed is false. With "a\nb" the first call takes
    // "a" and leaves "b"; the second finds no line end, takes "b" and closes.
    void SayNext() {
        const auto line = rest.substr(0, rest.find('\n'));
        rest.remove_prefix(std::min(line.size() + 1, rest.size()));
        output.Add(line);
        closed = rest.empty();
        changed.notify_all();
    }

    std::mutex mutex;
    std::condition_variable changed;
    std::string_view rest;
    ProtocolOutput output;
    // Offset in output of the first byte not yet handed out; output itself keeps what was read.
    std::size_t read = 0;
    bool closed = false;
};

/// Whatever the service says: every request ends, and so does the client.
extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    static const auto identity = std::make_shared<StringProperty>("Fuzz", "Own", "", "", "");
    const auto stream =
        std::make_shared<Script>(std::string_view(reinterpret_cast<const char *>(data), size));
    VOXLServerAgent client(nullptr, nullptr, 0, identity, std::nullopt);
    client.SetStream(stream);
    client.Start();

    const auto own = std::make_shared<StringProperty>("value", "Name", "", "Group", "");
    client.PublishProperty(own);
    std::string value;
    for (const char *name : {"A", "B"}) {
        if (const auto copy =
                client.SubscribeToProperty<StringProperty>("Printer", "Group", name, Patience)
                    .lock())
            copy->AddCallback([&client](const auto &changed) {
                client.SetRemotePropertyValue("Printer", "Group", "B", changed->ToString());
            });
        client.SetRemotePropertyValue("Printer", "Group", name, "new");
        client.GetPropertyValue<StringProperty>(value, "Printer", "Group", "C", Patience);
    }
    std::deque<PropertyGetResponse> all;
    client.GetAllProperties(all, Patience);
    client.WithdrawProperty(own);
    // Closed first, so that a Read from here on returns what is left, or 0, without waiting.
    stream->Close();
    client.ReadAndDispatch(stream);
    return 0;
}
