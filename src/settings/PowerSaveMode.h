#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// How long the printer waits before it sleeps or switches itself off, in minutes; 0 is for ever.
class PowerSaveMode : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<UInt32Property> sleepTimeOnAcPower = Bind(FirmwareDriver::General::SleepTimeOnAcPower);
    Bound<UInt32Property> sleepTimeOnBatteryPower =
        Bind(FirmwareDriver::General::SleepTimeOnBatteryPower);
    Bound<UInt32Property> idlePowerOffTimeout = Bind(FirmwareDriver::General::IdlePowerOffTimeout);
};
