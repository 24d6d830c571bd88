#pragma once

#include "simulator/Connection.h"
#include "simulator/LocalServer.h"
#include "simulator/PropertyStore.h"
#include "simulator/SavedState.h"
#include "simulator/SetRecord.h"

#include <QObject>
#include <QPointer>
#include <QTimer>

#include <chrono>
#include <span>
#include <unordered_set>

/// The printer service: answers its clients and runs the printer's reactions.
class Simulator {
public:
    /// Every time of a reaction is multiplied by the pace.
    Simulator(PropertyStore &store, double pace);
    ~Simulator();

    /// False when the socket cannot be opened.
    bool Listen();

    PropertyStore &Store() { return store; }

    /// A change by the printer itself: everybody who follows the property hears of it.
    void Change(PropertyEntry &entry, const std::string &value) { Change(entry, value, nullptr); }

    /// The printer's own order: as if a client had set the property, with all that follows.
    void Order(PropertyEntry &entry, const std::string &value);

    /// The value outlives the simulator.
    void Keep(PropertyEntry &entry);

    /// Ends all connections and takes new ones after a while. The values stay.
    void Restart();

    /// Asks the application to change a property of its own.
    void Ask(const PropertyEntry &entry, const std::string &value);

    /// Work in a while, unless its owner has ended by then. Without an owner it belongs to the
    /// command that is being obeyed: the next start of the same command ends it.
    void After(std::chrono::milliseconds time, std::function<void()> work,
               QObject *owner = nullptr);

private:
    struct Request {
        Connection *client;
        std::int64_t id;
    };
    /// A set that waits for the application that owns the property.
    struct OpenSet {
        Connection *owner;
        Request request;
    };

    void Handle(Connection &client, const ProtocolMessage &message);
    void Subscribe(Connection &client, const ProtocolMessage &message);
    void Get(Connection &client, const ProtocolMessage &message);
    void GetMany(Connection &client, const ProtocolMessage &message);
    void Set(Connection &client, const ProtocolMessage &message);
    void Publish(Connection &client, const ProtocolMessage &message);
    void Withdraw(Connection &client, const ProtocolMessage &message);
    void OwnChange(Connection &client, const ProtocolMessage &message);

    /// The property if the client may know of it; else the refusal is sent.
    PropertyEntry *Find(Connection &client, const ProtocolMessage &message);
    void Change(PropertyEntry &entry, const std::string &value, const Connection *writer);
    void Forward(const PropertyEntry &entry, std::string_view value, Request request);
    void React(PropertyEntry &entry);
    void Answer(Request request, std::string_view status, const std::string *value = nullptr);
    /// The group of the first may stand for the others too.
    void Answer(Request request, std::span<const PropertyEntry *const> properties,
                bool sameGroup = false);
    PropertyEntry *MakeOutcome(const PropertyKey &key);
    void FinishPass();
    void SendAll();
    void Save();
    void Forget(Connection &client);

    PropertyStore &store;
    const double pace;
    SetRecord record;
    SavedState state;
    QTimer saving; ///< runs once something that is kept has changed
    LocalServer server;
    std::vector<std::unique_ptr<Connection>> clients;
    std::unordered_map<std::int64_t, OpenSet> openSets;
    std::int64_t lastSet = 0;
    std::unordered_set<std::string> refusedNames;
    std::string json; ///< kept, so that a message costs no memory
    QObject timers;
    QPointer<QObject> owner = &timers; ///< of the timers that are started now
    std::chrono::seconds delay{};      ///< of these timers
};
