#pragma once

#include "printer/UpgradeInterface.h"
#include "property/Mirror.h"

/// The upgrade of the printer's firmware for QML.
class KQUpgradeInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQUpgradeInterface, UpgradeInterface)
    KQ_MIRROR_READ(uint, upgradeStatusProperty, upgradeStatus)
    KQ_MIRROR_READ(uint, upgradePercentageProperty, upgradePercentage)
    KQ_MIRROR_READ(uint, upgradeCurrentStepProperty, upgradeCurrentStep)
    KQ_MIRROR_READ(uint, upgradeTotalStepsProperty, upgradeTotalSteps)
    KQ_MIRROR_READ(QString, upgradePackageVersion, upgradePackageVersion)
    KQ_COMMAND(triggerSystemReboot, SetTriggerSystemRebootProperty)
    // Commands: they are written, and always read false.
    Q_PROPERTY(bool triggerFirmwareUpgradeProperty READ ReadCommand WRITE TriggerFirmwareUpgrade)
    Q_PROPERTY(bool exitFirmwareUpgradeProperty READ ReadCommand WRITE ExitFirmwareUpgrade)

public:
    explicit KQUpgradeInterface(QObject *parent = nullptr);

    bool ReadCommand() const { return false; }
    void TriggerFirmwareUpgrade(bool value);
    void ExitFirmwareUpgrade(bool value);

    Q_INVOKABLE bool GetBatteryTooLowProperty() const;
};
