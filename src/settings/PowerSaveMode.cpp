/*
 * Makes a power-save model and binds its three times to the general group of the firmware driver.
 * The binder is given 0, 5 and 120 with them, in minutes.
 */
#include "settings/PowerSaveMode.h"

#include "Names.h"

std::shared_ptr<PowerSaveMode>
PowerSaveMode::Create(const std::shared_ptr<PropertyManager> &manager,
                      const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = std::make_shared<PowerSaveMode>();
    const PropertyBinder general(manager, client, ComponentIdentifiers::FirmwareDriver,
                                 PropertyGroups::General);
    general.Bind(model->sleepTimeOnAcPower, PropertyNames::SleepTimeOnAcPower, 0);
    general.Bind(model->sleepTimeOnBatteryPower, PropertyNames::SleepTimeOnBatteryPower, 5);
    general.Bind(model->idlePowerOffTimeout, PropertyNames::IdlePowerOffTimeout, 120);
    return model;
}
