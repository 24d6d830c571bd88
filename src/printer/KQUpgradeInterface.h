#pragma once

#include "property/Mirror.h"
#include "printer/UpgradeInterface.h"

/// The upgrade of the printer's firmware for QML.
class KQUpgradeInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR_READ(uint, upgradeStatusProperty, upgradeStatus, 0)
    KQ_MIRROR_READ(uint, upgradePercentageProperty, upgradePercentage, 0)
    KQ_MIRROR_READ(uint, upgradeCurrentStepProperty, upgradeCurrentStep, 0)
    KQ_MIRROR_READ(uint, upgradeTotalStepsProperty, upgradeTotalSteps, 0)
    KQ_MIRROR_READ(QString, upgradePackageVersion, upgradePackageVersion, "")
    // Commands: they are written, and always read false.
    Q_PROPERTY(bool triggerFirmwareUpgradeProperty READ ReadCommand WRITE TriggerFirmwareUpgrade)
    Q_PROPERTY(bool exitFirmwareUpgradeProperty READ ReadCommand WRITE ExitFirmwareUpgrade)

public:
    explicit KQUpgradeInterface(QObject *parent = nullptr);

    static void ConnectModel(const std::shared_ptr<KQUpgradeInterface> &facade,
                             const std::shared_ptr<UpgradeInterface> &model);

    bool ReadCommand() const { return false; }
    void TriggerFirmwareUpgrade(bool value);
    void ExitFirmwareUpgrade(bool value);

    Q_INVOKABLE bool GetBatteryTooLowProperty() const;

public slots:
    void triggerSystemReboot();

private:
    ModelRef<UpgradeInterface> model;
};
