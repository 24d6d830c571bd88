#include "printer/GeneralInterface.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"
#include "engine/OSAbstractions.h"
#include "property/Watch.h"

static constexpr int DarkestBacklight = 10000;
static constexpr int BacklightDefault = 2000;
static constexpr unsigned UserScreenIntensityDefault = 80;
static constexpr char NotSet[] = "NOT-SET";
static constexpr unsigned ProtectManageFilesTimeoutMS = 20000;

std::shared_ptr<GeneralInterface>
GeneralInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                         const std::shared_ptr<VOXLServerAgent> &client) {
    std::shared_ptr<GeneralInterface> model(new GeneralInterface(manager, client));
    Watch(model, model->printerHeadOpenError, &GeneralInterface::UpdateHeadOpenError);
    Watch(model, model->lcdBacklightBrightness, &GeneralInterface::UpdateUserScreenIntensity);
    Watch(model, model->lcdDefaultBacklightBrightness,
          &GeneralInterface::UpdateUserNominalScreenIntensity);
    Watch(model, model->userScreenIntensity, &GeneralInterface::UpdateBacklight);
    model->UpdateHeadOpenError();
    model->UpdateUserScreenIntensity();
    model->UpdateUserNominalScreenIntensity();
    return model;
}

GeneralInterface::GeneralInterface(const std::shared_ptr<PropertyManager> &manager,
                                   const std::shared_ptr<VOXLServerAgent> &client) {
    BindFirmware({manager, client, ComponentIdentifiers::FirmwareDriver, PropertyGroups::General});
    BindSystemManager(manager, client);
    BindServices(manager, client);
    AddOwnProperties(manager);
}

