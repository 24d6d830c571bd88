#include "engine/PropertyConnection.h"

#include "engine/Secrets.h"

#include <QDebug>

using std::chrono::microseconds;
using std::chrono::milliseconds;
using std::chrono::steady_clock;

VOXLServerAgent::Connection::Connection(const Property &identity)
    : ownComponent(identity.GetName()), sender([this] {
          const std::lock_guard lock(mutex);
          Fail("it takes nothing more");
      }) {
    sender.Send([&](ProtocolOutput &out) {
        out.Begin("hello").Add("component", ownComponent).Add("name", identity.ToString()).End();
    });
}

void VOXLServerAgent::Connection::Start() {
    if (!stream)
        return;
    connected = true;
    sender.Start(stream);
}

void VOXLServerAgent::Connection::Stop() {
    {
        const std::lock_guard lock(mutex);
        stopping = true;
        Fail();
        wakeDispatcher.notify_one();
    }
    if (stream)
        stream->Close(); // ends a read
}

void VOXLServerAgent::Connection::WaitForEnd() {
    Lock lock(mutex);
    ended.wait(lock, [this] { return !connected; });
}

void VOXLServerAgent::Connection::Fail(const std::string &reason) {
    if (connected.exchange(false) && !reason.empty())
        qWarning() << "The connection to the printer service ended:" << reason.c_str();
    for (const auto &[id, request] : requests)
        request.answers->first->Signal();
    requests.clear();
    ended.notify_all();
}

// Sending

void VOXLServerAgent::Connection::Set(const std::string &component, const std::string &group,
                                      const std::string &name, const std::string &value) {
    sender.Send([&](ProtocolOutput &out) {
        std::int64_t id;
        {
            std::shared_ptr<Property> copy;
            const std::lock_guard lock(mutex);
            id = lastSet = ++lastId;
            Remote &remote = RemoteOf(component, group, name);
            remote.ahead.reset();
            sets[id] = &remote;
            copy = remote.copy.lock();
            remote.openSet = id;
            remote.sent = value;
            remote.copyHasSent = copy && copy->ToString() == value;
        }
        out.Begin("set")
            .Add("id", id)
            .Add("component", component)
            .Add("group", group)
            .Add("name", name)
            .Add("value", value)
            .End();
    });
}

void VOXLServerAgent::Connection::Publish(const std::shared_ptr<Property> &property, bool event) {
    if (!property || IsSecret(property->GetName()))
        return;
    {
        std::shared_ptr<Property> former;
        const std::lock_guard lock(mutex);
        Published &entry = published[{property->GetGroup(), property->GetName()}];
        former = std::exchange(entry.property, property);
        if (former != property) {
            if (former)
                former->RemoveTemporaryCallback(entry.callback);
            entry.callback =
                property->AddTemporaryCallback([self = weak_from_this()](const auto &changed) {
                    if (const auto connection = self.lock())
                        connection->SendChange({changed->GetGroup(), changed->GetName()},
                                               changed.get(), 0);
                });
        }
    }
    sender.Send([&](ProtocolOutput &out) {
        out.Begin("publish")
            .Add("component", ownComponent)
            .Add("group", property->GetGroup())
            .Add("groupText", property->GetGroupString())
            .Add("name", property->GetName())
            .Add("nameText", property->GetNameString())
            .Add("value", property->ToString());
        if (event)
            out.AddTrue("event");
        out.End();
    });
}

void VOXLServerAgent::Connection::Withdraw(const std::shared_ptr<Property> &property) {
    if (!property)
        return;
    {
        const std::lock_guard lock(mutex);
        const auto entry = published.find({property->GetGroup(), property->GetName()});
        if (entry == published.end() || entry->second.property != property)
            return;
        property->RemoveTemporaryCallback(entry->second.callback);
        published.erase(entry);
    }
    sender.Send([&](ProtocolOutput &out) {
        out.Begin("withdraw")
            .Add("component", ownComponent)
            .Add("group", property->GetGroup())
            .Add("name", property->GetName())
            .End();
    });
}

/// The value is read under the lock, so that of two changes at once the later one is told last.
void VOXLServerAgent::Connection::SendChange(const GroupAndName &own, const Property *property,
                                             std::int64_t id) {
    sender.Send([&](ProtocolOutput &out) {
        out.Begin("changed");
        if (id > 0)
            out.Add("id", id);
        out.Add("component", ownComponent)
            .Add("group", own.first)
            .Add("name", own.second)
            .Add("value", property ? property->ToString() : "")
            .End();
    });
}

// Requests

std::shared_ptr<VOXLServerAgent::Answers> VOXLServerAgent::Connection::Prepare() {
    auto answers = std::make_shared<Answers>(EventFactory::GetSharedSimpleEvent(true),
                                             std::deque<PropertyGetResponse>());
    const std::lock_guard lock(mutex);
    prepared[answers->first.get()] = answers;
    return answers;
}

