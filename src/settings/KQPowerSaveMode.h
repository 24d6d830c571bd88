#pragma once

#include "property/Mirror.h"
#include "settings/PowerSaveMode.h"

/// The power-save times for QML, in minutes.
class KQPowerSaveMode : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPowerSaveMode, PowerSaveMode)
    KQ_MIRROR(uint, sleepTimeAcPower, sleepTimeOnAcPower)
    KQ_MIRROR(uint, sleepTimeBattery, sleepTimeOnBatteryPower)
    KQ_MIRROR(uint, autoShutdownBattery, idlePowerOffTimeout)

public:
    using QObject::QObject;
};
