#pragma once

#include "properties/FirmwareDriver.h"
#include "properties/UpgradeLauncher.h"
#include "property/PrinterModel.h"

/// The upgrade of the printer's firmware, which the upgrade launcher runs.
class UpgradeInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    void SetTriggerFirmwareUpgradeProperty(bool value) const {
        Send(UpgradeLauncher::UpgradeOperations::TriggerFirmwareUpgrade, value);
    }
    void SetExitFirmwareUpgradeProperty(bool value) const {
        Send(UpgradeLauncher::UpgradeOperations::ExitFirmwareUpgrade, value);
    }
    void SetTriggerSystemRebootProperty() const {
        Send(UpgradeLauncher::UpgradeOperations::TriggerSystemReboot, true);
    }

    Bound<BoolProperty> batteryTooLowToUpgrade =
        Bind(FirmwareDriver::Error::BatteryTooLowToUpgrade);
    Bound<BoolProperty> upgradeInProgress =
        Bind(UpgradeLauncher::UpgradeOperations::UpgradeInProgress);
    Bound<UInt32Property> upgradeStatus = Bind(UpgradeLauncher::UpgradeOperations::UpgradeStatus);
    Bound<UInt32Property> upgradePercentage =
        Bind(UpgradeLauncher::UpgradeOperations::UpgradePercentage);
    Bound<UInt32Property> upgradeCurrentStep =
        Bind(UpgradeLauncher::UpgradeOperations::UpgradeCurrentStep);
    Bound<UInt32Property> upgradeTotalSteps =
        Bind(UpgradeLauncher::UpgradeOperations::UpgradeTotalSteps);
    Bound<StringProperty> upgradePackageVersion =
        Bind(UpgradeLauncher::UpgradeOperations::UpgradePackageVersion);
};
