#pragma once

#include "property/Mirror.h"
#include "settings/PowerSaveMode.h"

/// The power-save times for QML, in minutes.
class KQPowerSaveMode : public QObject {
    Q_OBJECT
    KQ_MIRROR(uint, sleepTimeAcPower, sleepTimeOnAcPower, 0)
    KQ_MIRROR(uint, sleepTimeBattery, sleepTimeOnBatteryPower, 0)
    KQ_MIRROR(uint, autoShutdownBattery, idlePowerOffTimeout, 0)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQPowerSaveMode> &facade,
                             const std::shared_ptr<PowerSaveMode> &model);

private:
    ModelRef<PowerSaveMode> model;
};
