#include "printer/KQUpgradeInterface.h"

KQUpgradeInterface::KQUpgradeInterface(QObject *parent) : QObject(parent) {
    setObjectName("KQUpgradeInterface");
}

void KQUpgradeInterface::ConnectModel(const std::shared_ptr<KQUpgradeInterface> &facade,
                                      const std::shared_ptr<UpgradeInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->upgradeStatus, &KQUpgradeInterface::upgradeStatusPropertyChanged);
    Follow(facade, model->upgradePercentage, &KQUpgradeInterface::upgradePercentagePropertyChanged);
    Follow(facade, model->upgradeCurrentStep,
           &KQUpgradeInterface::upgradeCurrentStepPropertyChanged);
    Follow(facade, model->upgradeTotalSteps, &KQUpgradeInterface::upgradeTotalStepsPropertyChanged);
    Follow(facade, model->upgradePackageVersion, &KQUpgradeInterface::upgradePackageVersionChanged);
}

void KQUpgradeInterface::TriggerFirmwareUpgrade(bool value) {
    if (const auto upgrade = model.Get())
        upgrade->SetTriggerFirmwareUpgradeProperty(value);
}

void KQUpgradeInterface::ExitFirmwareUpgrade(bool value) {
    if (const auto upgrade = model.Get())
        upgrade->SetExitFirmwareUpgradeProperty(value);
}

bool KQUpgradeInterface::GetBatteryTooLowProperty() const {
    return Mirror::Read<bool>(model, &UpgradeInterface::batteryTooLowToUpgrade, false);
}

void KQUpgradeInterface::triggerSystemReboot() {
    if (const auto upgrade = model.Get())
        upgrade->SetTriggerSystemRebootProperty();
}

#include "moc_KQUpgradeInterface.cpp"
