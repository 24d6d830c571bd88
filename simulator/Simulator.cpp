/*
 * Serves the property protocol: Handle takes each message of a client, and its helpers read or
 * change entries of the store and send answers and news. Change stores a value and tells the
 * subscribers, then React runs the procedure that hangs on the entry. A set of a property that a
 * client has published is passed on to that owner, whose reply closes the open set. Before the
 * event loop waits, FinishPass forgets the clients that have ended and flushes the others. Entries
 * hold plain pointers to connections, so a client has to be forgotten before it is destroyed.
 */
#include "simulator/Simulator.h"

#include "PropertyNames.h"
#include "common/RootPath.h"
#include "engine/PlatformStrings.h"
#include "simulator/Json.h"
#include "simulator/Log.h"

#include <QAbstractEventDispatcher>
#include <QScopedValueRollback>
#include <QString>
#include <QTimer>

#include <algorithm>

using namespace std::chrono_literals;

static constexpr std::string_view SimulatorComponent = "Simulator", OutcomeGroup = "Outcome";

/// As a name: all of the group; as component, group and name: everything.
static constexpr std::string_view Everything = "*";

static constexpr std::string_view Successful = "Successful";
static constexpr std::string_view Refused = "Refused";
static constexpr std::string_view Unknown = "Unknown";

static std::string PathOf(const PropertyKey &key) {
    std::string path(key.component);
    return path.append("/").append(key.group).append("/").append(key.name);
}

// Splits at the first and the last slash: "A/B/C" gives A, B and C, and further slashes stay in
// the group. With fewer than two slashes both positions are equal and the key is empty.
static PropertyKey KeyOf(std::string_view path) {
    const std::size_t group = path.find('/') + 1, name = path.rfind('/') + 1;
    if (group == name)
        return {};
    return {path.substr(0, group - 1), path.substr(group, name - 1 - group), path.substr(name)};
}

/// Accepted without a procedure that could fall silent: the requests themselves get no answer.
static bool IsSilent(const PropertyEntry &entry) {
    return entry.outcome == Outcome::Silence && !entry.procedure;
}

/// Whether a client gets the property with another one of its group. The others are asked for.
static bool MayGoAhead(const PropertyEntry &entry) {
    static constexpr std::size_t LongestValue = 1 << 10;
    return entry.offered && !entry.secret && !entry.foreign && !IsSilent(entry) &&
           entry.value.size() <= LongestValue;
}

Simulator::Simulator(PropertyStore &properties, double timeFactor)
    : store(properties), pace(timeFactor), record(RootPath(std::string("/run/sets.log"))),
      state(RootPath(std::string("/run/state.json"))), server([this](int socket) {
          clients.push_back(std::make_unique<Connection>(
              socket,
              [this](Connection &client, const ProtocolMessage &message) {
                  Handle(client, message);
              },
              [this] { SendAll(); }));
      }) {
    saving.setSingleShot(true);
    saving.setInterval(200ms);
    saving.callOnTimeout([this] { Save(); });
    for (PropertyEntry &entry : store.All())
        if (entry.kept)
            Keep(entry);
    // All that was done since the last wait goes out together.
    QObject::connect(QAbstractEventDispatcher::instance(), &QAbstractEventDispatcher::aboutToBlock,
                     &timers, [this] { FinishPass(); });
}

// A change from the last 200 ms may still be waiting for the timer.
Simulator::~Simulator() { Save(); }

void Simulator::Save() {
    saving.stop();
    for (const PropertyEntry &entry : store.All()) {
        if (!entry.kept)
            continue;
        const std::string path = PathOf(entry.Key());
        // An entry that was saved before is written even when it is back at its start value. With
        // start value 5 and 7 in the state, a return to 5 would otherwise bring back 7 in the next
        // run.
        if (entry.value != entry.startValue || state.Find(path))
            state.Set(path, entry.value);
    }
    state.Write();
}

