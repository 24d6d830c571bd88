#pragma once

#include "engine/JsonVoxlMessage.h"
#include "engine/ProtocolSender.h"
#include "engine/VOXLServerAgent.h"

#include <atomic>
#include <chrono>
#include <unordered_map>
#include <unordered_set>

/// The client's inside. Its dispatch thread keeps it alive when the client ends on that very
/// thread.
///
/// One thread at a time reads the socket: one that waits for an answer, else the dispatch thread
/// when it has nothing to do. So an answer wakes no thread but the one that needs it, and a
/// callback may ask the printer service itself.
///
/// The mutex is never held over a send, a wait or a callback. The sender's own lock comes first: a
/// message that needs both is composed under it.
class VOXLServerAgent::Connection : public std::enable_shared_from_this<Connection> {
public:
    explicit Connection(const Property &identity);

    void SetStream(std::shared_ptr<Stream> newStream) { stream = std::move(newStream); }
    /// Sends what has waited.
    void Start();
    bool IsConnected() const { return connected; }
    void WaitForEnd();
    /// Reads and runs the callbacks until Stop.
    void Dispatch();
    void Stop();

    void Publish(const std::shared_ptr<Property> &property, bool event);
    void Withdraw(const std::shared_ptr<Property> &property);
    void Set(const std::string &component, const std::string &group, const std::string &name,
             const std::string &value);
    std::shared_ptr<Answers> Prepare();
    /// False when it could not be sent.
    bool Request(JsonVoxlMessage &message, const std::shared_ptr<SimpleEvent> &event,
                 const std::string &component, unsigned milliseconds);

    std::shared_ptr<Property> Held(const std::string &component, const std::string &name,
                                   const std::string &group);
    std::shared_ptr<Property> Hold(const std::string &component,
                                   const std::shared_ptr<Property> &property);

    /// Whether a subscription may bring the rest of its group.
    bool IsNewGroup(const std::string &component, const std::string &group);
    /// The answer to a subscription, if the first one of its group has brought it. It is what the
    /// service would answer now.
    std::optional<PropertyGetResponse> TakeAhead(const std::string &component,
                                                 const std::string &group, const std::string &name);

private:
    /// The texts for people of a property that the service has sent ahead.
    struct Ahead {
        std::string groupText, nameText;
    };
    /// What is known of a property of the printer service.
    struct Remote {
        std::weak_ptr<Property> copy;
        bool subscribed = false;
        std::optional<Ahead> ahead;
        std::optional<std::string> news; ///< the newest value, told before the copy was there
        /// The newest set that the service has not answered. Until then what it publishes is older.
        std::int64_t openSet = 0;
        std::string sent;
        bool copyHasSent = false;
    };
    /// A property of the application that the service knows.
    struct Published {
        std::shared_ptr<Property> property;
        unsigned callback;
    };
    struct OpenRequest {
        std::shared_ptr<Answers> answers;
        std::string component;
        bool subscribing;
    };
    using GroupAndName = std::pair<std::string, std::string>;
    /// Work of the dispatch thread: a value for a copy, or else for a property of the application.
    struct Notice {
        Remote *remote = nullptr;
        GroupAndName own;
        std::int64_t id = 0;
        std::optional<std::string> value;
    };

    void SendChange(const GroupAndName &own, const Property *property, std::int64_t id);
    using Lock = std::unique_lock<std::mutex>;
    void Read(Lock &lock, std::chrono::microseconds longest);
    void PassReadingOn();
    void Take();
    void TakeAnswer();
    void TakeSubscription(const std::string &component);
    /// At once while nobody holds the property, so that its copy begins with the newest value.
    void Tell(Remote &remote, std::int64_t id, std::string_view value);
    void HandOver(Notice notice);
    void SetOwn(const Notice &notice);
    void Apply(const Notice &notice);
    std::shared_ptr<Property> CopyFor(const Notice &notice);
    /// Ends every waiting request at once. Without a reason it was closed on this side.
    void Fail(const std::string &reason = {});

    static std::string KeyOf(std::string_view component, std::string_view group,
                             std::string_view name = {});
    Remote &RemoteOf(std::string_view component, std::string_view group, std::string_view name) {
        return remotes[KeyOf(component, group, name)];
    }

    const std::string ownComponent;
    std::shared_ptr<Stream> stream;
    std::atomic<bool> connected = false;

    // Of the thread that reads.
    ProtocolInput input;
    ProtocolMessage message;

    std::mutex mutex;
    std::map<std::string, std::unique_ptr<PropertyTable>> componentTables;
    std::unordered_map<std::string, Remote> remotes;
    std::unordered_set<std::string> knownGroups;
    std::map<GroupAndName, Published> published;
    std::int64_t lastId = 0;
    std::int64_t lastSet = 0, lastAnswer = 0; ///< the newest set, and the newest request answered
    /// By the event that tells of their arrival, until the request is sent.
    std::unordered_map<const SimpleEvent *, std::weak_ptr<Answers>> prepared;
    std::unordered_map<std::int64_t, OpenRequest> requests;
    std::unordered_map<std::int64_t, Remote *> sets;
    std::deque<Notice> notices;
    bool reading = false;
    unsigned answered = 0;          ///< requests, counted
    bool dispatcherWaiting = false; ///< for its turn to read
    bool stopping = false;
    std::condition_variable wakeDispatcher, ended;

    ProtocolSender sender;
};
