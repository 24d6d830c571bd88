#include "printer/UpgradeInterface.h"

#include "Names.h"

std::shared_ptr<UpgradeInterface>
UpgradeInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                         const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder launcher(manager, client, ComponentIdentifiers::UpgradeLauncher,
                                  PropertyGroups::UpgradeOperations);
    std::shared_ptr<UpgradeInterface> model(new UpgradeInterface(launcher));
    if (!manager || !client)
        return model;
    PropertyBinder(manager, client, ComponentIdentifiers::FirmwareDriver, PropertyGroups::Error)
        .Bind(model->batteryTooLowToUpgrade, PropertyNames::BatteryTooLowToUpgrade, false);
    launcher.Bind(model->upgradeInProgress, PropertyNames::UpgradeInProgress, false);
    launcher.Bind(model->upgradeStatus, PropertyNames::UpgradeStatus, 0);
    launcher.Bind(model->upgradePercentage, PropertyNames::UpgradePercentage, 0);
    launcher.Bind(model->upgradeCurrentStep, PropertyNames::UpgradeCurrentStep, 0);
    launcher.Bind(model->upgradeTotalSteps, PropertyNames::UpgradeTotalSteps, 0);
    launcher.Bind(model->upgradePackageVersion, PropertyNames::UpgradePackageVersion, "");
    return model;
}

void UpgradeInterface::SetTriggerFirmwareUpgradeProperty(bool value) const {
    launcher.Send(PropertyNames::TriggerFirmwareUpgrade, value);
}

void UpgradeInterface::SetExitFirmwareUpgradeProperty(bool value) const {
    launcher.Send(PropertyNames::ExitFirmwareUpgrade, value);
}

void UpgradeInterface::SetTriggerSystemRebootProperty() const {
    launcher.Send(PropertyNames::TriggerSystemReboot, true);
}
