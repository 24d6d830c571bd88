/*
 * Forms the front of the printer service's client. Publishing, setting and holding properties is
 * passed straight on to a Connection, which the agent shares with its dispatch thread. Questions
 * take a common path: CreateEventGetResponsePair prepares an event and a list for answers,
 * SendRequest sends the message and waits, and the caller then reads the list. Ask does this for
 * one property, GetAllPropertiesInGroup for many.
 */
#include "engine/PropertyConnection.h"

// The dispatch thread is created here but begins to run only in Start. The identity is
// dereferenced and must not be null.
VOXLServerAgent::VOXLServerAgent(const std::shared_ptr<PropertyManager> &,
                                 const std::shared_ptr<ThreadFactory> &, int priority,
                                 const std::shared_ptr<Property> &identity, std::optional<unsigned>)
    : connection(std::make_shared<Connection>(*identity)),
      dispatcher(ThreadFactory::GetNewThread(Dispatch, priority, 0)) {}

// Has to come before the members go: the dispatcher is destroyed first and joins its thread, which
// ends only when the connection's Dispatch returns.
VOXLServerAgent::~VOXLServerAgent() { connection->Stop(); }

void *VOXLServerAgent::Dispatch(void *argument) {
    // Takes over the pointer that Start allocated and deletes it at the end. This share keeps the
    // connection alive for the thread even when the agent is gone, as after a callback that
    // destroyed it.
    const std::unique_ptr<std::shared_ptr<Connection>> connection(
        static_cast<std::shared_ptr<Connection> *>(argument));
    (*connection)->Dispatch();
    return nullptr;
}

void VOXLServerAgent::SetStream(std::shared_ptr<Stream> stream) {
    connection->SetStream(std::move(stream));
}

void VOXLServerAgent::Start() {
    connection->Start();
    // A thread's entry takes one plain pointer, so the share travels in a heap object that
    // Dispatch owns from then on. A second Start would wait here until the running dispatch has
    // ended.
    dispatcher->Start(new std::shared_ptr(connection), "PropertyDispatch");
}

bool VOXLServerAgent::ReadAndDispatch(const std::shared_ptr<Stream> &) {
    // The argument goes unused; the connection works with the stream from SetStream.
    connection->WaitForEnd();
    return false;
}

bool VOXLServerAgent::HasTransport() const { return connection->IsConnected(); }

void VOXLServerAgent::PublishProperty(std::shared_ptr<Property> property) {
    // The flag is what tells a plain property from an event, for which it is true.
    connection->Publish(property, false);
}

void VOXLServerAgent::PublishEventProperty(std::shared_ptr<Property> property) {
    connection->Publish(property, true);
}

void VOXLServerAgent::WithdrawProperty(std::shared_ptr<Property> property) {
    connection->Withdraw(property);
}

// The printer's library takes copies. NOLINTBEGIN(performance-unnecessary-value-param)
void VOXLServerAgent::SetRemotePropertyValue(std::string component, std::string group,
                                             std::string name, std::string value) {
    connection->Set(component, group, name, value);
}
// NOLINTEND(performance-unnecessary-value-param)

std::shared_ptr<Property> VOXLServerAgent::Held(const std::string &component,
                                                const std::string &name,
                                                const std::string &group) const {
    // Name stands before group here, unlike in Ask and in requests. Both are strings, so a swap
    // would compile.
    return connection->Held(component, name, group);
}

std::shared_ptr<Property> VOXLServerAgent::Hold(const std::string &component,
                                                const std::shared_ptr<Property> &property) {
    return connection->Hold(component, property);
}

std::shared_ptr<VOXLServerAgent::Answers>
VOXLServerAgent::CreateEventGetResponsePair(const PropertyGetRequest &) {
    return connection->Prepare();
}

bool VOXLServerAgent::SendRequest(JsonVoxlMessage &message,
                                  const std::shared_ptr<SimpleEvent> &event,
                                  const std::string &component, const std::string &,
                                  const std::string &, unsigned milliseconds) {
    // The event must be the first of the pair whose list the caller reads afterwards. Group and
    // name go unused, as the message already carries them.
    return connection->Request(message, event, component, milliseconds);
}

std::optional<PropertyGetResponse>
VOXLServerAgent::Ask(bool subscribe, const std::string &component, const std::string &group,
                     const std::string &name, unsigned milliseconds) {
    // A value that the connection already has for this subscription saves the exchange. A plain
    // get skips this and asks the service.
    if (subscribe)
        if (auto known = connection->TakeAhead(component, group, name))
            return known;

    const PropertyGetRequest request(component, group, name);
    const auto answers = CreateEventGetResponsePair(request);
    JsonVoxlMessage message;
    if (subscribe)
        message.AddPropertySubscriptionRequest(request);
    else
        message.AddPropertyGetRequest(request);
    // Only a subscription to a group that is new to the connection carries this member. RapidJSON
    // needs the document's own allocator for it.
    if (subscribe && connection->IsNewGroup(component, group))
        message.GetDocument().AddMember("ahead", true, message.GetDocument().GetAllocator());
    // SendRequest is also true when the time ran out without an answer, so the list must be tested
    // before front is used.
    if (!SendRequest(message, answers->first, component, group, name, milliseconds) ||
        answers->second.empty() ||
        answers->second.front().GetStatus() != PropertyGetStatus::Successful)
        return {};
    return answers->second.front();
}

bool VOXLServerAgent::GetAllPropertiesInGroup(std::deque<PropertyGetResponse> &properties,
                                              const std::string &component,
                                              const std::string &group, unsigned milliseconds) {
    const PropertyGetRequest request(component, group, PropertyNameForGroupRequest);
    const auto answers = CreateEventGetResponsePair(request);
    JsonVoxlMessage message;
    message.AddPropertyGetRequest(request);
    // The result is not needed, because the list itself shows whether answers came.
    SendRequest(message, answers->first, component, group, request.GetName(), milliseconds);
    // Replaces the caller's list in every case, so after a false result it is empty.
    properties = std::move(answers->second);
    return !properties.empty();
}

bool VOXLServerAgent::GetAllProperties(std::deque<PropertyGetResponse> &properties,
                                       unsigned milliseconds) {
    // Makes one request with stars for component and group. The call is virtual, so a subclass
    // that overrides it changes this method as well.
    return GetAllPropertiesInGroup(properties, "*", "*", milliseconds);
}

bool VOXLServerAgent::GetPropertyNamesInGroup(std::vector<std::string> &names,
                                              const std::string &component,
                                              const std::string &group, unsigned milliseconds) {
    std::deque<PropertyGetResponse> properties;
    GetAllPropertiesInGroup(properties, component, group, milliseconds);
    // Cleared even when nothing was answered, so that no names of an earlier call remain.
    names.clear();
    for (const auto &property : properties)
        names.push_back(property.GetName());
    return !names.empty();
}
