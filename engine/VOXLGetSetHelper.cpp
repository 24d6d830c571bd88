/*
 * Asks the printer service for properties in two ways. WaitUntilPropertyAvailable repeats its
 * question through a connected agent, while GetProperty makes one exchange over a bare stream and
 * collects the answer from as many pieces as arrive. Both fix their deadline at the start and
 * derive each wait from what is left, so that repeated waits do not add up.
 */
#include "engine/JsonVoxlMessage.h"
#include "engine/PropertyProtocol.h"
#include "engine/Stream.h"
#include "engine/VOXLServerAgent.h"

using std::chrono::milliseconds;
using std::chrono::steady_clock;

void VOXLGetSetHelper::WaitUntilPropertyAvailable(const std::shared_ptr<VOXLServerAgent> &client,
                                                  const std::string &component,
                                                  const std::string &group, const std::string &name,
                                                  unsigned timeoutMs) {
    static constexpr milliseconds Pause(50);
    const auto end = steady_clock::now() + milliseconds(timeoutMs);
    // A property that the client already holds ends the wait without any exchange.
    while (client && client->HasTransport() &&
           client->GetExternalProperty<Property>(component, name, group).expired()) {
        const auto left = std::chrono::duration_cast<milliseconds>(end - steady_clock::now());
        const PropertyGetRequest request(component, group, name);
        const auto answers = client->CreateEventGetResponsePair(request);
        JsonVoxlMessage message;
        message.AddPropertyGetRequest(request);
        // The test for time left comes before the cast, where a negative count would turn into a
        // huge wait.
        if (left.count() <= 0 ||
            !client->SendRequest(message, answers->first, component, group, name,
                                 static_cast<unsigned>(left.count())) ||
            !answers->second.empty())
            return;
        // Keeps the questions 50 ms apart but never sleeps past the end: with 20 ms left it sleeps
        // for 20.
        std::this_thread::sleep_until(std::min(steady_clock::now() + Pause, end));
    }
}

bool VOXLGetSetHelper::GetProperty(const std::string &component, const std::string &group,
                                   const std::string &name, const std::shared_ptr<Stream> &stream,
                                   std::string &value) {
    static constexpr milliseconds LongestWait(1000);
    static constexpr std::int64_t RequestId = 1;
    if (!stream)
        return false;
    ProtocolOutput output;
    output.Begin("get")
        .Add("id", RequestId)
        .Add("component", component)
        .Add("group", group)
        .Add("name", name)
        .End();
    const auto bytes = output.Bytes();
    // A request that went out only in part cannot be answered, so a short write fails just like a
    // negative count.
    if (stream->Write(bytes.data(), static_cast<int>(bytes.size())) !=
        static_cast<int>(bytes.size()))
        return false;

    const auto end = steady_clock::now() + LongestWait;
    ProtocolInput input;
    ProtocolMessage message;
    for (;;) {
        // Taken anew for each read: when the first pieces took 300 ms, the next read gets 700 ms
        // as its timeout.
        const auto left = end - steady_clock::now();
        const auto space = input.Space();
        // Without time left the count is 0, which takes the same exit as a stream that has ended
        // or failed.
        const int count =
            left.count() > 0
                ? stream->Read(reinterpret_cast<unsigned char *>(space.data()),
                               static_cast<int>(space.size()),
                               std::chrono::duration_cast<std::chrono::microseconds>(left))
                : 0;
        if (count <= 0)
            return false;
        // The read filled the input's own space, so Add needs only the count.
        input.Add(static_cast<std::size_t>(count));
        const auto result = input.Next(message);
        if (result == ProtocolInput::Partial)
            continue;
        // The call of front below needs at least one property. As value is assigned only after
        // this test, a false result leaves the caller's text as it was.
        if (result == ProtocolInput::Invalid || message.properties.empty())
            return false;
        value = message.properties.front().value;
        return true;
    }
}
