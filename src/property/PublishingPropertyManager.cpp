#include "property/PublishingPropertyManager.h"

void PublishingPropertyManager::TakeVOXLInterface(const std::shared_ptr<VOXLInterface> &interface) {
    Published plain, events;
    {
        const std::lock_guard lock(publishingMutex);
        protocolInterface = interface;
        plain = plainProperties;
        events = eventProperties;
    }
    for (const auto &property : plain)
        interface->PublishProperty(property);
    for (const auto &property : events)
        interface->PublishEventProperty(property);
}

std::shared_ptr<VOXLInterface>
PublishingPropertyManager::Remember(Published &list, std::shared_ptr<Property> property) {
    // Each connection makes some properties anew.
    const auto former = GetProperty(property->GetName(), property->GetGroup());
    const std::lock_guard lock(publishingMutex);
    if (former) {
        std::erase(plainProperties, former);
        std::erase(eventProperties, former);
    }
    list.push_back(std::move(property));
    return protocolInterface.lock();
}

bool PublishingPropertyManager::RegisterProperty(std::shared_ptr<Property> property) {
    if (!property)
        return false;
    if (const auto interface = Remember(plainProperties, property))
        interface->PublishProperty(property);
    return PropertyTable::RegisterProperty(std::move(property));
}

bool PublishingPropertyManager::RegisterEventProperty(std::shared_ptr<Property> property) {
    if (!property)
        return false;
    if (const auto interface = Remember(eventProperties, property))
        interface->PublishEventProperty(property);
    return PropertyTable::RegisterProperty(std::move(property));
}

void PublishingPropertyManager::StopPublishing(std::shared_ptr<Property> property) {
    std::shared_ptr<VOXLInterface> interface;
    {
        const std::lock_guard lock(publishingMutex);
        std::erase(plainProperties, property);
        std::erase(eventProperties, property);
        interface = protocolInterface.lock();
    }
    if (interface)
        interface->WithdrawProperty(std::move(property));
}

bool PublishingPropertyManager::UnregisterProperty(std::shared_ptr<Property> property,
                                                   std::shared_ptr<SimpleEvent> event) {
    StopPublishing(property);
    return DefaultPropertyManager::UnregisterProperty(std::move(property), std::move(event));
}
