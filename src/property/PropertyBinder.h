#pragma once

#include "property/DisplayTexts.h"
#include "property/ExternalAppProperty.h"

#include <type_traits>

template <typename P>
using ValueOf = std::remove_cvref_t<decltype(std::declval<const P &>().GetValue())>;

/// A member of a model: a property of the printer, bound for the application.
template <typename P> using Bound = std::shared_ptr<ExternalAppProperty<P, ValueOf<P>>>;

/// Binds the properties of one group in one line each.
class PropertyBinder {
public:
    PropertyBinder(std::shared_ptr<PropertyManager> manager,
                   std::shared_ptr<VOXLServerAgent> client, std::string component,
                   std::string group)
        : manager(std::move(manager)), client(std::move(client)), component(std::move(component)),
          group(std::move(group)) {}

    /// On a printer without the feature the value is kept locally and the printer is not asked.
    template <typename P, typename V>
    void Bind(std::shared_ptr<ExternalAppProperty<P, V>> &member, const std::string &name,
              std::type_identity_t<V> value, bool exists = true,
              typename ExternalAppProperty<P, V>::EmulatingRegistration registration =
                  ExternalAppProperty<P, V>::Plain) const {
        member = std::make_shared<ExternalAppProperty<P, V>>(
            std::move(value), client, manager, component, name,
            std::string(DisplayTextOfName(name)), group, std::string(DisplayTextOfGroup(group)),
            exists, AppSettings::GetInstance()->ExternalPropertySubscriptionTimeoutMS(),
            registration);
    }

private:
    const std::shared_ptr<PropertyManager> manager;
    const std::shared_ptr<VOXLServerAgent> client;
    const std::string component;
    const std::string group;
};