void GeneralInterface::BindFirmware(const PropertyBinder &general) {
    const auto has = [](const std::string &feature) {
        return Features::GetInstance()->Exists(feature);
    };
    const bool inkjet = has(FeatureNames::inkjet);
    const bool wires = has(FeatureNames::wireWrapper) || has(FeatureNames::wireFlagger);

    general.Bind(warrantyStartDate, PropertyNames::WarrantyStartDate, "NOT SET");
    general.Bind(printerNetworkIdentifier, PropertyNames::PrinterNetworkIdentifier, NotSet);
    general.Bind(dotsPerInch, PropertyNames::DotsPerInch, 300);
    general.Bind(remoteStartMode, PropertyNames::RemoteStartMode, false,
                 has(FeatureNames::plcMode));
    general.Bind(loadLabels, PropertyNames::LoadLabels, false, wires);
    general.Bind(unloadMaterial, PropertyNames::UnloadMaterial, false);
    general.Bind(feedLabel, PropertyNames::FeedLabel, false);
    general.Bind(activateCutterUser, PropertyNames::ActivateCutterUser, false);
    general.Bind(disableFeed, PropertyNames::DisableFeed, true);
    general.Bind(disableUnload, PropertyNames::DisableUnload, false);
    general.Bind(disableCut, PropertyNames::DisableCut, true);
    general.Bind(userCutActive, PropertyNames::UserCutActive, false);
    general.Bind(userFeedActive, PropertyNames::UserFeedActive, false);
    general.Bind(userUnloadActive, PropertyNames::UserUnloadActive, false);
    general.Bind(disableAutoAlign, PropertyNames::DisableAutoAlign, false, inkjet);
    general.Bind(disablePrintTestLabel, PropertyNames::DisablePrintTestLabel, false, inkjet);
    general.Bind(enterCleaningMode, PropertyNames::EnterCleaningMode, false);
    general.Bind(exitCleaningMode, PropertyNames::ExitCleaningMode, false);
    general.Bind(cleaningMode, PropertyNames::CleaningMode, false);
    general.Bind(enterCutterRepairMode, PropertyNames::EnterCutterRepairMode, false);
    general.Bind(exitCutterRepairMode, PropertyNames::ExitCutterRepairMode, false);
    general.Bind(nimbitRead, PropertyNames::NimbitRead, true);
    general.Bind(suspendSystem, PropertyNames::SuspendSystem, false,
                 has(FeatureNames::suspendSystem));
    general.Bind(batteryShutdown, PropertyNames::BatteryShutdown, false,
                 has(FeatureNames::battery));
    general.Bind(lightbarUserDisable, PropertyNames::LightbarUserDisable, false, inkjet);
    general.Bind(lcdBacklightBrightness, PropertyNames::LcdBacklightBrightness, BacklightDefault);
    general.Bind(lcdDefaultBacklightBrightness, PropertyNames::LcdDefaultBacklightBrightness,
                 BacklightDefault);
    general.Bind(lifeTimeRasters, PropertyNames::LifeTimeRasters, 0);
    general.Bind(lifeTimeCuts, PropertyNames::LifeTimeCuts, 0);
    general.Bind(lifeTimePrintJobsCount, PropertyNames::LifeTimePrintJobsCount, 0);

    const auto product = general.In(PropertyGroups::ProductInfo);
    product.Bind(printerSerialNumber, PropertyNames::PrinterSerialNumber, NotSet);
    product.Bind(productName, PropertyNames::ProductName, NotSet);

    const auto battery = general.In(PropertyGroups::Battery);
    battery.Bind(batteryChargePercentage, PropertyNames::BatteryChargePercentage, 0);
    battery.Bind(batteryACConnected, PropertyNames::BatteryACConnected, false);
    battery.Bind(batteryCharging, PropertyNames::BatteryCharging, false);

    const auto lifetime = general.In(PropertyGroups::AnalyticsLifetime);
    lifetime.Bind(lifetimeLabelsPrinted, PropertyNames::LifetimeLabelsPrinted, 0);
    lifetime.Bind(lifetimePrintSwathCount, PropertyNames::LifetimePrintSwathCount, 0, inkjet);
    lifetime.Bind(lifetimePrintSwathCountWithEarlySync,
                  PropertyNames::LifetimePrintSwathCountWithEarlySync, 0, inkjet);
    lifetime.Bind(fireOverflowErrorLifetimeCount, PropertyNames::FireOverflowErrorLifetimeCount, 0,
                  inkjet);
    lifetime.Bind(lifetimeFeetPrinted, PropertyNames::LifetimeFeetPrinted, 0.0);
    lifetime.Bind(lifetimePHLifts, PropertyNames::LifetimePHLifts, 0,
                  has(FeatureNames::moveablePrinthead));

    const auto operations = general.In(PropertyGroups::PrintOperations);
    operations.Bind(jobPrintingComplete, PropertyNames::JobPrintingComplete, false);
    operations.Bind(printRegistrationInProgress, PropertyNames::PrintRegistrationInProgress, false);

    const auto error = general.In(PropertyGroups::Error);
    error.Bind(fatalError, PropertyNames::FatalError, false);
    error.Bind(printerHeadOpenError, PropertyNames::HeadOpenError, false);
    error.Bind(autoAlignProcessError, PropertyNames::AutoAlignProcessError, false, inkjet);

    const auto maintenance = general.In(PropertyGroups::PrintMaintenance);
    maintenance.Bind(disableCleanPrintheads, PropertyNames::DisableCleanPrintheads, false, inkjet);
    maintenance.Bind(cleanPrintheadsSuccessful, PropertyNames::CleanPrintheadsSuccessful, false,
                     inkjet);

    general.In(PropertyGroups::PrintEnergy)
        .Bind(userDensityAdjustment, PropertyNames::UserDensityAdjustment, 0);
    general.In(PropertyGroups::Gpio)
        .Bind(ioBoardLEDIndicator, PropertyNames::IoBoardLEDIndicator, false,
              has(FeatureNames::externalIOBoard));
    general.In(PropertyGroups::CalibrationRoutine)
        .Bind(autoAlignPrintheads, PropertyNames::AutoAlignPrintheads, false, inkjet);
    general.In(PropertyGroups::Calibration)
        .Bind(autoAlignComplete, PropertyNames::AutoAlignComplete, false, inkjet);
    general.In(PropertyGroups::PrintheadControlSubSystem)
        .Bind(cleanPrinthead, PropertyNames::CleanPrinthead, false, inkjet);
}

void GeneralInterface::BindSystemManager(const std::shared_ptr<PropertyManager> &manager,
                                         const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder system(manager, client, ComponentIdentifiers::SystemManager,
                                PropertyGroups::General);
    system.Bind(usbMassStorageEnabled, PropertyNames::UsbMassStorageEnabled, true);
    system.Bind(clearTextAdminPassword, PropertyNames::ClearTextAdminPassword, "");
    system.Bind(adminPasswordEnabled, PropertyNames::AdminPasswordEnabled, false);
    system.Bind(protectSettingAbout, PropertyNames::ProtectSettingAbout, false);
    system.Bind(protectSettingSystemConfiguration, PropertyNames::ProtectSettingSystemConfiguration,
                false);
    system.Bind(protectSettingPrintAdjustments, PropertyNames::ProtectSettingPrintAdjustments,
                false);
    system.Bind(protectSettingPrintQueue, PropertyNames::ProtectSettingPrintQueue, false);
    system.Bind(protectSettingConnection, PropertyNames::ProtectSettingConnection, false);
    system.Bind(protectSettingDisplay, PropertyNames::ProtectSettingDisplay, false);
    system.Bind(protectSettingExternalHardware, PropertyNames::ProtectSettingExternalHardware,
                false);
    system.Bind(protectSettingMaintenance, PropertyNames::ProtectSettingMaintenance, false);
    system.Bind(protectSettingDiagnostics, PropertyNames::ProtectSettingDiagnostics, false);
    system.Bind(protectSettingNotifications, PropertyNames::ProtectSettingNotifications, false);
    system.Bind(protectSettingZPL, PropertyNames::ProtectSettingZPL, false);
    system.Bind(protectSettingRFID, PropertyNames::ProtectSettingRFID, false);

    // The service offers this one late.
    VOXLGetSetHelper::WaitUntilPropertyAvailable(
        client, ComponentIdentifiers::SystemManager, PropertyGroups::General,
        PropertyNames::ProtectManageFiles, ProtectManageFilesTimeoutMS);
    system.Bind(protectManageFiles, PropertyNames::ProtectManageFiles, false);
}

