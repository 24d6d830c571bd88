#pragma once

#include "properties/Application.h"
#include "properties/BluetoothDriver.h"
#include "properties/FirmwareDriver.h"
#include "properties/JobHandler.h"
#include "properties/PrinterAnalytics.h"
#include "properties/SystemManager.h"
#include "properties/UpgradeLauncher.h"
#include "property/PrinterModel.h"

#include <QString>

/// What belongs to no special part of the printer: identity, the commands of the touch screen with
/// their locks, counters, battery, brightness, the administrator's locks and some flags of the
/// application. A command is given by setting its member to true.
class GeneralInterface : public PrinterModel {
public:
    static std::shared_ptr<GeneralInterface> Create(const std::shared_ptr<PropertyManager> &manager,
                                                    const std::shared_ptr<VOXLServerAgent> &client);

    /// Per cent that people read, of a backlight between 0 (brightest) and 10000, and back.
    static unsigned IntensityOfBacklight(int backlight);
    static int BacklightOfIntensity(unsigned percent);

    /// 8 to 12 characters with a letter and a digit.
    static bool IsPasswordValid(const QString &password);

    void UpdateUserScreenIntensity();
    void UpdateUserNominalScreenIntensity();
    bool NimbitReadInProgress() const;
    void RestartSystem();

    /// The printer may refuse or never answer: "enterCutterRepairMode" tells what it does.
    void HoldCutter() const { Send(FirmwareDriver::General::EnterCutterRepairMode, true); }
    void ReleaseCutter() const {
        Send(FirmwareDriver::General::ExitCutterRepairMode, true);
        Send(FirmwareDriver::General::EnterCutterRepairMode, false);
    }

    Bound<StringProperty> printerSerialNumber =
        Bind(FirmwareDriver::ProductInfo::PrinterSerialNumber);
    Bound<StringProperty> printerNetworkIdentifier =
        Bind(FirmwareDriver::General::PrinterNetworkIdentifier);
    Bound<StringProperty> productName = Bind(FirmwareDriver::ProductInfo::ProductName);
    Bound<StringProperty> warrantyStartDate = Bind(FirmwareDriver::General::WarrantyStartDate);
    Bound<UInt32Property> dotsPerInch = Bind(FirmwareDriver::General::DotsPerInch);

    Bound<BoolProperty> loadLabels = Bind(FirmwareDriver::General::LoadLabels);
    Bound<BoolProperty> unloadMaterial = Bind(FirmwareDriver::General::UnloadMaterial);
    Bound<BoolProperty> feedLabel = Bind(FirmwareDriver::General::FeedLabel);
    Bound<BoolProperty> activateCutterUser = Bind(FirmwareDriver::General::ActivateCutterUser);
    Bound<BoolProperty> disableFeed = Bind(FirmwareDriver::General::DisableFeed);
    Bound<BoolProperty> disableUnload = Bind(FirmwareDriver::General::DisableUnload);
    Bound<BoolProperty> disableCut = Bind(FirmwareDriver::General::DisableCut);
    Bound<BoolProperty> userFeedActive = Bind(FirmwareDriver::General::UserFeedActive);
    Bound<BoolProperty> userUnloadActive = Bind(FirmwareDriver::General::UserUnloadActive);
    Bound<BoolProperty> userCutActive = Bind(FirmwareDriver::General::UserCutActive);
    Bound<BoolProperty> enterCleaningMode = Bind(FirmwareDriver::General::EnterCleaningMode);
    Bound<BoolProperty> exitCleaningMode = Bind(FirmwareDriver::General::ExitCleaningMode);
    Bound<BoolProperty> cleaningMode = Bind(FirmwareDriver::General::CleaningMode);
    Bound<BoolProperty> enterCutterRepairMode =
        Bind(FirmwareDriver::General::EnterCutterRepairMode);
    Bound<BoolProperty> exitCutterRepairMode = Bind(FirmwareDriver::General::ExitCutterRepairMode);
    Bound<BoolProperty> deleteAnalyticsInfo = Bind(PrinterAnalytics::General::DeleteAnalyticsInfo);

