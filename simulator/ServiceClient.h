#pragma once

#include "engine/PlatformStrings.h"
#include "simulator/Json.h"
#include "simulator/LocalSocket.h"

#include <QString>

#include <chrono>
#include <optional>
#include <poll.h>
#include <rapidjson/document.h>
#include <vector>

/// Talks to the simulated printer from a tool or a test: one request at a time, each waited for.
class ServiceClient {
public:
    using Clock = std::chrono::steady_clock;

    explicit ServiceClient(std::string clientName) : client(std::move(clientName)) {}
    ServiceClient(const ServiceClient &) = delete;
    ServiceClient &operator=(const ServiceClient &) = delete;
    ~ServiceClient() {
        if (socket >= 0)
            close(socket);
    }

    bool Connect() {
        socket = ConnectLocalSocket(
            QString::fromStdWString(PlatformStrings::ComponentPaths::PropertyServer).toStdString());
        return socket >= 0 && Send("hello", "Simulator", "", client, "");
    }

    /// Nothing when the service does not offer the property.
    std::optional<std::string> Get(const std::string &component, const std::string &group,
                                   const std::string &name) {
        return Ask("get", component, group, name);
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
    std::optional<Change> NextChange(Clock::time_point end) {
        for (;;) {
            const rapidjson::Document message = Receive(end);
            if (message.IsNull())
                return {};
            if (Text(message, "do") == "changed")
                return Change{Text(message, "component"), Text(message, "group"),
                              Text(message, "name"), Text(message, "value")};
        }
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

    static std::string Text(const rapidjson::Value &object, const char *member) {
        const auto found = object.FindMember(member);
        return found != object.MemberEnd() && found->value.IsString()
                   ? std::string(found->value.GetString(), found->value.GetStringLength())
                   : std::string();
    }

    static std::optional<std::string> ValueOf(const rapidjson::Value &answer) {
        if (Text(answer, "status") != "Successful")
            return {};
        const auto properties = answer.FindMember("properties");
        return Text(properties == answer.MemberEnd() ? answer : properties->value[0], "value");
    }

    bool Send(const char *action, const std::string &component, const std::string &group,
              const std::string &name, const std::string &value) {
        const std::string json = "{" +
                                 JsonMembers({{"do", action},
                                              {"component", component},
                                              {"group", group},
                                              {"name", name},
                                              {"value", value}}) +
                                 R"("id":)" + std::to_string(++lastRequest) + "}";
        const auto length = static_cast<std::uint32_t>(json.size());
        std::string message(reinterpret_cast<const char *>(&length), sizeof length);
        message += json;
        return send(socket, message.data(), message.size(), MSG_NOSIGNAL) ==
               static_cast<ssize_t>(message.size());
    }

    std::optional<std::string> Ask(const char *action, const std::string &component,
                                   const std::string &group, const std::string &name,
                                   const std::string &value = {}) {
        if (!Send(action, component, group, name, value))
            return {};
        const Clock::time_point end = Clock::now() + AnswerTime;
        for (;;) {
            const rapidjson::Document message = Receive(end);
            if (message.IsNull())
                return {};
            const auto id = message.FindMember("id");
            if (Text(message, "do") == "answer" && id != message.MemberEnd() &&
                id->value.IsUint() && id->value.GetUint() == lastRequest)
                return ValueOf(message);
        }
    }

    /// The next message; null when none has come by then.
    rapidjson::Document Receive(Clock::time_point end) {
        rapidjson::Document message;
        std::uint32_t length = 0;
        if (Read(&length, sizeof length, end)) {
            std::string json(length, '\0');
            if (Read(json.data(), length, end))
                message.Parse(json.data(), length);
        }
        return message;
    }

    bool Read(void *data, std::size_t size, Clock::time_point end) {
        using std::chrono::milliseconds;
        for (char *next = static_cast<char *>(data); size;) {
            const auto left = std::chrono::ceil<milliseconds>(end - Clock::now()).count();
            pollfd waiting{socket, POLLIN, 0};
            if (left < 0 || poll(&waiting, 1, static_cast<int>(left)) <= 0)
                return false;
            const ssize_t count = recv(socket, next, size, 0);
            if (count <= 0)
                return false;
            next += count;
            size -= static_cast<std::size_t>(count);
        }
        return true;
    }

    const std::string client;
    int socket = -1;
    unsigned lastRequest = 0;
};