bool VOXLServerAgent::Connection::Request(JsonVoxlMessage &request,
                                          const std::shared_ptr<SimpleEvent> &event,
                                          const std::string &component, unsigned timeoutMs) {
    const auto end = steady_clock::now() + milliseconds(timeoutMs);
    const auto *action = request.FindTag("do");
    std::int64_t id;
    {
        const std::lock_guard lock(mutex);
        const auto entry = prepared.extract(event.get());
        auto answers = entry ? entry.mapped().lock() : nullptr;
        if (!answers || !action || !connected)
            return false;
        id = ++lastId;
        requests[id] = {std::move(answers), component,
                        action->GetString() == std::string_view("subscribe")};
    }
    request.UpdateTag("id", id);
    const bool sent =
        sender.Send([&](ProtocolOutput &out) { out.Add(request.ReadJsonDocumentAsBuffer()); });
    Lock lock(mutex);
    while (sent && requests.contains(id)) {
        const auto left = std::chrono::ceil<milliseconds>(end - steady_clock::now());
        if (left.count() <= 0)
            break;
        if (reading) {
            lock.unlock();
            event->Wait(static_cast<unsigned>(left.count()));
            lock.lock();
        } else {
            Read(lock, left);
        }
    }
    requests.erase(id);
    PassReadingOn();
    return sent;
}

std::shared_ptr<Property> VOXLServerAgent::Connection::Held(const std::string &component,
                                                            const std::string &name,
                                                            const std::string &group) {
    const std::lock_guard lock(mutex);
    const auto table = componentTables.find(component);
    return table == componentTables.end() ? nullptr : table->second->GetProperty(name, group);
}

std::shared_ptr<Property>
VOXLServerAgent::Connection::Hold(const std::string &component,
                                  const std::shared_ptr<Property> &property) {
    const std::lock_guard lock(mutex);
    auto &table = componentTables[component];
    if (!table)
        table = std::make_unique<PropertyTable>();
    if (auto held = table->GetProperty(property->GetName(), property->GetGroup()))
        return held;
    Remote &remote = RemoteOf(component, property->GetGroup(), property->GetName());
    if (remote.news)
        property->SetValueFromStringNoEvent(*remote.news);
    remote.news.reset();
    remote.ahead.reset();
    remote.copy = property;
    table->RegisterProperty(property);
    return property;
}

bool VOXLServerAgent::Connection::IsNewGroup(const std::string &component,
                                             const std::string &group) {
    const std::lock_guard lock(mutex);
    return !knownGroups.contains(KeyOf(component, group));
}

std::optional<PropertyGetResponse>
VOXLServerAgent::Connection::TakeAhead(const std::string &component, const std::string &group,
                                       const std::string &name) {
    const std::lock_guard lock(mutex);
    // What a set has changed is told before the answer to the next request.
    if (lastAnswer < lastSet || !connected)
        return {};
    const auto known = remotes.find(KeyOf(component, group, name));
    if (known == remotes.end() || !known->second.ahead)
        return {};
    Ahead texts = std::exchange(known->second.ahead, {}).value_or(Ahead());
    std::string value = std::exchange(known->second.news, {}).value_or("");
    return PropertyGetResponse(
        {component, component, group, std::move(texts.groupText), name, std::move(texts.nameText)},
        std::move(value), PropertyGetStatus::Successful);
}

std::string VOXLServerAgent::Connection::KeyOf(std::string_view component, std::string_view group,
                                               std::string_view name) {
    std::string key;
    key.reserve(component.size() + group.size() + name.size() + 2);
    key.append(component).append(1, '\0').append(group).append(1, '\0').append(name);
    return key;
}

// Receiving

/// Waits for something to read and takes it in.
void VOXLServerAgent::Connection::Read(Lock &lock, microseconds longest) {
    reading = true;
    lock.unlock();
    const auto space = input.Space();
    const int count = stream->Read(reinterpret_cast<unsigned char *>(space.data()),
                                   static_cast<int>(space.size()), longest);
    auto result = ProtocolInput::Partial;
    if (count > 0) {
        input.Add(static_cast<std::size_t>(count));
        while ((result = input.Next(message)) == ProtocolInput::Complete)
            Take();
    }
    if (result == ProtocolInput::Invalid) {
        // First the reason: who sends on a closed stream would give another.
        lock.lock();
        Fail("it " + input.Fault());
        lock.unlock();
        stream->Close();
    }
    lock.lock();
    reading = false;

    static constexpr int NothingYet = -1, Interrupted = -6;
    if (count > 0 || count == NothingYet || count == Interrupted)
        return;
    if (!stream->Connected())
        Fail();
    else
        Fail(input.InMessage() ? "in the middle of a message" : "closed");
}

void VOXLServerAgent::Connection::PassReadingOn() {
    if (reading)
        return;
    if (!requests.empty())
        requests.begin()->second.answers->first->Signal();
    else if (dispatcherWaiting)
        wakeDispatcher.notify_one();
}

