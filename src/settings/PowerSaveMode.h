#pragma once

#include "property/PropertyBinder.h"

/// How long the printer waits before it sleeps or switches itself off, in minutes; 0 is for ever.
class PowerSaveMode {
public:
    static std::shared_ptr<PowerSaveMode> Create(const std::shared_ptr<PropertyManager> &manager,
                                                 const std::shared_ptr<VOXLServerAgent> &client);

    Bound<UInt32Property> sleepTimeOnAcPower;
    Bound<UInt32Property> sleepTimeOnBatteryPower;
    Bound<UInt32Property> idlePowerOffTimeout;
};