bool Simulator::Listen() {
    return server.Listen(
        QString::fromStdWString(PlatformStrings::ComponentPaths::PropertyServer).toStdString());
}

void Simulator::FinishPass() {
    // What is told here may end another client, which is forgotten after the next wait.
    const auto ended = std::stable_partition(
        clients.begin(), clients.end(), [](const auto &client) { return !client->HasEnded(); });
    // Forget takes the pointers to the client out of entries and open sets and may answer other
    // clients. So it comes before SendAll, and the connections are destroyed last.
    std::for_each(ended, clients.end(), [this](const auto &client) { Forget(*client); });
    SendAll();
    clients.erase(ended, clients.end());
}

void Simulator::SendAll() {
    // Who has an answer may look at once for what was received.
    record.Write();
    for (const auto &client : clients)
        client->Flush();
}

// The connections are only ended here and stay in the list until FinishPass, because the call may
// come from the handling of a message of one of them. The wait belongs to the general timers, so a
// repeat of the command that caused the restart does not cancel it.
void Simulator::Restart() {
    server.Close();
    for (const auto &client : clients)
        client->End();
    const auto listen = [this] { Listen(); };
    After(1000ms, listen, &timers);
}

// A saved value that the rule does not accept is ignored, and the present one stays. The mark is
// set last, so that restoring an entry that was not yet kept does not start the saving timer.
void Simulator::Keep(PropertyEntry &entry) {
    const std::string *saved = state.Find(PathOf(entry.Key()));
    if (std::string value = saved ? *saved : std::string(); saved && entry.rule.Accepts(value))
        Change(entry, value);
    entry.kept = true;
}

// The rule is not asked, so the caller has to pass a value in its kept form. React runs even if
// the value is the same, which starts the procedure anew.
void Simulator::Order(PropertyEntry &entry, const std::string &value) {
    Change(entry, value);
    React(entry);
}

void Simulator::Forget(Connection &client) {
    for (auto next = store.All().begin(); next != store.All().end();) {
        // The iterator moves on first, so that the loop does not stand on the entry that Withdraw
        // gets.
        PropertyEntry &entry = *next++;
        std::erase(entry.subscribers, &client);
        if (entry.owner == &client) {
            // Whatever it publishes when it comes back is new to those who wait for it.
            entry.value.clear();
            store.Withdraw(entry);
        }
    }
    // Sets that waited for this client as owner are answered as unknown, since no reply will come.
    // Its own waiting sets are dropped, so that a later reply of the owner finds no pointer to it.
    std::erase_if(openSets, [&](const auto &open) {
        const auto &[owner, request] = open.second;
        if (owner == &client && request.client != &client)
            Answer(request, Unknown);
        return owner == &client || request.client == &client;
    });
}

void Simulator::Handle(Connection &client, const ProtocolMessage &message) {
    if (message.action == "set")
        Set(client, message);
    else if (message.action == "subscribe")
        Subscribe(client, message);
    else if (message.action == "get")
        Get(client, message);
    else if (message.action == "changed")
        OwnChange(client, message);
    else if (message.action == "publish")
        Publish(client, message);
    else if (message.action == "withdraw")
        Withdraw(client, message);
    else if (message.action == "hello")
        client.name = message.name;
    else
        Log(client.name + " sent an unknown request: " + std::string(message.action));
}

// On null the client has already been answered, and the caller just returns.
PropertyEntry *Simulator::Find(Connection &client, const ProtocolMessage &message) {
    const PropertyKey key{message.component, message.group, message.name};
    PropertyEntry *entry = store.Find(key);
    if (!entry)
        entry = MakeOutcome(key);
    if (entry && entry->offered)
        return entry;
    // Each path is logged once, however often it is asked for; the answer goes out every time.
    if (refusedNames.insert(PathOf(key)).second)
        Log(client.name + " asked for " + PathOf(key) + ", which is not offered");
    Answer({&client, message.id}, Unknown);
    return nullptr;
}

