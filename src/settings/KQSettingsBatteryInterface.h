/*
 * Puts a switch beside the stored low-battery setting. The setting's value reaches it through
 * takeNotification, which stores it and emits the signal.
 */
#pragma once

#include "property/Mirror.h"
#include "settings/SettingsBatteryInterface.h"

#include <atomic>

/// The low-battery notice for QML: the stored setting, and the switch that shows it.
class KQSettingsBatteryInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQSettingsBatteryInterface, SettingsBatteryInterface)
    KQ_MIRROR(bool, isLowBatteryNotificationEnabled, isLowBatteryNotificationEnabled)
    KQ_FOLLOW(isLowBatteryNotificationEnabled, takeNotification)
    Q_PROPERTY(bool lowBatteryPowerToggleActive MEMBER lowBatteryPowerToggleActive NOTIFY
                   lowBatteryPowerToggleActiveChanged)

public:
    using QObject::QObject;

signals:
    void lowBatteryPowerToggleActiveChanged(bool newValue);

private:
    void takeNotification(bool enabled);

    // Atomic, so that a read and a write on different threads do not race.
    std::atomic<bool> lowBatteryPowerToggleActive = true;
};