    Bound<BoolProperty> autoAlignPrintheads =
        Bind(FirmwareDriver::CalibrationRoutine::AutoAlignPrintheads);
    Bound<BoolProperty> autoAlignComplete = Bind(FirmwareDriver::Calibration::AutoAlignComplete);
    Bound<BoolProperty> autoAlignProcessError = Bind(FirmwareDriver::Error::AutoAlignProcessError);
    Bound<BoolProperty> autoAlignUserNotReady = Bind(Application::Error::AutoAlignUserNotReady);
    Bound<BoolProperty> disableAutoAlign = Bind(FirmwareDriver::General::DisableAutoAlign);
    Bound<BoolProperty> cleanPrinthead =
        Bind(FirmwareDriver::PrintheadControlSubSystem::CleanPrinthead);
    Bound<BoolProperty> disableCleanPrintheads =
        Bind(FirmwareDriver::PrintMaintenance::DisableCleanPrintheads);
    Bound<BoolProperty> cleanPrintheadsSuccessful =
        Bind(FirmwareDriver::PrintMaintenance::CleanPrintheadsSuccessful);
    Bound<BoolProperty> disablePrintTestLabel =
        Bind(FirmwareDriver::General::DisablePrintTestLabel);
    Bound<BoolProperty> testLabelIncompatibleMaterial =
        Bind(Application::Error::TestLabelIncompatibleMaterial);

    Bound<BoolProperty> upgradeInProgress =
        Bind(UpgradeLauncher::UpgradeOperations::UpgradeInProgress);
    Bound<BoolProperty> remoteStartMode = Bind(FirmwareDriver::General::RemoteStartMode);
    Bound<BoolProperty> ioBoardLEDIndicator = Bind(FirmwareDriver::Gpio::IoBoardLEDIndicator);
    Bound<BoolProperty> lightbarUserDisable = Bind(FirmwareDriver::General::LightbarUserDisable);
    Bound<BoolProperty> suspendSystem = Bind(FirmwareDriver::General::SuspendSystem);
    Bound<BoolProperty> usbMassStorageEnabled = Bind(SystemManager::General::UsbMassStorageEnabled);
    Bound<BoolProperty> isUsbConnected = Bind(JobHandler::General::IsUsbConnected);
    Bound<BoolProperty> jobPrintingComplete =
        Bind(FirmwareDriver::PrintOperations::JobPrintingComplete);
    Bound<BoolProperty> printRegistrationInProgress =
        Bind(FirmwareDriver::PrintOperations::PrintRegistrationInProgress);
    Bound<BoolProperty> inManufacturingMode = Bind(BluetoothDriver::Bluetooth::InManufacturingMode);
    Bound<BoolProperty> fatalError = Bind(FirmwareDriver::Error::FatalError);
    Bound<Int32Property> userDensityAdjustment =
        Bind(FirmwareDriver::PrintEnergy::UserDensityAdjustment);

    /// False while the chip of the supplies is being read.
    Bound<BoolProperty> nimbitRead = Bind(FirmwareDriver::General::NimbitRead);
    Bound<BoolProperty> suppressNimbitReadInProgress =
        Bind(Application::General::SuppressNimbitReadInProgress);
    /// The application's copy of the printer's flag.
    Bound<BoolProperty> headOpenError = Bind(Application::Error::HeadOpenError);

    Bound<UInt32Property> batteryChargePercentage =
        Bind(FirmwareDriver::Battery::BatteryChargePercentage);
    Bound<BoolProperty> batteryACConnected = Bind(FirmwareDriver::Battery::BatteryACConnected);
    Bound<BoolProperty> batteryCharging = Bind(FirmwareDriver::Battery::BatteryCharging);
    Bound<BoolProperty> batteryShutdown = Bind(FirmwareDriver::General::BatteryShutdown);

    Bound<UInt64Property> lifeTimeRasters = Bind(FirmwareDriver::General::LifeTimeRasters);
    Bound<UInt32Property> lifeTimeCuts = Bind(FirmwareDriver::General::LifeTimeCuts);
    Bound<UInt32Property> lifeTimePrintJobsCount =
        Bind(FirmwareDriver::General::LifeTimePrintJobsCount);
    Bound<UInt32Property> lifetimeLabelsPrinted =
        Bind(FirmwareDriver::AnalyticsLifetime::LifetimeLabelsPrinted);
    Bound<UInt64Property> lifetimePrintSwathCount =
        Bind(FirmwareDriver::AnalyticsLifetime::LifetimePrintSwathCount);
    Bound<UInt64Property> lifetimePrintSwathCountWithEarlySync =
        Bind(FirmwareDriver::AnalyticsLifetime::LifetimePrintSwathCountWithEarlySync);
    Bound<UInt32Property> fireOverflowErrorLifetimeCount =
        Bind(FirmwareDriver::AnalyticsLifetime::FireOverflowErrorLifetimeCount);
    Bound<DoubleProperty> lifetimeFeetPrinted =
        Bind(FirmwareDriver::AnalyticsLifetime::LifetimeFeetPrinted);
    Bound<UInt64Property> lifetimePHLifts =
        Bind(FirmwareDriver::AnalyticsLifetime::LifetimePHLifts);

