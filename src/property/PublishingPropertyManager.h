#pragma once

#include "engine/PropertyManager.h"
#include "engine/VOXLServerAgent.h"

/// The application's own properties, published to the printer service whenever it is connected.
class PublishingPropertyManager : public DefaultPropertyManager {
public:
    using DefaultPropertyManager::DefaultPropertyManager;

    /// Publishes everything registered so far: first the plain properties, then the events.
    void TakeVOXLInterface(const std::shared_ptr<VOXLInterface> &interface);

    bool RegisterProperty(std::shared_ptr<Property> property) override;
    bool RegisterEventProperty(std::shared_ptr<Property> property) override;
    bool UnregisterProperty(std::shared_ptr<Property> property,
                            std::shared_ptr<SimpleEvent> event) override;
    void StopPublishing(std::shared_ptr<Property> property) override;

private:
    using Published = std::vector<std::shared_ptr<Property>>;

    std::shared_ptr<VOXLInterface> Remember(Published &list, std::shared_ptr<Property> property);

    /// Held neither while a property is published nor while callbacks run.
    std::mutex publishingMutex;
    std::weak_ptr<VOXLInterface> protocolInterface;
    Published plainProperties;
    Published eventProperties;
};