void GeneralInterface::BindServices(const std::shared_ptr<PropertyManager> &manager,
                                    const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder application(manager, client, ComponentIdentifiers::PerMainAndApps,
                                     PropertyGroups::General);
    const PropertyBinder upgrade(manager, client, ComponentIdentifiers::UpgradeLauncher,
                                 PropertyGroups::UpgradeOperations);
    const PropertyBinder bluetooth(manager, client, ComponentIdentifiers::BluetoothDriver,
                                   PropertyGroups::Bluetooth);
    const PropertyBinder analytics(manager, client, ComponentIdentifiers::PrinterAnalytics,
                                   PropertyGroups::General);
    const PropertyBinder jobs(manager, client, ComponentIdentifiers::JobHandler,
                              PropertyGroups::General);

    application.Bind(runSetupWizard, PropertyNames::RunSetupWizard, false, true,
                     Registration::Archived);
    application.In(PropertyGroups::PrintOperations)
        .Bind(suppressUsbUnavailableMessage, PropertyNames::SuppressUsbUnavailableMessage, false);
    upgrade.Bind(upgradeInProgress, PropertyNames::UpgradeInProgress, false);
    bluetooth.Bind(inManufacturingMode, PropertyNames::InManufacturingMode, false);
    analytics.Bind(deleteAnalyticsInfo, PropertyNames::DeleteAnalyticsInfo, false);
    jobs.Bind(isUsbConnected, PropertyNames::IsUsbConnected, false);
}

void GeneralInterface::AddOwnProperties(const std::shared_ptr<PropertyManager> &manager) {
    const OwnProperties error(manager, PropertyGroups::Error);
    error.Add(headOpenError, PropertyNames::HeadOpenError, false);
    error.Add(autoAlignUserNotReady, PropertyNames::AutoAlignUserNotReady, false);
    error.Add(testLabelIncompatibleMaterial, PropertyNames::TestLabelIncompatibleMaterial, false);

    const OwnProperties display(manager, PropertyGroups::DisplayPreferences);
    display.Add(userScreenIntensity, AppPropertyNames::UserScreenIntensity,
                UserScreenIntensityDefault);
    display.Add(userNominalScreenIntensity, AppPropertyNames::UserNominalScreenIntensity,
                UserScreenIntensityDefault);

    const OwnProperties general(manager, PropertyGroups::General);
    general.Add(loadErrorDetector, AppPropertyNames::LoadErrorDetector, true,
                Registration::Archived);
    general.Add(suppressNimbitReadInProgress, AppPropertyNames::SuppressNimbitReadInProgress, false,
                Registration::None);

    const OwnProperties application(manager, AppPropertyGroups::AppGeneral);
    application.Add(showingHomeScreen, AppPropertyNames::ShowingHomeScreen, true);
    application.Add(jumpToMaintenance, AppPropertyNames::JumpToMaintenance, false);
    application.Add(jumpToHomeScreen, AppPropertyNames::JumpToHomeScreen, false);
}

unsigned GeneralInterface::IntensityOfBacklight(int backlight) {
    return static_cast<unsigned>(DarkestBacklight - std::clamp(backlight, 0, DarkestBacklight)) /
           100;
}

int GeneralInterface::BacklightOfIntensity(unsigned percent) {
    return DarkestBacklight - 100 * static_cast<int>(std::min(percent, 100u));
}

void GeneralInterface::UpdateUserScreenIntensity() {
    userScreenIntensity->SetValue(IntensityOfBacklight(lcdBacklightBrightness->GetValue()));
}

void GeneralInterface::UpdateUserNominalScreenIntensity() {
    userNominalScreenIntensity->SetValue(
        IntensityOfBacklight(lcdDefaultBacklightBrightness->GetValue()));
}

void GeneralInterface::UpdateBacklight() {
    lcdBacklightBrightness->SetValue(BacklightOfIntensity(userScreenIntensity->GetValue()));
}

void GeneralInterface::UpdateHeadOpenError() {
    headOpenError->SetValue(printerHeadOpenError->GetValue());
}

bool GeneralInterface::NimbitReadInProgress() const {
    return !headOpenError->GetValue() && !nimbitRead->GetValue();
}

void GeneralInterface::RestartSystem() {
    GetOSAbstractionsFactory()->GetSystemControl()->Restart();
}
