#pragma once

#include "property/Mirror.h"
#include "settings/SettingsBatteryInterface.h"

#include <atomic>

/// The low-battery notice for QML: the stored setting, and the switch that shows it.
class KQSettingsBatteryInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(bool, isLowBatteryNotificationEnabled, isLowBatteryNotificationEnabled, false)
    Q_PROPERTY(bool lowBatteryPowerToggleActive MEMBER lowBatteryPowerToggleActive NOTIFY
                   lowBatteryPowerToggleActiveChanged)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQSettingsBatteryInterface> &facade,
                             const std::shared_ptr<SettingsBatteryInterface> &model);

signals:
    void lowBatteryPowerToggleActiveChanged(bool newValue);

private:
    ModelRef<SettingsBatteryInterface> model;
    std::atomic<bool> lowBatteryPowerToggleActive = true;
};
