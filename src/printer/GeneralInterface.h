#pragma once

#include "property/PropertyBinder.h"
#include "property/TriggerProperty.h"

/// What belongs to no special part of the printer: identity, the commands of the touch screen with
/// their locks, counters, battery, brightness, the administrator's locks and some flags of the
/// application. A command is given by setting its member to true.
class GeneralInterface {
public:
    static std::shared_ptr<GeneralInterface> Create(const std::shared_ptr<PropertyManager> &manager,
                                                    const std::shared_ptr<VOXLServerAgent> &client);

    /// Per cent that people read, of a backlight between 0 (brightest) and 10000, and back.
    static unsigned IntensityOfBacklight(int backlight);
    static int BacklightOfIntensity(unsigned percent);

    void UpdateUserScreenIntensity();
    void UpdateUserNominalScreenIntensity();
    bool NimbitReadInProgress() const;
    void RestartSystem();

    Bound<StringProperty> printerSerialNumber;
    Bound<StringProperty> printerNetworkIdentifier;
    Bound<StringProperty> productName;
    Bound<StringProperty> warrantyStartDate;
    Bound<UInt32Property> dotsPerInch;

    Bound<BoolProperty> loadLabels;
    Bound<BoolProperty> unloadMaterial;
    Bound<BoolProperty> feedLabel;
    Bound<BoolProperty> activateCutterUser;
    Bound<BoolProperty> disableFeed;
    Bound<BoolProperty> disableUnload;
    Bound<BoolProperty> disableCut;
    Bound<BoolProperty> userFeedActive;
    Bound<BoolProperty> userUnloadActive;
    Bound<BoolProperty> userCutActive;
    Bound<BoolProperty> enterCleaningMode;
    Bound<BoolProperty> exitCleaningMode;
    Bound<BoolProperty> cleaningMode;
    Bound<BoolProperty> enterCutterRepairMode;
    Bound<BoolProperty> exitCutterRepairMode;
    Bound<BoolProperty> deleteAnalyticsInfo;

    Bound<BoolProperty> autoAlignPrintheads;
    Bound<BoolProperty> autoAlignComplete;
    Bound<BoolProperty> autoAlignProcessError;
    std::shared_ptr<BoolProperty> autoAlignUserNotReady;
    Bound<BoolProperty> disableAutoAlign;
    Bound<BoolProperty> cleanPrinthead;
    Bound<BoolProperty> disableCleanPrintheads;
    Bound<BoolProperty> cleanPrintheadsSuccessful;
    Bound<BoolProperty> disablePrintTestLabel;
    std::shared_ptr<BoolProperty> testLabelIncompatibleMaterial;

    Bound<BoolProperty> upgradeInProgress;
    Bound<BoolProperty> remoteStartMode;
    Bound<BoolProperty> ioBoardLEDIndicator;
    Bound<BoolProperty> lightbarUserDisable;
    Bound<BoolProperty> suspendSystem;
    Bound<BoolProperty> usbMassStorageEnabled;
    Bound<BoolProperty> isUsbConnected;
    Bound<BoolProperty> jobPrintingComplete;
    Bound<BoolProperty> printRegistrationInProgress;
    Bound<BoolProperty> inManufacturingMode;
    Bound<BoolProperty> fatalError;
    Bound<Int32Property> userDensityAdjustment;

    /// False while the chip of the supplies is being read.
    Bound<BoolProperty> nimbitRead;
    std::shared_ptr<BoolProperty> suppressNimbitReadInProgress;
    /// The application's copy of the printer's flag.
    std::shared_ptr<BoolProperty> headOpenError;

    Bound<UInt32Property> batteryChargePercentage;
    Bound<BoolProperty> batteryACConnected;
    Bound<BoolProperty> batteryCharging;
    Bound<BoolProperty> batteryShutdown;

    Bound<UInt64Property> lifeTimeRasters;
    Bound<UInt32Property> lifeTimeCuts;
    Bound<UInt32Property> lifeTimePrintJobsCount;
    Bound<UInt32Property> lifetimeLabelsPrinted;
    Bound<UInt64Property> lifetimePrintSwathCount;
    Bound<UInt64Property> lifetimePrintSwathCountWithEarlySync;
    Bound<UInt32Property> fireOverflowErrorLifetimeCount;
    Bound<DoubleProperty> lifetimeFeetPrinted;
    Bound<UInt64Property> lifetimePHLifts;

    /// Per cent. A new value is sent on as backlight.
    std::shared_ptr<UInt32Property> userScreenIntensity;
    std::shared_ptr<UInt32Property> userNominalScreenIntensity;
    Bound<Int32Property> lcdBacklightBrightness;
    Bound<Int32Property> lcdDefaultBacklightBrightness;

    /// Never logged and never shown.
    Bound<StringProperty> clearTextAdminPassword;
    Bound<BoolProperty> adminPasswordEnabled;
    Bound<BoolProperty> protectSettingAbout;
    Bound<BoolProperty> protectSettingSystemConfiguration;
    Bound<BoolProperty> protectSettingPrintAdjustments;
    Bound<BoolProperty> protectSettingPrintQueue;
    Bound<BoolProperty> protectSettingConnection;
    Bound<BoolProperty> protectSettingDisplay;
    Bound<BoolProperty> protectSettingExternalHardware;
    Bound<BoolProperty> protectSettingMaintenance;
    Bound<BoolProperty> protectSettingDiagnostics;
    Bound<BoolProperty> protectSettingNotifications;
    Bound<BoolProperty> protectSettingZPL;
    Bound<BoolProperty> protectSettingRFID;
    Bound<BoolProperty> protectManageFiles;

    Bound<BoolProperty> suppressUsbUnavailableMessage;
    Bound<BoolProperty> runSetupWizard;
    std::shared_ptr<BoolProperty> showingHomeScreen;
    std::shared_ptr<BoolProperty> loadErrorDetector;
    std::shared_ptr<BoolProperty> jumpToMaintenance;
    std::shared_ptr<TriggerProperty> jumpToHomeScreen;

private:
    GeneralInterface(const std::shared_ptr<PropertyManager> &manager,
                     const std::shared_ptr<VOXLServerAgent> &client);

    void BindFirmware(const PropertyBinder &general);
    void BindSystemManager(const std::shared_ptr<PropertyManager> &manager,
                           const std::shared_ptr<VOXLServerAgent> &client);
    void BindServices(const std::shared_ptr<PropertyManager> &manager,
                      const std::shared_ptr<VOXLServerAgent> &client);
    void AddOwnProperties(const std::shared_ptr<PropertyManager> &manager);
    void UpdateHeadOpenError();
    void UpdateBacklight();

    Bound<BoolProperty> printerHeadOpenError;
};
