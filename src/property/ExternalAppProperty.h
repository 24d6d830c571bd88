#pragma once

#include "engine/BoolProperty.h"
#include "property/AppSettings.h"
#include "property/NumberProperty.h"
#include "property/Registration.h"
#include "property/StringProperty.h"
#include "property/TriggerProperty.h"

#include <optional>

class VOXLServerAgent;

/// The name under which the application keeps its stand-in of another component's property.
std::string GenerateEmulatingProperty(const std::string &component, const std::string &name);

/// Held while a stand-in is looked up and made, so that no name gets two.
std::mutex &EmulatingPropertyMutex();

/// One property of the printer service, bound for the application. Where the service lacks it, a
/// property of the application stands in.
template <typename P, typename V> class ExternalAppProperty {
public:
    using EmulatingRegistration = Registration;

    /// The value is that of a stand-in made here. Without a manager nobody else sees it.
    ExternalAppProperty(
        V value, std::shared_ptr<VOXLServerAgent> agent,
        const std::shared_ptr<PropertyManager> &manager, const std::string &component,
        const std::string &name, const std::string &nameString, const std::string &group,
        const std::string &groupString, bool subscribe = true,
        unsigned timeoutMs = AppSettings::GetInstance()->ExternalPropertySubscriptionTimeoutMS(),
        EmulatingRegistration registration = EmulatingRegistration::Plain);

    /// Binds what is there, without asking the printer service. It may hold nothing.
    ExternalAppProperty(std::shared_ptr<VOXLServerAgent> agent,
                        const std::shared_ptr<PropertyManager> &manager,
                        const std::string &component, const std::string &name,
                        const std::string &group);

    /// What the binding works on now; may be empty.
    std::shared_ptr<P> WorkingProperty() const;

    V GetValue() const;
    /// Runs the callbacks of a new value, then sends the value held to the printer service, also an
    /// equal one: commands act on each set.
    void SetValue(V value);
    void AddCallback(Property::Callback callback);

    std::string GetName() const;
    std::string GetGroup() const;
    std::string GetNameString() const;

private:
    bool BindRemote(const std::string &component, const std::string &name, const std::string &group,
                    std::optional<unsigned> timeoutMs);
    void CreateEmulatingProperty(V value, PropertyManager &manager, const std::string &localName,
                                 const std::string &nameString, const std::string &group,
                                 const std::string &groupString,
                                 EmulatingRegistration registration);

    bool isRemote = false;
    std::weak_ptr<P> remoteProperty;
    std::shared_ptr<P> localProperty;
    std::string componentId; ///< whose property a set goes to
    std::shared_ptr<VOXLServerAgent> agent;
};

extern template class ExternalAppProperty<BoolProperty, bool>;
extern template class ExternalAppProperty<Int32Property, int>;
extern template class ExternalAppProperty<UInt32Property, unsigned>;
extern template class ExternalAppProperty<UInt64Property, unsigned long long>;
extern template class ExternalAppProperty<DoubleProperty, double>;
extern template class ExternalAppProperty<StringProperty, std::string>;
extern template class ExternalAppProperty<TriggerProperty, bool>;