void Simulator::Subscribe(Connection &client, const ProtocolMessage &message) {
    PropertyEntry *entry = Find(client, message);
    if (!entry || IsSilent(*entry))
        return;
    std::vector<const PropertyEntry *> found;
    const auto add = [&](PropertyEntry &wanted) {
        // A second subscription must not add the client again, or it would get every change twice.
        if (std::ranges::find(wanted.subscribers, &client) == wanted.subscribers.end())
            wanted.subscribers.push_back(&client);
        found.push_back(&wanted);
    };
    // The property that was asked for has to be the first, because Answer describes the first in
    // full and may shorten the others.
    add(*entry);
    if (message.ahead)
        for (PropertyEntry *other : store.Group(message.component, message.group))
            if (other != entry && MayGoAhead(*other))
                add(*other);
    Answer({&client, message.id}, found, message.ahead);
}

void Simulator::Get(Connection &client, const ProtocolMessage &message) {
    if (message.name == Everything)
        return GetMany(client, message);
    const PropertyEntry *entry = Find(client, message);
    if (entry && !IsSilent(*entry))
        Answer({&client, message.id}, std::span(&entry, 1));
}

void Simulator::GetMany(Connection &client, const ProtocolMessage &message) {
    std::vector<const PropertyEntry *> found;
    const auto add = [&found](const PropertyEntry &entry) {
        if (entry.offered && !entry.secret)
            found.push_back(&entry);
    };
    // With "*" as component the group does not matter, and the simulator's own properties are left
    // out. They still come when their component and group are named. If nothing is found, the
    // answer is a successful one with an empty list.
    if (message.component == Everything) {
        for (const PropertyEntry &entry : store.All())
            if (entry.component != SimulatorComponent)
                add(entry);
    } else {
        for (const PropertyEntry *entry : store.Group(message.component, message.group))
            add(*entry);
    }
    Answer({&client, message.id}, found);
}

void Simulator::Set(Connection &client, const ProtocolMessage &message) {
    // Recorded before any check, so refused and unknown sets are in the record too.
    record.Add(client.name, {message.component, message.group, message.name}, message.value);
    const Request request{&client, message.id};
    PropertyEntry *entry = Find(client, message);
    if (!entry || IsSilent(*entry))
        return;
    // A copy, because Accepts may rewrite it into the kept form.
    std::string value(message.value);
    if (!entry->rule.Accepts(value))
        return Answer(request, Refused, &entry->value);
    // The client gets its answer only when the owner replies, in OwnChange, or ends, in Forget.
    if (entry->owner)
        return Forward(*entry, value, request);
    // A procedure with a failure of its own is started despite the refusal and is told to fail by
    // React.
    if (entry->outcome == Outcome::Refusal && !(entry->procedure && entry->procedure->ownFailure))
        return Answer(request, Refused, &entry->value);
    Change(*entry, value, &client);
    // The answer goes before the reaction. A one-shot property set to "true" is answered with
    // "true"; then React puts it back, and every subscriber, the writer too, hears "false".
    Answer(request, Successful, &entry->value);
    React(*entry);
}

void Simulator::Forward(const PropertyEntry &entry, std::string_view value, Request request) {
    // The number is the simulator's own, as the ids of different clients may be equal. OwnChange
    // finds the request by it.
    openSets[++lastSet] = {entry.owner, request};
    json = R"({"do":"set","id":)";
    json.append(std::to_string(lastSet)).append(",").append(entry.identity) += R"("value":)";
    AppendQuoted(json, value);
    json += '}';
    entry.owner->Send(json);
}

void Simulator::Ask(const PropertyEntry &entry, const std::string &value) {
    // Nobody waits for this one: Answer ignores a request without a client. The open set still
    // exists until the owner replies or ends.
    if (entry.owner)
        Forward(entry, value, {nullptr, -1});
}