void VOXLServerAgent::Connection::Take() {
    if (message.action == "answer")
        return TakeAnswer();

    const std::lock_guard lock(mutex);
    if (message.action == "changed") {
        const auto known = remotes.find(KeyOf(message.component, message.group, message.name));
        if (known != remotes.end())
            Tell(known->second, 0, message.value);
    } else if (message.action == "set") {
        HandOver({nullptr,
                  {std::string(message.group), std::string(message.name)},
                  message.id,
                  std::string(message.value)});
    }
}

void VOXLServerAgent::Connection::TakeAnswer() {
    const std::lock_guard lock(mutex);
    if (const auto request = requests.extract(message.id)) {
        const auto [answers, component, subscribing] = request.mapped();
        lastAnswer = std::max(lastAnswer, message.id);
        if (subscribing && !message.properties.empty())
            TakeSubscription(component);
        for (const PropertyFields &found : message.properties) {
            const auto text = [](std::string_view view) { return std::string(view); };
            answers->second.emplace_back(
                PropertyInfo(text(found.component), text(found.componentText), text(found.group),
                             text(found.groupText), text(found.name), text(found.nameText)),
                text(found.value), text(message.status));
        }
        ++answered;
        answers->first->Signal();
    } else if (const auto set = sets.extract(message.id)) {
        Tell(*set.mapped(), message.id, message.value);
    }
}

/// Leaves of the message's properties the first, the one that was asked for. The others are of the
/// same group.
void VOXLServerAgent::Connection::TakeSubscription(const std::string &component) {
    const PropertyFields &asked = message.properties.front();
    for (const PropertyFields &found : message.properties) {
        Remote &remote = RemoteOf(component, asked.group, found.name);
        remote.subscribed = true;
        if (&found != &asked && remote.copy.expired() && !remote.openSet)
            remote.ahead = {std::string(asked.groupText), std::string(found.nameText)};
        if (remote.ahead || remote.news)
            remote.news = found.value;
    }
    knownGroups.insert(KeyOf(component, asked.group));
    message.properties.resize(1);
}

void VOXLServerAgent::Connection::Tell(Remote &remote, std::int64_t id, std::string_view value) {
    std::optional<std::string> told;
    if (remote.subscribed && value.data())
        told = value;
    if (!remote.copy.expired())
        return HandOver({&remote, {}, id, std::move(told)});
    if (id == remote.openSet)
        remote.openSet = 0;
    if (told)
        remote.news = std::move(told);
}

void VOXLServerAgent::Connection::HandOver(Notice notice) {
    notices.push_back(std::move(notice));
    wakeDispatcher.notify_one();
}

// Dispatching

void VOXLServerAgent::Connection::Dispatch() {
    static constexpr milliseconds NextRequest(1);
    unsigned answeredBefore = 0;
    Lock lock(mutex);
    while (!stopping) {
        if (!notices.empty()) {
            const Notice notice = std::move(notices.front());
            notices.pop_front();
            lock.unlock();
            if (notice.remote)
                Apply(notice);
            else
                SetOwn(notice);
            lock.lock();
        } else if (reading || !connected) {
            dispatcherWaiting = true;
            wakeDispatcher.wait(lock);
            dispatcherWaiting = false;
        } else if (answered != answeredBefore) {
            // Who asked may ask again at once and then reads itself.
            answeredBefore = answered;
            wakeDispatcher.wait_for(lock, NextRequest);
        } else {
            Read(lock, microseconds::max());
            PassReadingOn();
        }
    }
}

void VOXLServerAgent::Connection::SetOwn(const Notice &notice) {
    std::shared_ptr<Property> property;
    {
        const std::lock_guard lock(mutex);
        const auto entry = published.find(notice.own);
        if (entry != published.end())
            property = entry->second.property;
    }
    if (property && notice.value)
        property->SetValueFromString(*notice.value);
    // The service waits for an answer also when the property was withdrawn meanwhile.
    SendChange(notice.own, property.get(), notice.id);
}

void VOXLServerAgent::Connection::Apply(const Notice &notice) {
    const auto copy = CopyFor(notice);
    if (!copy || !notice.value)
        return;
    copy->SetValueFromString(*notice.value);

    // A set sent meanwhile may have found its text in the copy before this value replaced it.
    const std::lock_guard lock(mutex);
    Remote &remote = *notice.remote;
    if (remote.openSet)
        remote.copyHasSent = copy->ToString() == remote.sent;
}

/// Empty when the value is not to be applied.
std::shared_ptr<Property> VOXLServerAgent::Connection::CopyFor(const Notice &notice) {
    const std::lock_guard lock(mutex);
    Remote &remote = *notice.remote;
    if (notice.id != remote.openSet)
        return nullptr;
    remote.openSet = 0;
    if (notice.id && notice.value == remote.sent && remote.copyHasSent)
        return nullptr;
    return remote.copy.lock();
}
