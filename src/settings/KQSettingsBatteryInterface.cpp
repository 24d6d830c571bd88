/*
 * Sets the switch to the setting's value and tells QML about it.
 */
#include "settings/KQSettingsBatteryInterface.h"

void KQSettingsBatteryInterface::takeNotification(bool enabled) {
    lowBatteryPowerToggleActive = enabled;
    emit lowBatteryPowerToggleActiveChanged(enabled);
}

#include "moc_KQSettingsBatteryInterface.cpp"
