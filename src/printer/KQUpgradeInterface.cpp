#include "printer/KQUpgradeInterface.h"

KQUpgradeInterface::KQUpgradeInterface(QObject *parent) : QObject(parent) {
    setObjectName("KQUpgradeInterface");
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

#include "moc_KQUpgradeInterface.cpp"
