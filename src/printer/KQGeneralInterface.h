#pragma once

#include "printer/GeneralInterface.h"
#include "property/Mirror.h"

/// The printer's general state for QML. The administrator password can be set and compared, but not
/// read.
class KQGeneralInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQGeneralInterface, GeneralInterface)
    KQ_MIRROR(bool, loadLabels, loadLabels)
    KQ_MIRROR(bool, unloadMaterial, unloadMaterial)
    KQ_MIRROR(bool, feedLabel, feedLabel)
    KQ_MIRROR(int, userDensityAdjustment, userDensityAdjustment)
    KQ_MIRROR(QString, printerSerialNumber, printerSerialNumber, " ")
    KQ_MIRROR(qulonglong, totalRastersPrinted, lifeTimeRasters)
    KQ_MIRROR(bool, plcMode, remoteStartMode)
    KQ_MIRROR(bool, activateCutterUser, activateCutterUser)
    KQ_MIRROR(bool, cutActive, userCutActive)
    KQ_MIRROR(bool, feedActive, userFeedActive)
    KQ_MIRROR(bool, unloadActive, userUnloadActive)
    KQ_MIRROR(bool, disableFeed, disableFeed)
    KQ_MIRROR(bool, disableUnload, disableUnload)
    KQ_MIRROR(bool, disableAutoAlign, disableAutoAlign)
    KQ_MIRROR(bool, disablePrintTestLabel, disablePrintTestLabel)
    KQ_MIRROR(bool, testLabelIncompatibleMaterial, testLabelIncompatibleMaterial)
    KQ_MIRROR(uint, userScreenIntensity, userScreenIntensity)
    KQ_MIRROR(uint, userNominalScreenIntensity, userNominalScreenIntensity)
    KQ_MIRROR(uint, batteryChargePercentage, batteryChargePercentage)
    KQ_MIRROR(bool, batteryACConnected, batteryACConnected)
    KQ_MIRROR(bool, batteryCharging, batteryCharging)
    KQ_MIRROR(bool, batteryShutdown, batteryShutdown)
    KQ_MIRROR(bool, disableCut, disableCut)
    KQ_MIRROR(QString, printerNetworkIndentifier, printerNetworkIdentifier, " ")
    KQ_MIRROR(bool, enterCleaningMode, enterCleaningMode)
    KQ_MIRROR(bool, exitCleaningMode, exitCleaningMode)
    KQ_MIRROR(bool, cleaningMode, cleaningMode)
    KQ_MIRROR(bool, enterCutterRepairMode, enterCutterRepairMode)
    KQ_MIRROR(bool, exitCutterRepairMode, exitCutterRepairMode)
    KQ_MIRROR(bool, suppressUsbUnavailableMessage, suppressUsbUnavailableMessage)
    KQ_MIRROR(bool, runSetupWizard, runSetupWizard)
    KQ_MIRROR(bool, externalIOBoardLEDIndicator, ioBoardLEDIndicator)
    KQ_MIRROR(bool, showingHomeScreen, showingHomeScreen)
    KQ_MIRROR(bool, printJobComplete, jobPrintingComplete)
    KQ_MIRROR(bool, printRegistrationInProgress, printRegistrationInProgress)
    KQ_MIRROR(bool, systemSuspendActivated, suspendSystem)
    KQ_MIRROR(bool, fatalError, fatalError)
    KQ_MIRROR(bool, loadErrorDetector, loadErrorDetector)
    KQ_MIRROR(bool, inMfgMode, inManufacturingMode)
    KQ_MIRROR(bool, suppressNimbitReadInProgress, suppressNimbitReadInProgress)
    KQ_MIRROR(bool, autoAlignPrintheads, autoAlignPrintheads)
    KQ_MIRROR(bool, autoAlignSuccess, autoAlignComplete)
    KQ_MIRROR(bool, autoAlignFailure, autoAlignProcessError)
    KQ_MIRROR(bool, autoAlignUserNotReady, autoAlignUserNotReady)
    KQ_MIRROR(bool, jumpToMaintenance, jumpToMaintenance)
    KQ_MIRROR(bool, jumpToHomeScreen, jumpToHomeScreen)
    KQ_WATCH(jumpToHomeScreen, homeScreenRequested)
    KQ_MIRROR(bool, lightbarUserDisable, lightbarUserDisable)
    KQ_MIRROR(bool, cleanPrinthead, cleanPrinthead)
    KQ_MIRROR(bool, disableCleanPrintheads, disableCleanPrintheads)
    KQ_MIRROR(bool, cleanPrintheadsSuccessful, cleanPrintheadsSuccessful)
    KQ_MIRROR(bool, deleteAnalyticsInfo, deleteAnalyticsInfo)
    KQ_MIRROR(bool, isUsbConnected, isUsbConnected)
    KQ_MIRROR(bool, usbMassStorageEnabled, usbMassStorageEnabled)
    KQ_MIRROR(uint, lifetimeCuts, lifeTimeCuts)
    KQ_MIRROR(uint, lifeTimePrintJobsCount, lifeTimePrintJobsCount)
    KQ_MIRROR(uint, lifetimeLabelsPrinted, lifetimeLabelsPrinted)
    KQ_MIRROR(qulonglong, lifetimeSwathsPrinted, lifetimePrintSwathCount)
    KQ_MIRROR(qulonglong, lifetimeSwathsPrintedEarlySync, lifetimePrintSwathCountWithEarlySync)
    KQ_MIRROR(uint, lifetimeFireOverflowError, fireOverflowErrorLifetimeCount)
    KQ_MIRROR(double, lifetimeFeetPrinted, lifetimeFeetPrinted)
    KQ_MIRROR(qulonglong, lifetimePrintheadLifts, lifetimePHLifts)
    KQ_MIRROR(uint, dotsPerInch, dotsPerInch)
    KQ_MIRROR(QString, warranty, warrantyStartDate, " ")
    KQ_MIRROR(QString, productName, productName, " ")
    KQ_MIRROR(bool, adminPasswordEnabled, adminPasswordEnabled)
    KQ_MIRROR(bool, protectSettingAbout, protectSettingAbout)
    KQ_MIRROR(bool, protectSettingSystemConfiguration, protectSettingSystemConfiguration)
    KQ_MIRROR(bool, protectSettingPrintAdjustments, protectSettingPrintAdjustments)
    KQ_MIRROR(bool, protectSettingPrintQueue, protectSettingPrintQueue)
    KQ_MIRROR(bool, protectSettingConnection, protectSettingConnection)
    KQ_MIRROR(bool, protectSettingDisplay, protectSettingDisplay)
    KQ_MIRROR(bool, protectSettingExternalHardware, protectSettingExternalHardware)
    KQ_MIRROR(bool, protectSettingMaintenance, protectSettingMaintenance)
    KQ_MIRROR(bool, protectSettingDiagnostics, protectSettingDiagnostics)
    KQ_MIRROR(bool, protectSettingNotifications, protectSettingNotifications)
    KQ_MIRROR(bool, protectSettingZPL, protectSettingZPL)
    KQ_MIRROR(bool, protectSettingRFID, protectSettingRFID)
    KQ_MIRROR(bool, protectManageFiles, protectManageFiles)
    KQ_FOLLOW(clearTextAdminPassword, adminPasswordChanged)
    KQ_WATCH(headOpenError, nimBitReadInProgressChanged)
    KQ_WATCH(nimbitRead, nimBitReadInProgressChanged)
    KQ_WATCH(upgradeInProgress, upgradeDetectedChanged)
    KQ_COMMAND(restartSystem, RestartSystem)
    KQ_COMMAND(holdCutter, HoldCutter)
    KQ_COMMAND(releaseCutter, ReleaseCutter)
    Q_PROPERTY(
        bool nimBitReadInProgress READ nimBitReadInProgress NOTIFY nimBitReadInProgressChanged)
    Q_PROPERTY(bool upgradeDetected READ upgradeDetected WRITE setUpgradeDetected NOTIFY
                   upgradeDetectedChanged)

public:
    explicit KQGeneralInterface(QObject *parent = nullptr);

    bool nimBitReadInProgress() const;
    bool upgradeDetected() const;
    void setUpgradeDetected(bool detected);

    Q_INVOKABLE bool runningOnDesktop() const;
    Q_INVOKABLE void setAdminPassword(const QString &password);
    Q_INVOKABLE bool verifyAdminPassword(const QString &entered) const;
    Q_INVOKABLE bool isAdminPasswordSet() const;
    /// Whether the stored one keeps the rule for passwords.
    Q_INVOKABLE bool isAdminPasswordValid() const;
    Q_INVOKABLE bool isPasswordValid(const QString &password) const;

signals:
    void nimBitReadInProgressChanged();
    void upgradeDetectedChanged();
    void adminPasswordChanged();
    /// The printer has answered, and every lock has its value.
    void locksTold();
    /// The trigger has reset itself before anybody can read it.
    void homeScreenRequested();
};
