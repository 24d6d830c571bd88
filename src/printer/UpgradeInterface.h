#pragma once

#include "property/PropertyBinder.h"

/// The upgrade of the printer's firmware, which the upgrade launcher runs.
class UpgradeInterface {
public:
    /// Without a client the model holds no properties.
    static std::shared_ptr<UpgradeInterface> Create(const std::shared_ptr<PropertyManager> &manager,
                                                    const std::shared_ptr<VOXLServerAgent> &client);

    void SetTriggerFirmwareUpgradeProperty(bool value) const;
    void SetExitFirmwareUpgradeProperty(bool value) const;
    void SetTriggerSystemRebootProperty() const;

    Bound<BoolProperty> batteryTooLowToUpgrade;
    Bound<BoolProperty> upgradeInProgress;
    Bound<UInt32Property> upgradeStatus;
    Bound<UInt32Property> upgradePercentage;
    Bound<UInt32Property> upgradeCurrentStep;
    Bound<UInt32Property> upgradeTotalSteps;
    Bound<StringProperty> upgradePackageVersion;

private:
    explicit UpgradeInterface(const PropertyBinder &launcher) : launcher(launcher) {}

    const PropertyBinder launcher;
};
