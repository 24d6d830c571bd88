#include "property/ExternalAppProperty.h"

#include "engine/StringOperation.h"
#include "engine/VOXLServerAgent.h"

static constexpr char GUIDSeparator[] = "-";

// The component is put in front so that equal names of two components stay apart: "Speed" of
// "Feeder" becomes "Feeder-Speed", while the application's own "Speed" stays as it is.
std::string GenerateEmulatingProperty(const std::string &component, const std::string &name) {
    const bool own = component == AppSettings::GetInstance()->GetComponentIdentifier();
    return own ? name : component + GUIDSeparator + name;
}

// One mutex for all instantiations of the template; a static member of the class would give each
// property type its own. It is made at first use.
std::mutex &EmulatingPropertyMutex() {
    static std::mutex mutex;
    return mutex;
}

template <typename P, typename V>
ExternalAppProperty<P, V>::ExternalAppProperty(
    V value, std::shared_ptr<VOXLServerAgent> agent,
    const std::shared_ptr<PropertyManager> &manager, const std::string &component,
    const std::string &name, const std::string &nameString, const std::string &group,
    const std::string &groupString, bool subscribe, unsigned timeoutMs,
    EmulatingRegistration registration)
    : agent(std::move(agent)) {
    const std::string own = AppSettings::GetInstance()->GetComponentIdentifier();
    const std::string localName = GenerateEmulatingProperty(component, name);
    // Nothing is looked up or subscribed in this case, whatever the other arguments say.
    if (!manager) {
        localProperty =
            std::make_shared<P>(std::move(value), localName, nameString, group, groupString);
        return;
    }
    // The application's own property is kept in remoteProperty but isRemote stays false, so a set
    // goes straight to it and nothing is sent.
    if (subscribe && component == own) {
        remoteProperty = manager->template GetProperty<P>(name, group);
        if (!remoteProperty.expired())
            return;
    } else if (subscribe && BindRemote(component, name, group, timeoutMs)) {
        return;
    }

    localProperty = manager->template GetProperty<P>(localName, group);
    if (localProperty)
        return;
    // Another process of the application may publish the stand-in.
    if (subscribe && component != own && BindRemote(own, localName, group, timeoutMs))
        return;

    // Taken only now, so that the subscriptions above do not hold up other bindings.
    const std::lock_guard lock(EmulatingPropertyMutex());
    localProperty = manager->template GetProperty<P>(localName, group);
    if (!localProperty)
        CreateEmulatingProperty(std::move(value), *manager, localName, nameString, group,
                                groupString, registration);
}

// The manager must not be null here. The empty time-outs keep BindRemote from subscribing, and
// when each lookup fails the object stays empty: getters then return defaults and sets do nothing.
template <typename P, typename V>
ExternalAppProperty<P, V>::ExternalAppProperty(std::shared_ptr<VOXLServerAgent> agent,
                                               const std::shared_ptr<PropertyManager> &manager,
                                               const std::string &component,
                                               const std::string &name, const std::string &group)
    : agent(std::move(agent)) {
    const std::string own = AppSettings::GetInstance()->GetComponentIdentifier();
    const std::string localName = GenerateEmulatingProperty(component, name);
    if (component == own) {
        remoteProperty = manager->template GetProperty<P>(name, group);
        if (!remoteProperty.expired())
            return;
    } else if (BindRemote(component, name, group, {})) {
        return;
    }

    localProperty = manager->template GetProperty<P>(localName, group);
    if (!localProperty)
        BindRemote(own, localName, group, {});
}

/// Without a time-out only what the client already holds counts.
template <typename P, typename V>
bool ExternalAppProperty<P, V>::BindRemote(const std::string &component, const std::string &name,
                                           const std::string &group,
                                           std::optional<unsigned> timeoutMs) {
    if (!agent)
        return false;
    remoteProperty = agent->GetExternalProperty<P>(component, name, group);
    // Tests whether a time-out was given, not its value: 0 still subscribes.
    if (remoteProperty.expired() && timeoutMs)
        remoteProperty = agent->SubscribeToProperty<P>(component, group, name, *timeoutMs);
    if (remoteProperty.expired())
        return false;
    isRemote = true;
    componentId = component;
    return true;
}

template <typename P, typename V>
void ExternalAppProperty<P, V>::CreateEmulatingProperty(
    V value, PropertyManager &manager, const std::string &localName, const std::string &nameString,
    const std::string &group, const std::string &groupString, EmulatingRegistration registration) {
    localProperty =
        std::make_shared<P>(std::move(value), localName, nameString, group, groupString);
    RegisterProperty(manager, localProperty, registration);
}

// The shared_ptr returned keeps a remote property alive for the caller's whole operation. Once the
// remote one is gone the local one is used, which is null after a binding through the agent.
template <typename P, typename V>
std::shared_ptr<P> ExternalAppProperty<P, V>::WorkingProperty() const {
    if (auto remote = remoteProperty.lock())
        return remote;
    return localProperty;
}

template <typename P, typename V> V ExternalAppProperty<P, V>::GetValue() const {
    const auto property = WorkingProperty();
    return property ? property->GetValue() : V();
}

static std::string ToText(bool value) { return TalvoBoolToString(value); }
static std::string ToText(const std::string &value) { return value; }
// Takes the numbers; bool and string prefer the plain overloads above. A double gets six decimals,
// so 1.5 is sent as "1.500000".
template <typename V> static std::string ToText(V value) {
    return NumberProperty<V>::ToText(value);
}

template <typename P, typename V> void ExternalAppProperty<P, V>::SetValue(V value) {
    const auto property = WorkingProperty();
    if (!property)
        return;
    if (!isRemote) {
        property->SetValue(std::move(value));
        return;
    }
    // The text of an accepted value is made first: the printer may take a command back at any time,
    // and "false" would go out in place of the next one.
    std::string text = ToText(value);
    // A refused value is not sent; the one still held goes out instead. If an integer property
    // holds 200 and refuses 500, the text is "200".
    if (!property->SetValue(std::move(value)))
        text = property->ToString();
    agent->SetRemotePropertyValue(componentId, property->GetGroup(), property->GetName(),
                                  std::move(text));
}

// The callback stays with the property bound at this moment, and is dropped when there is none.
template <typename P, typename V>
void ExternalAppProperty<P, V>::AddCallback(Property::Callback callback) {
    if (const auto property = WorkingProperty())
        property->AddCallback(std::move(callback));
}

template <typename P, typename V> std::string ExternalAppProperty<P, V>::GetName() const {
    const auto property = WorkingProperty();
    return property ? property->GetName() : std::string();
}

template <typename P, typename V> std::string ExternalAppProperty<P, V>::GetGroup() const {
    const auto property = WorkingProperty();
    return property ? property->GetGroup() : std::string();
}

template <typename P, typename V> std::string ExternalAppProperty<P, V>::GetNameString() const {
    const auto property = WorkingProperty();
    return property ? property->GetNameString() : std::string();
}

// The member definitions are visible only here, so a new pair of types needs a line here and an
// extern one in the header.
template class ExternalAppProperty<BoolProperty, bool>;
template class ExternalAppProperty<Int32Property, int>;
template class ExternalAppProperty<UInt32Property, unsigned>;
template class ExternalAppProperty<UInt64Property, unsigned long long>;
template class ExternalAppProperty<DoubleProperty, double>;
template class ExternalAppProperty<StringProperty, std::string>;
template class ExternalAppProperty<TriggerProperty, bool>;
