#pragma once

#include "property/PropertyBinder.h"

class SettingsBatteryInterface {
public:
    SettingsBatteryInterface(const std::shared_ptr<PropertyManager> &manager,
                             const std::shared_ptr<VOXLServerAgent> &client);

    /// Whether the user is warned when the battery runs low.
    std::shared_ptr<BoolProperty> isLowBatteryNotificationEnabled;
};
