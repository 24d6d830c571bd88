#pragma once

#include "engine/PlatformStrings.h"
#include "engine/PropertyProtocol.h"
#include "simulator/LocalSocket.h"

#include <QString>

#include <chrono>
#include <map>
#include <optional>
#include <poll.h>
#include <vector>

/// Talks to the simulated printer from a tool or a test: one request at a time, each waited for.
class ServiceClient {
public:
    using Clock = std::chrono::steady_clock;

    explicit ServiceClient(std::string clientName) : client(std::move(clientName)) {}
    ServiceClient(const ServiceClient &) = delete;
    ServiceClient &operator=(const ServiceClient &) = delete;
    ~ServiceClient() { Close(); }

    bool Connect() {
        Close();
        socket = ConnectLocalSocket(
            QString::fromStdWString(PlatformStrings::ComponentPaths::PropertyServer).toStdString());
        return socket >= 0 && Send("hello", "Simulator", "", client, "");
    }

    /// Nothing when the service does not offer the property.
    std::optional<std::string> Get(const std::string &component, const std::string &group,
                                   const std::string &name) {
        return Ask("get", component, group, name);
    }

    /// The values of all properties but the secret ones, by "component/group/name".
    std::map<std::string, std::string> GetAll() {
        std::map<std::string, std::string> values;
        if (Ask("get", "*", "*", "*"))
            for (const auto &property : message.properties)
                values[std::string(property.component) + '/' + std::string(property.group) + '/' +
                       std::string(property.name)] = property.value;
        return values;
    }

    /// False when the service refuses the value.
    bool Set(const std::string &component, const std::string &group, const std::string &name,
             const std::string &value) {
        return Ask("set", component, group, name, value).has_value();
    }

    /// Plays a scene with its "name=value" words. The result tells what was wrong with them.
    std::string Play(const std::string &scene, const std::vector<std::string> &words) {
        std::string text = scene;
        for (const std::string &word : words)
            text += '\n' + word;
        return Set("Simulator", "Scene", "Play", text)
                   ? Get("Simulator", "Scene", "Problem").value_or("")
                   : "the printer does not answer";
    }

    /// Starts to listen to a property; its present value, or nothing when it is not offered.
    std::optional<std::string> Follow(const std::string &component, const std::string &group,
                                      const std::string &name) {
        return Ask("subscribe", component, group, name);
    }

    struct Change {
        std::string component, group, name, value;
        bool operator==(const Change &) const = default;
    };

    /// The next change of a followed property, unless none comes in time. Other requests pass over
    /// the changes that arrive before their answer.
    std::optional<Change> NextChange(Clock::time_point end = Clock::now() + AnswerTime) {
        while (Receive(end))
            if (message.action == "changed")
                return Change{std::string(message.component), std::string(message.group),
                              std::string(message.name), std::string(message.value)};
        return {};
    }

    /// Waits until the property has the value.
    bool WaitFor(const std::string &component, const std::string &group, const std::string &name,
                 const std::string &value, std::chrono::milliseconds time) {
        const Clock::time_point end = Clock::now() + time;
        const std::optional<std::string> current = Follow(component, group, name);
        if (!current || *current == value)
            return current.has_value();
        const Change wanted{component, group, name, value};
        for (;;) {
            const std::optional<Change> change = NextChange(end);
            if (!change || change == wanted)
                return change.has_value();
        }
    }

private:
    static constexpr std::chrono::seconds AnswerTime{5};

    void Close() const {
        if (socket >= 0)
            close(socket);
    }

    bool Send(const char *action, const std::string &component, const std::string &group,
              const std::string &name, const std::string &value) {
        ProtocolOutput request;
        request.Begin(action)
            .Add("component", component)
            .Add("group", group)
            .Add("name", name)
            .Add("value", value)
            .Add("id", ++lastRequest)
            .End();
        const auto bytes = request.Bytes();
        return send(socket, bytes.data(), bytes.size(), MSG_NOSIGNAL) ==
               static_cast<ssize_t>(bytes.size());
    }

    std::optional<std::string> Ask(const char *action, const std::string &component,
                                   const std::string &group, const std::string &name,
                                   const std::string &value = {}) {
        if (!Send(action, component, group, name, value))
            return {};
        const Clock::time_point end = Clock::now() + AnswerTime;
        while (Receive(end)) {
            if (message.action != "answer" || message.id != lastRequest)
                continue;
            if (message.status != "Successful")
                return {};
            return std::string(message.properties.empty() ? message.value
                                                          : message.properties.front().value);
        }
        return {};
    }

    /// Takes in the next message; false when none has come by then.
    bool Receive(Clock::time_point end) {
        using std::chrono::milliseconds;
        for (;;) {
            const auto result = input.Next(message);
            if (result != ProtocolInput::Partial)
                return result == ProtocolInput::Complete;
            const auto left = std::chrono::ceil<milliseconds>(end - Clock::now()).count();
            pollfd waiting{socket, POLLIN, 0};
            if (left < 0 || poll(&waiting, 1, static_cast<int>(left)) <= 0)
                return false;
            const auto space = input.Space();
            const ssize_t count = recv(socket, space.data(), space.size(), 0);
            if (count <= 0)
                return false;
            input.Add(static_cast<std::size_t>(count));
        }
    }

    const std::string client;
    int socket = -1;
    std::int64_t lastRequest = 0;
    ProtocolInput input;
    ProtocolMessage message; ///< the last one received
};