void Simulator::Publish(Connection &client, const ProtocolMessage &message) {
    const PropertyKey key{message.component, message.group, message.name};
    PropertyEntry *entry = store.Find(key);
    if (entry && !entry->foreign)
        return Log(client.name + " cannot publish the printer's own " + PathOf(key));
    entry = &store.Add(key, message.groupText, message.nameText);
    entry->foreign = true;
    entry->owner = &client;
    entry->event = message.event;
    // Compared before Change overwrites the old value. An event with the same value is still told
    // to the subscribers, but starts no reaction.
    const bool news = entry->value != message.value;
    Change(*entry, std::string(message.value), nullptr);
    if (news)
        React(*entry);
}

void Simulator::Withdraw(Connection &client, const ProtocolMessage &message) {
    PropertyEntry *entry = store.Find({message.component, message.group, message.name});
    if (entry && entry->owner == &client)
        store.Withdraw(*entry);
}

void Simulator::OwnChange(Connection &client, const ProtocolMessage &message) {
    Request request{};
    const auto open = openSets.find(message.id);
    // Only the client that the set was passed to can close it. Otherwise the request stays without
    // a client, and the answers below go nowhere.
    if (open != openSets.end() && open->second.owner == &client) {
        request = open->second.request;
        openSets.erase(open);
    }
    PropertyEntry *entry = store.Find({message.component, message.group, message.name});
    if (!entry || entry->owner != &client)
        return Answer(request, Unknown);

    const std::string value(message.value);
    // The answer to a set is no news: the owner tells its changes besides.
    const bool news = value != entry->value || (entry->event && message.id < 0);
    if (news)
        Change(*entry, value, request.client);
    // The answer carries what the owner made of the set: if a client asks for 12 and the owner
    // reports 10, the client gets "Successful" with 10.
    Answer(request, Successful, &entry->value);
    if (news)
        React(*entry);
}

// An equal value does nothing unless the entry is an event, and a text that is too long is dropped
// without a word. The writer is left out of the news because it gets an answer; null leaves out
// nobody.
void Simulator::Change(PropertyEntry &entry, const std::string &value, const Connection *writer) {
    if ((value == entry.value && !entry.event) || value.size() > ValueRule::LongestText)
        return;
    entry.value = value;
    // A running timer is not started again, so a steady flow of changes cannot put off the saving.
    if (entry.kept && !saving.isActive())
        saving.start();
    // Comes before the message is built, since a callback that changes another entry uses the same
    // json buffer.
    if (entry.changed)
        entry.changed();
    const auto isOther = [&](const Connection *subscriber) { return subscriber != writer; };
    if (!entry.offered || std::ranges::none_of(entry.subscribers, isOther))
        return;
    json = R"({"do":"changed",)";
    json.append(entry.identity) += R"("value":)";
    AppendQuoted(json, value);
    json += '}';
    for (Connection *subscriber : entry.subscribers)
        if (isOther(subscriber))
            subscriber->Send(json);
}

// A silent entry takes the value but nothing follows. A one-shot entry reacts to "true" only and
// is put back first, so that the next "true" is a change again.
void Simulator::React(PropertyEntry &entry) {
    if (entry.outcome == Outcome::Silence)
        return;
    if (entry.oneShot) {
        if (entry.value != "true")
            return;
        Change(entry, "false");
    }
    if (!entry.procedure)
        return;
    // Replacing the object deletes the timers of the former run with it, so steps that are still
    // due from an earlier start do not mix with the new ones.
    entry.procedure->timers = std::make_shared<QObject>();
    // After reads both members while the reactions run. They are restored on return, so the delay
    // counts for timers started directly here and not again for those that their work starts
    // later.
    const QScopedValueRollback started(owner, QPointer(entry.procedure->timers.get()));
    // The application has given up by then.
    const QScopedValueRollback late(delay, entry.outcome == Outcome::Late ? 130s : 0s);
    for (const auto &reaction : entry.procedure->reactions)
        reaction(entry.outcome != Outcome::Refusal);
}

