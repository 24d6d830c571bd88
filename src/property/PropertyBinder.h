#pragma once

#include "engine/StringOperation.h"
#include "property/DisplayTexts.h"
#include "property/ExternalAppProperty.h"

#include <concepts>

template <typename P>
using ValueOf = std::remove_cvref_t<decltype(std::declval<const P &>().GetValue())>;

/// A member of a model: a property of the printer, bound for the application. A property of the
/// application itself is a plain std::shared_ptr<P>.
template <typename P> using Bound = std::shared_ptr<ExternalAppProperty<P, ValueOf<P>>>;

/// The properties of one group of the printer: binds or sends one in one line.
class PropertyBinder {
public:
    PropertyBinder(std::shared_ptr<PropertyManager> manager,
                   std::shared_ptr<VOXLServerAgent> client, std::string component,
                   std::string group)
        : manager(std::move(manager)), client(std::move(client)), component(std::move(component)),
          group(std::move(group)) {}

    /// Another group of the same component.
    PropertyBinder In(std::string otherGroup) const {
        return {manager, client, component, std::move(otherGroup)};
    }

    /// On a printer without the feature the value is kept locally and the printer is not asked.
    template <typename P, typename V>
    void Bind(std::shared_ptr<ExternalAppProperty<P, V>> &member, const std::string &name,
              std::type_identity_t<V> value, bool exists = true,
              Registration registration = Registration::Plain) const {
        member = std::make_shared<ExternalAppProperty<P, V>>(
            std::move(value), client, manager, component, name,
            std::string(DisplayTextOfName(name)), group, std::string(DisplayTextOfGroup(group)),
            exists, AppSettings::GetInstance()->ExternalPropertySubscriptionTimeoutMS(),
            registration);
    }

    /// For what no member holds. Without a connection nothing is sent.
    void Send(const std::string &name, const std::string &value) const {
        if (client)
            client->SetRemotePropertyValue(component, group, name, value);
    }
    void Send(const std::string &name, std::integral auto value) const {
        if constexpr (std::is_same_v<decltype(value), bool>)
            Send(name, TalvoBoolToString(value));
        else
            Send(name, std::to_string(value));
    }

private:
    const std::shared_ptr<PropertyManager> manager;
    const std::shared_ptr<VOXLServerAgent> client;
    const std::string component;
    const std::string group;
};

/// The application's own properties of one group: makes and registers one in one line.
class OwnProperties {
public:
    OwnProperties(std::shared_ptr<PropertyManager> manager, std::string group)
        : manager(std::move(manager)), group(std::move(group)) {}

    /// An archived property holds its stored value afterwards.
    template <typename P>
    void Add(std::shared_ptr<P> &member, const std::string &name, ValueOf<P> value,
             Registration registration = Registration::Plain) const {
        member = std::make_shared<P>(std::move(value), name, std::string(DisplayTextOfName(name)),
                                     group, std::string(DisplayTextOfGroup(group)));
        if (manager)
            RegisterProperty(*manager, member, registration);
    }

    /// The same for what several models hold: only the first makes the property.
    template <typename P>
    void Share(std::shared_ptr<P> &member, const std::string &name, ValueOf<P> value,
               Registration registration = Registration::Plain) const {
        member = manager ? manager->GetProperty<P>(name, group) : nullptr;
        if (!member)
            Add(member, name, std::move(value), registration);
    }

private:
    const std::shared_ptr<PropertyManager> manager;
    const std::string group;
};
