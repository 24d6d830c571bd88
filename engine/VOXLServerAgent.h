#pragma once

#include "engine/PropertyManager.h"
#include "engine/PropertyMessages.h"

#include <optional>

class JsonVoxlMessage;
class Stream;

/// What publishes the application's own properties to the printer service.
class VOXLInterface {
public:
    virtual ~VOXLInterface() = default;
    virtual void PublishProperty(std::shared_ptr<Property> property) = 0;
    virtual void PublishEventProperty(std::shared_ptr<Property> property) = 0;
    virtual void WithdrawProperty(std::shared_ptr<Property> property) = 0;
};

/// The client of the printer service. Callbacks of its properties run on its own dispatch thread,
/// one at a time, in the order of the service's messages.
class VOXLServerAgent : public VOXLInterface {
public:
    using Answers = std::pair<std::shared_ptr<SimpleEvent>, std::deque<PropertyGetResponse>>;

    /// The identity's value is the component's name, its name the component's identifier. The other
    /// arguments serve the printer's own library; the manager publishes through VOXLInterface.
    VOXLServerAgent(const std::shared_ptr<PropertyManager> &manager,
                    const std::shared_ptr<ThreadFactory> &threadFactory, int priority,
                    const std::shared_ptr<Property> &identity, std::optional<unsigned> unused);
    ~VOXLServerAgent() override;

    void SetStream(std::shared_ptr<Stream> stream);
    /// Sends the greeting, then everything published or set until now.
    void Start();
    /// Blocks while the connection lasts; false once the stream has failed. The client reads and
    /// dispatches on threads of its own.
    bool ReadAndDispatch(const std::shared_ptr<Stream> &stream);
    /// Whether the printer service can be asked now.
    bool HasTransport() const;

    void PublishProperty(std::shared_ptr<Property> property) override;
    void PublishEventProperty(std::shared_ptr<Property> property) override;
    void WithdrawProperty(std::shared_ptr<Property> property) override;

    /// Never waits, on no thread. Equal values are sent too.
    virtual void SetRemotePropertyValue(std::string component, std::string group, std::string name,
                                        std::string value);

    /// Empty when the service refuses or does not answer in time. A property already held costs no
    /// exchange.
    template <typename T>
    std::weak_ptr<T> SubscribeToProperty(const std::string &component, const std::string &group,
                                         const std::string &name, unsigned milliseconds);

    /// Mind the order: name before group.
    template <typename T>
    std::weak_ptr<T> GetExternalProperty(const std::string &component, const std::string &name,
                                         const std::string &group);

    /// False leaves the value as it was.
    template <typename T, typename V>
    bool GetPropertyValue(V &value, const std::string &component, const std::string &group,
                          const std::string &name, unsigned milliseconds);

    virtual bool GetPropertyNamesInGroup(std::vector<std::string> &names,
                                         const std::string &component, const std::string &group,
                                         unsigned milliseconds);
    virtual bool GetAllPropertiesInGroup(std::deque<PropertyGetResponse> &properties,
                                         const std::string &component, const std::string &group,
                                         unsigned milliseconds);
    bool GetAllProperties(std::deque<PropertyGetResponse> &properties, unsigned milliseconds);

    std::shared_ptr<Answers> CreateEventGetResponsePair(const PropertyGetRequest &request);
    /// True when sent; returns when the answer is in the list or the time is over.
    bool SendRequest(JsonVoxlMessage &message, const std::shared_ptr<SimpleEvent> &event,
                     const std::string &component, const std::string &group,
                     const std::string &name, unsigned milliseconds);

private:
    class Connection;

    static void *Dispatch(void *argument);
    std::shared_ptr<Property> Held(const std::string &component, const std::string &name,
                                   const std::string &group) const;
    /// Keeps the property and brings it up to date. Returns the one that is held, which may be that
    /// of another thread.
    std::shared_ptr<Property> Hold(const std::string &component,
                                   const std::shared_ptr<Property> &property);
    /// One exchange about one property; empty on every failure.
    std::optional<PropertyGetResponse> Ask(bool subscribe, const std::string &component,
                                           const std::string &group, const std::string &name,
                                           unsigned milliseconds);

    template <typename T> static std::shared_ptr<T> MakeProperty(const PropertyGetResponse &answer);

    const std::shared_ptr<Connection> connection;
    std::unique_ptr<Thread> dispatcher;
};

template <typename T>
std::shared_ptr<T> VOXLServerAgent::MakeProperty(const PropertyGetResponse &answer) {
    return std::make_shared<T>(answer.GetValue(), answer.GetName(), answer.GetNameString(),
                               answer.GetGroup(), answer.GetGroupString());
}

template <typename T>
std::weak_ptr<T>
VOXLServerAgent::SubscribeToProperty(const std::string &component, const std::string &group,
                                     const std::string &name, unsigned milliseconds) {
    if (auto held = std::dynamic_pointer_cast<T>(Held(component, name, group)))
        return held;
    const auto answer = Ask(true, component, group, name, milliseconds);
    if (!answer)
        return {};
    return std::dynamic_pointer_cast<T>(Hold(component, MakeProperty<T>(*answer)));
}

template <typename T>
std::weak_ptr<T> VOXLServerAgent::GetExternalProperty(const std::string &component,
                                                      const std::string &name,
                                                      const std::string &group) {
    return std::dynamic_pointer_cast<T>(Held(component, name, group));
}

template <typename T, typename V>
bool VOXLServerAgent::GetPropertyValue(V &value, const std::string &component,
                                       const std::string &group, const std::string &name,
                                       unsigned milliseconds) {
    auto property = std::dynamic_pointer_cast<T>(Held(component, name, group));
    if (!property) {
        const auto answer = Ask(false, component, group, name, milliseconds);
        if (!answer)
            return false;
        property = MakeProperty<T>(*answer);
    }
    value = property->GetValue();
    return true;
}

/// These ask the printer. Those for values that the client holds already stand in
/// network/VOXLGetSetHelper.h.
namespace VOXLGetSetHelper {
/// Returns when the printer service has the property, at once without a connection.
void WaitUntilPropertyAvailable(const std::shared_ptr<VOXLServerAgent> &client,
                                const std::string &component, const std::string &group,
                                const std::string &name, unsigned milliseconds);

/// One read over a stream that the caller opened to the property server.
bool GetProperty(const std::string &component, const std::string &group, const std::string &name,
                 const std::shared_ptr<Stream> &stream, std::string &value);
} // namespace VOXLGetSetHelper
