#pragma once

#include "property/Mirror.h"
#include "printer/GeneralInterface.h"

/// The printer's general state for QML. The administrator password can be set and compared, but not
/// read.
class KQGeneralInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(bool, loadLabels, loadLabels, false)
    KQ_MIRROR(bool, unloadMaterial, unloadMaterial, false)
    KQ_MIRROR(bool, feedLabel, feedLabel, false)
    KQ_MIRROR(int, userDensityAdjustment, userDensityAdjustment, 0)
    KQ_MIRROR(QString, printerSerialNumber, printerSerialNumber, " ")
    KQ_MIRROR(qulonglong, totalRastersPrinted, lifeTimeRasters, 0)
    KQ_MIRROR(bool, plcMode, remoteStartMode, false)
    KQ_MIRROR(bool, activateCutterUser, activateCutterUser, false)
    KQ_MIRROR(bool, cutActive, userCutActive, false)
    KQ_MIRROR(bool, feedActive, userFeedActive, false)
    KQ_MIRROR(bool, unloadActive, userUnloadActive, false)
    KQ_MIRROR(bool, disableFeed, disableFeed, false)
    KQ_MIRROR(bool, disableUnload, disableUnload, false)
    KQ_MIRROR(bool, disableAutoAlign, disableAutoAlign, false)
    KQ_MIRROR(bool, disablePrintTestLabel, disablePrintTestLabel, false)
    KQ_MIRROR(bool, testLabelIncompatibleMaterial, testLabelIncompatibleMaterial, false)
    KQ_MIRROR(uint, userScreenIntensity, userScreenIntensity, 0)
    KQ_MIRROR(uint, userNominalScreenIntensity, userNominalScreenIntensity, 0)
    KQ_MIRROR(uint, batteryChargePercentage, batteryChargePercentage, 0)
    KQ_MIRROR(bool, batteryACConnected, batteryACConnected, false)
    KQ_MIRROR(bool, batteryCharging, batteryCharging, false)
    KQ_MIRROR(bool, batteryShutdown, batteryShutdown, false)
    KQ_MIRROR(bool, disableCut, disableCut, false)
    KQ_MIRROR(QString, printerNetworkIndentifier, printerNetworkIdentifier, " ")
    KQ_MIRROR(bool, enterCleaningMode, enterCleaningMode, false)
    KQ_MIRROR(bool, exitCleaningMode, exitCleaningMode, false)
    KQ_MIRROR(bool, cleaningMode, cleaningMode, false)
    KQ_MIRROR(bool, enterCutterRepairMode, enterCutterRepairMode, false)
    KQ_MIRROR(bool, exitCutterRepairMode, exitCutterRepairMode, false)
    KQ_MIRROR(bool, suppressUsbUnavailableMessage, suppressUsbUnavailableMessage, false)
    KQ_MIRROR(bool, runSetupWizard, runSetupWizard, false)
    KQ_MIRROR(bool, externalIOBoardLEDIndicator, ioBoardLEDIndicator, false)
    KQ_MIRROR(bool, showingHomeScreen, showingHomeScreen, false)
    KQ_MIRROR(bool, printJobComplete, jobPrintingComplete, false)
    KQ_MIRROR(bool, printRegistrationInProgress, printRegistrationInProgress, false)
    KQ_MIRROR(bool, systemSuspendActivated, suspendSystem, false)
    KQ_MIRROR(bool, fatalError, fatalError, false)
    KQ_MIRROR(bool, loadErrorDetector, loadErrorDetector, false)
    KQ_MIRROR(bool, inMfgMode, inManufacturingMode, false)
    KQ_MIRROR(bool, suppressNimbitReadInProgress, suppressNimbitReadInProgress, false)
    KQ_MIRROR(bool, autoAlignPrintheads, autoAlignPrintheads, false)
    KQ_MIRROR(bool, autoAlignSuccess, autoAlignComplete, false)
    KQ_MIRROR(bool, autoAlignFailure, autoAlignProcessError, false)
    KQ_MIRROR(bool, autoAlignUserNotReady, autoAlignUserNotReady, false)
    KQ_MIRROR(bool, jumpToMaintenance, jumpToMaintenance, false)
    KQ_MIRROR(bool, jumpToHomeScreen, jumpToHomeScreen, false)
    KQ_MIRROR(bool, lightbarUserDisable, lightbarUserDisable, false)
    KQ_MIRROR(bool, cleanPrinthead, cleanPrinthead, false)
    KQ_MIRROR(bool, disableCleanPrintheads, disableCleanPrintheads, false)
    KQ_MIRROR(bool, cleanPrintheadsSuccessful, cleanPrintheadsSuccessful, false)
    KQ_MIRROR(bool, deleteAnalyticsInfo, deleteAnalyticsInfo, false)
    KQ_MIRROR(bool, isUsbConnected, isUsbConnected, false)
    KQ_MIRROR(bool, usbMassStorageEnabled, usbMassStorageEnabled, false)
    KQ_MIRROR(uint, lifetimeCuts, lifeTimeCuts, 0)
    KQ_MIRROR(uint, lifeTimePrintJobsCount, lifeTimePrintJobsCount, 0)
    KQ_MIRROR(uint, lifetimeLabelsPrinted, lifetimeLabelsPrinted, 0)
    KQ_MIRROR(qulonglong, lifetimeSwathsPrinted, lifetimePrintSwathCount, 0)
    KQ_MIRROR(qulonglong, lifetimeSwathsPrintedEarlySync, lifetimePrintSwathCountWithEarlySync, 0)
    KQ_MIRROR(uint, lifetimeFireOverflowError, fireOverflowErrorLifetimeCount, 0)
    KQ_MIRROR(double, lifetimeFeetPrinted, lifetimeFeetPrinted, 0.0)
    KQ_MIRROR(qulonglong, lifetimePrintheadLifts, lifetimePHLifts, 0)
    KQ_MIRROR(uint, dotsPerInch, dotsPerInch, 0)
    KQ_MIRROR(QString, warranty, warrantyStartDate, " ")
    KQ_MIRROR(QString, productName, productName, " ")
    KQ_MIRROR(bool, adminPasswordEnabled, adminPasswordEnabled, false)
    KQ_MIRROR(bool, protectSettingAbout, protectSettingAbout, false)
    KQ_MIRROR(bool, protectSettingSystemConfiguration, protectSettingSystemConfiguration, false)
    KQ_MIRROR(bool, protectSettingPrintAdjustments, protectSettingPrintAdjustments, false)
    KQ_MIRROR(bool, protectSettingPrintQueue, protectSettingPrintQueue, false)
    KQ_MIRROR(bool, protectSettingConnection, protectSettingConnection, false)
    KQ_MIRROR(bool, protectSettingDisplay, protectSettingDisplay, false)
    KQ_MIRROR(bool, protectSettingExternalHardware, protectSettingExternalHardware, false)
    KQ_MIRROR(bool, protectSettingMaintenance, protectSettingMaintenance, false)
    KQ_MIRROR(bool, protectSettingDiagnostics, protectSettingDiagnostics, false)
    KQ_MIRROR(bool, protectSettingNotifications, protectSettingNotifications, false)
    KQ_MIRROR(bool, protectSettingZPL, protectSettingZPL, false)
    KQ_MIRROR(bool, protectSettingRFID, protectSettingRFID, false)
    KQ_MIRROR(bool, protectManageFiles, protectManageFiles, false)
    Q_PROPERTY(
        bool nimBitReadInProgress READ nimBitReadInProgress NOTIFY nimBitReadInProgressChanged)
    Q_PROPERTY(bool upgradeDetected READ upgradeDetected WRITE setUpgradeDetected NOTIFY
                   upgradeDetectedChanged)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQGeneralInterface> &facade,
                             const std::shared_ptr<GeneralInterface> &model);

    bool nimBitReadInProgress() const;
    bool upgradeDetected() const;
    void setUpgradeDetected(bool detected);

    Q_INVOKABLE bool runningOnDesktop() const;
    Q_INVOKABLE void setAdminPassword(const QString &password);
    Q_INVOKABLE bool verifyAdminPassword(const QString &entered) const;
    Q_INVOKABLE bool isAdminPasswordSet() const;

public slots:
    void restartSystem();

signals:
    void nimBitReadInProgressChanged();
    void upgradeDetectedChanged();
    void adminPasswordChanged();

private:
    ModelRef<GeneralInterface> model;
};
