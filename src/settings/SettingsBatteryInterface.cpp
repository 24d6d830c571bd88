/*
 * Registers the low-battery notice among the battery properties of the application itself, passing
 * true and Registration::Archived; the agent goes unused.
 */
#include "settings/SettingsBatteryInterface.h"

#include "Names.h"

SettingsBatteryInterface::SettingsBatteryInterface(const std::shared_ptr<PropertyManager> &manager,
                                                   const std::shared_ptr<VOXLServerAgent> &) {
    OwnProperties(manager, PropertyGroups::Battery)
        .Add(isLowBatteryNotificationEnabled, AppPropertyNames::IsLowBatteryNotificationEnabled,
             true, Registration::Archived);
}