void Simulator::After(std::chrono::milliseconds time, std::function<void()> work,
                      QObject *newOwner) {
    // The given owner comes first, then the command being obeyed, then the general timers. The
    // timer is a child of the owner and ends with it.
    const QPointer<QObject> workOwner = newOwner ? newOwner : owner ? owner.data() : &timers;
    auto *timer = new QTimer(workOwner);
    timer->setSingleShot(true);
    timer->setTimerType(Qt::PreciseTimer);
    QObject::connect(timer, &QTimer::timeout, timer,
                     [this, timer, workOwner, work = std::move(work)] {
                         timer->deleteLater();
                         // Timers that the work starts belong to the same command and end with it
                         // too.
                         const QScopedValueRollback resumed(owner, workOwner);
                         work();
                     });
    // At a pace of 0.1, 1000 ms in a late procedure become (1000 + 130000) * 0.1 = 13100 ms.
    timer->start(std::chrono::round<std::chrono::milliseconds>((time + delay) * pace));
}

// The status is put in without escaping, so it has to be plain text like the constants above.
void Simulator::Answer(Request request, std::string_view status, const std::string *value) {
    if (!request.client || request.id < 0)
        return;
    json = R"({"do":"answer","id":)";
    json.append(std::to_string(request.id)).append(R"(,"status":")").append(status) += '"';
    if (value) {
        json += R"(,"value":)";
        AppendQuoted(json, *value);
    }
    json += '}';
    request.client->Send(json);
}

void Simulator::Answer(Request request, std::span<const PropertyEntry *const> properties,
                       bool sameGroup) {
    if (request.id < 0)
        return;
    json = R"({"do":"answer","id":)";
    json.append(std::to_string(request.id)) += R"(,"status":"Successful","properties":[)";
    for (const PropertyEntry *entry : properties) {
        // When all share a group, the others start at their own part, and the reader takes the
        // group from the first.
        const bool first = entry == properties.front();
        json.append(first ? "{" : ",{")
            .append(entry->description, first || !sameGroup ? 0 : entry->ownPart) += R"("value":)";
        AppendQuoted(json, entry->value);
        json += '}';
    }
    json += "]}";
    // An answer that the protocol cannot carry is replaced as a whole, not cut.
    if (json.size() > ProtocolInput::LongestMessage)
        return Answer(request, Refused);
    request.client->Send(json);
}

/// The outcome of each command is a property itself, made when somebody first asks for it.
PropertyEntry *Simulator::MakeOutcome(const PropertyKey &key) {
    // The name is itself the path of an existing property: setting Simulator/Outcome/A/B/C to
    // "refusal" makes later sets of A/B/C fail.
    if (key.component != SimulatorComponent || key.group != OutcomeGroup ||
        !store.Find(KeyOf(key.name)))
        return nullptr;
    PropertyEntry &outcome = store.Add(key, key.group, key.name);
    outcome.rule = ValueRule("outcome", {});
    outcome.value = "success";
    outcome.procedure = std::make_unique<Procedure>();
    outcome.procedure->reactions.emplace_back([this, &outcome](bool) {
        // Looked up at each run, since the command may have been withdrawn in the meantime.
        PropertyEntry *command = store.Find(KeyOf(outcome.name));
        if (!command)
            return;
        command->outcome = outcome.value == "late"      ? Outcome::Late
                           : outcome.value == "refusal" ? Outcome::Refusal
                           : outcome.value == "silence" ? Outcome::Silence
                                                        : Outcome::Success;
        // A silent component still answers that it is not ready.
        if (command->name == PropertyNames::ComponentInitialized) {
            Change(*command, command->outcome == Outcome::Silence ? "false" : "true");
            command->outcome = Outcome::Success;
        }
    });
    return &outcome;
}