    /// Per cent. A new value is sent on as backlight.
    Bound<UInt32Property> userScreenIntensity =
        Bind(Application::DisplayPreferences::UserScreenIntensity);
    Bound<UInt32Property> userNominalScreenIntensity =
        Bind(Application::DisplayPreferences::UserNominalScreenIntensity);
    Bound<Int32Property> lcdBacklightBrightness =
        Bind(FirmwareDriver::General::LcdBacklightBrightness);
    Bound<Int32Property> lcdDefaultBacklightBrightness =
        Bind(FirmwareDriver::General::LcdDefaultBacklightBrightness);

    /// First of the locks, since it waits for a service that starts late: what is bound before that
    /// is kept locally, and would lock nothing until the next start.
    Bound<BoolProperty> protectManageFiles =
        BindLate(SystemManager::General::ProtectManageFiles, std::chrono::seconds(20));
    /// Never logged and never shown.
    Bound<StringProperty> clearTextAdminPassword =
        Bind(SystemManager::General::ClearTextAdminPassword);
    Bound<BoolProperty> adminPasswordEnabled = Bind(SystemManager::General::AdminPasswordEnabled);
    /// The same for the next start, until the printer has told it.
    Bound<BoolProperty> settingsProtected =
        Bind(Application::DisplayPreferences::SettingsProtected);
    Bound<BoolProperty> protectSettingAbout = Bind(SystemManager::General::ProtectSettingAbout);
    Bound<BoolProperty> protectSettingSystemConfiguration =
        Bind(SystemManager::General::ProtectSettingSystemConfiguration);
    Bound<BoolProperty> protectSettingPrintAdjustments =
        Bind(SystemManager::General::ProtectSettingPrintAdjustments);
    Bound<BoolProperty> protectSettingPrintQueue =
        Bind(SystemManager::General::ProtectSettingPrintQueue);
    Bound<BoolProperty> protectSettingConnection =
        Bind(SystemManager::General::ProtectSettingConnection);
    Bound<BoolProperty> protectSettingDisplay = Bind(SystemManager::General::ProtectSettingDisplay);
    Bound<BoolProperty> protectSettingExternalHardware =
        Bind(SystemManager::General::ProtectSettingExternalHardware);
    Bound<BoolProperty> protectSettingMaintenance =
        Bind(SystemManager::General::ProtectSettingMaintenance);
    Bound<BoolProperty> protectSettingDiagnostics =
        Bind(SystemManager::General::ProtectSettingDiagnostics);
    Bound<BoolProperty> protectSettingNotifications =
        Bind(SystemManager::General::ProtectSettingNotifications);
    Bound<BoolProperty> protectSettingZPL = Bind(SystemManager::General::ProtectSettingZPL);
    Bound<BoolProperty> protectSettingRFID = Bind(SystemManager::General::ProtectSettingRFID);

    Bound<BoolProperty> suppressUsbUnavailableMessage =
        Bind(Application::PrintOperations::SuppressUsbUnavailableMessage);
    Bound<BoolProperty> runSetupWizard = Bind(Application::General::RunSetupWizard);
    Bound<BoolProperty> showingHomeScreen = Bind(Application::AppGeneral::ShowingHomeScreen);
    Bound<BoolProperty> loadErrorDetector = Bind(Application::General::LoadErrorDetector);
    Bound<BoolProperty> jumpToMaintenance = Bind(Application::AppGeneral::JumpToMaintenance);
    Bound<TriggerProperty> jumpToHomeScreen = Bind(Application::AppGeneral::JumpToHomeScreen);

private:
    using PrinterModel::PrinterModel;

    void UpdateHeadOpenError();
    void UpdateBacklight();
    void UpdateSettingsProtected();

    Bound<BoolProperty> printerHeadOpenError = Bind(FirmwareDriver::Error::HeadOpenError);
};
