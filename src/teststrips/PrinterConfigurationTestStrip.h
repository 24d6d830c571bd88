/*
 * Gives the readings for the settings strip as typed getters. They go through Held, naming a
 * property and the value to use when none is held, so they do not wait for the printer; LookUp
 * fetches in the background what is still lacking and then sets lookedUp. Units remain those of
 * the property, and ConfigurationLines.cpp turns them into text. A few flags are kept here as
 * well, because the page sets them and the strip needs them later.
 */
#pragma once

#include "core/PrinterIF.h"
#include "core/platform/TaskQueue.h"
#include "media/PrintPositionInterface.h"
#include "properties/BluetoothDriver.h"
#include "properties/JobHandler.h"
#include "properties/NetworkConfigManager.h"
#include "properties/SystemManager.h"
#include "properties/ZplHost.h"
#include "teststrips/TestStrip.h"

/// What the strip with the printer's settings is made from.
class PrinterConfigurationTestStrip : public TestStrip {
public:
    // The one way to make an instance. The client may be null, in which case LookUp does nothing,
    // and so may the position, in which case the Y offset is 0.
    static std::shared_ptr<PrinterConfigurationTestStrip>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client, const std::shared_ptr<MediaModel> &media,
           const std::shared_ptr<PrintPositionInterface> &position,
           const std::shared_ptr<ZPLPrintJobInterface> &sender);

    /// Asks the printer for what the strips show and no other model holds, beside the GUI's thread.
    /// From then on the client holds it.
    void LookUp();
    // Set at the end of the queued task, so its change comes from the queue and not from the
    // caller of LookUp.
    std::shared_ptr<TriggerProperty> lookedUp =
        std::make_shared<TriggerProperty>(false, "", "", "", "");

    static std::string GetSystemDateTime() { return GetDateTime(); }

    std::string GetHostName() const {
        return Held(NetworkConfigManager::General::HostName, "NOT-SET");
    }
    // The fallback is spelled like NotAvailable, which the strip's builder compares with to leave
    // out the unit. The two must stay the same text.
    std::string GetIPAddress() const {
        return Held(NetworkConfigManager::Adapterdm0::IpAddress, "---");
    }
    std::string GetSubnetMask() const {
        return Held(NetworkConfigManager::Adapterdm0::SubnetMask, "---");
    }
    std::string GetGateWay() const {
        return Held(NetworkConfigManager::Adapterdm0::Gateway, "---");
    }
    std::string GetMacAddr() const {
        return Held(NetworkConfigManager::Adapterdm0::MacAddress, "---");
    }
    // Unlike the other network flags, DHCP counts as on while nothing is known.
    bool GetDhcpIsEnabled() const {
        return Held(NetworkConfigManager::Adapterdm0::IsDHCPEnabled, true);
    }
    bool GetEthernetIsConnected() const {
        return Held(NetworkConfigManager::Adapterdm0::IsConnected, false);
    }
    std::string GetWifiIPAddress() const {
        return Held(NetworkConfigManager::Adapterwlan0::IpAddress, "---");
    }
    std::string GetWifiSubnetMask() const {
        return Held(NetworkConfigManager::Adapterwlan0::SubnetMask, "---");
    }
    std::string GetWifiGateWay() const {
        return Held(NetworkConfigManager::Adapterwlan0::Gateway, "---");
    }
    std::string GetWifiMacAddr() const {
        return Held(NetworkConfigManager::Adapterwlan0::MacAddress, "---");
    }
    bool GetWifiDhcpIsEnabled() const {
        return Held(NetworkConfigManager::Adapterwlan0::IsDHCPEnabled, true);
    }
    bool GetWifiIsEnabled() const {
        return Held(NetworkConfigManager::Adapterwlan0::EnableWirelessNetwork, false);
    }
    // 9100 is the customary port for raw printing.
    unsigned GetRawPort() const {
        return Held(NetworkConfigManager::PrintOperations::PrintJobRequestPortNumber, 9100);
    }
    bool GetBluetoothIsEnabled() const {
        return Held(BluetoothDriver::Bluetooth::BluetoothEnabled, false);
    }
    std::string GetBluetoothMac() const {
        return Held(BluetoothDriver::Bluetooth::BluetoothMacAddress, "---");
    }

    // Can also be "MANUAL", which LabelsLeft takes as a roll without a known remainder.
    std::string GetSubstratePartNumber() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::SubstratePartNumber, "---");
    }
    bool GetSubstrateIsContinuous() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::SubstrateIsContinuous, false);
    }
    bool GetSubstrateIsStriped() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::SubstrateIsStriped, false);
    }
    // The three notch flags are read for detected rolls; a manual roll has the single Notched
    // setting below.
    bool GetSubstrateIsEdgeNotched() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::SubstrateIsEdgeNotched, false);
    }
    bool GetSubstrateIsCenterNotched() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::SubstrateIsCenterNotched, false);
    }
    bool GetSubstrateIsGapSensed() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::SubstrateIsGapSensed, false);
    }
    bool GetSubstrateIsOffsetNotched() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::SubstrateIsOffsetNotched, false);
    }
    bool GetSubstrateIsDirectThermal() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::SubstrateIsDirectThermal, false);
    }
    bool IsManualLabelRollTypeNotched() const { return IsManualRollType(ManualLabels::Notched); }
    bool IsManualLabelRollTypeGaped() const { return IsManualRollType(ManualLabels::Gap); }
    bool IsManualLabelRollTypeStriped() const { return IsManualRollType(ManualLabels::BlackMark); }
    // With no setting held, thermal transfer is assumed and this gives false.
    bool IsManualSubstrateDirectThermal() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::HaldenLabelThermalPrintingMethod,
                    ManualLabels::ThermalTransfer) == ManualLabels::DirectThermal;
    }
    // A percentage. 0 stands for an empty roll and for an unknown one alike, so callers decide
    // separately whether the figure means anything.
    unsigned GetMediaRemaining() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::SubstrateRemainingPercent, 0);
    }
    bool GetDoNotShowNewLabelRollDetected() const {
        return Held(Application::HaldenMediaOperations::DoNotShowNewLabelRollDetected, true);
    }
    // Not the opposite of IsRibbonSmart: a mode that matches neither constant makes both false.
    bool IsRibbonManual() const {
        return Held(FirmwareDriver::RibbonPrinterProperties::RibbonMode, 0) ==
               PrinterIF::MediaModeManual();
    }
    bool IsRibbonSmart() const {
        return Held(FirmwareDriver::RibbonPrinterProperties::RibbonMode, 0) ==
               PrinterIF::MediaModeSmart();
    }
    unsigned GetRibbonRemaining() const {
        return Held(FirmwareDriver::RibbonPrinterProperties::RibbonRemainingPercent, 0);
    }
    std::string GetRibbonPartNumber() const {
        return Held(FirmwareDriver::RibbonPrinterProperties::RibbonPartNumber, "---");
    }

    unsigned GetPrintSpeed() const {
        return Held(FirmwareDriver::General::UserPrintSpeedInMilsPerSec, 0);
    }
    // RollType's neighbour Pressure knows 40, 60 and 80; the fallback 0 is therefore written as
    // unknown.
    unsigned GetUserPrintheadPressure() const {
        return Held(FirmwareDriver::General::UserPrintheadPressure, 0);
    }
    int GetUserXOffsetInMil() const { return Held(FirmwareDriver::General::UserXOffsetInMils, 0); }
    // Comes from the position object, unlike the X offset, which is a held property.
    int GetUserYOffsetInMil() const { return position ? position->GetUserYOffsetInMils() : 0; }
    unsigned GetBackFeedDealy() const {
        return Held(Application::PrinterAccessoryOperations::BackfeedDelayInMs, 0);
    }
    // This and the next two are signed mils. AccessoryOffset picks the one that fits the accessory
    // mounted.
    int GetUserTearOffsetInMils() const {
        return Held(Application::PrinterAccessoryOperations::UserTearOffAdjustmentInMils, 0);
    }
    int GetUserCutOffsetInMils() const {
        return Held(Application::PrinterAccessoryOperations::UserCutOffAdjustmentInMils, 0);
    }
    int GetUserPeelOffsetInMils() const {
        return Held(Application::PrinterAccessoryOperations::UserPeelOffAdjustmentInMils, 0);
    }
    // The fallback 2 is the code that CutPosition writes as "Never". The upper 16 bits may be set;
    // CutPosition masks them off.
    unsigned GetCutPostion() const { return Held(JobHandler::General::SubstrateCutPosition, 2); }
    // Zero is written as a full cut and any other value as a perforating one; the same holds for
    // the cut after a set.
    unsigned GetEndOfJobCutType() const {
        return Held(Application::PrintOperations::EndOfJobCutType, 0);
    }
    unsigned GetCutAfterSetCutType() const {
        return Held(Application::PrintOperations::CutAfterSetCutType, 0);
    }
    bool GetPrintInDemand() const {
        return Held(Application::PrintingPreferences::PrintOnDemandToggle, false);
    }
    bool GetDisablePrintheadLift() const {
        return Held(FirmwareDriver::TrackOperation::DisablePrintheadLift, false);
    }
    unsigned GetPrintheadTemp() const { return Held(Application::PollingList::PrintHeadTemp, 0); }
    double GetPrintheadVoltage() const {
        return Held(Application::PollingList::PrintHeadVoltage, 0);
    }

    unsigned GetTotalCutCycles() const { return Held(FirmwareDriver::General::LifeTimeCuts, 0); }
    unsigned GetLifeTimePrintJobsCount() const {
        return Held(FirmwareDriver::General::LifeTimePrintJobsCount, 0);
    }
    unsigned GetLifetimeLabelsPrinted() const {
        return Held(FirmwareDriver::AnalyticsLifetime::LifetimeLabelsPrinted, 0);
    }
    double GetLifeTimeFeetPrinted() const {
        return Held(FirmwareDriver::AnalyticsLifetime::LifetimeFeetPrinted, 0);
    }
    unsigned GetPrintHeadMaintenanceReminderInterval() const {
        return Held(FirmwareDriver::General::PrintheadMaintenanceReminderInterval, 0);
    }
    unsigned GetCutterMaintenanceReminderInterval() const {
        return Held(FirmwareDriver::General::CutterMaintenanceReminderInterval, 0);
    }
    // In minutes, where 0 means never; PowerSaveTime writes it so.
    unsigned GetSleepTimerAcPower() const {
        return Held(FirmwareDriver::General::SleepTimeOnAcPower, 0);
    }
    bool GetAdminPasswordEnabled() const {
        return Held(SystemManager::General::AdminPasswordEnabled, false);
    }
    // An index into the names in TimeZone; the fallback 0 gives "UTC".
    unsigned GetCurrentTimeZone() const { return Held(SystemManager::General::SystemTimeZone, 0); }
    // Empty while unknown, which IsStoringInternally relies on.
    std::string GetStoredJobsPath() const {
        return Held(JobHandler::PrintOperations::PathToStoredJobs, "");
    }
    bool IsStoringInternally() const;

    unsigned GetUserScreenIntensity() const {
        return Held(Application::DisplayPreferences::UserScreenIntensity, 2000);
    }
    bool GetHourFormat24() const {
        return Held(Application::DisplayPreferences::HourFormat24, false);
    }
    std::string GetCurrentDateFormat() const {
        return Held(Application::DisplayPreferences::DateFormat, "MM/DD/YYYY");
    }
    // Locales separated by commas; Keyboards shortens a list of more than three.
    std::string GetVirtualKeyboardLocales() const {
        return Held(Application::DisplayPreferences::VirtualKeyboardLocales, "en_US");
    }
    // 1 stands for millimetres; any other value, the fallback included, means inches. Both the
    // figures and UnitFor depend on this, so they change together.
    bool IsMeasurementUnitMM() const {
        return Held(Application::DisplayPreferences::MeasurementUnit, 0) == 1;
    }
    bool GetShowPlatenMismatchError() const {
        return Held(Application::DisplayPreferences::ShowPlatenMismatchError, false);
    }
    bool GetShowRibbonWidthMismatchError() const {
        return Held(Application::DisplayPreferences::ShowRibbonWidthMismatchError, false);
    }
    // In mils, whatever the name suggests, as is the height below.
    unsigned GetHaldenLabelWidthZpl() const {
        return Held(Application::SubstratePrinterProperties::HaldenLabelWidthInMils, 0);
    }
    unsigned GetHaldenLabelHeightZpl() const {
        return Held(Application::SubstratePrinterProperties::HaldenLabelHeightInMils, 0);
    }
    /// Also while a strip prints with another one.
    unsigned GetUserEmulatedDpi() const {
        // Zero means that no strip has put a value aside. With 300 kept and 600 now set for the
        // strip, the user's 300 is returned.
        const unsigned kept = Held(Application::PrintOperations::ZplDpiBeforeStrip, 0);
        return kept ? kept : Held(ZplHost::PrintOperations::ZPLEmulatedDpi, 0);
    }

    // Reads and remembers in one step, so calling it changes what GetShowWrongLabelWarningForPrint
    // gives.
    bool GetShowWrongLabelWarning() {
        return showWrongLabel = Held(Application::PrintOperations::ShowWrongLabelWarning, false);
    }
    /// What the page showed last.
    bool GetShowWrongLabelWarningForPrint() const { return showWrongLabel; }

    // Flags of the page, on the GUI thread.
    void SetPrintheadAutoLiftDisabled(bool disabled) { autoLiftDisabled = disabled; }
    bool GetPrintheadAutoLiftDisabled() const { return autoLiftDisabled; }
    // Affects the page's texts; the strip is built in English regardless.
    void EnableTranslation(bool enabled) { translation = enabled; }
    bool IsTranslationEnabled() const { return translation; }

private:
    // Private, so that instances come from Create and are held as TaskQueue::Hold arranges.
    PrinterConfigurationTestStrip(const std::shared_ptr<PropertyManager> &manager,
                                  const std::shared_ptr<VOXLServerAgent> &client,
                                  const std::shared_ptr<MediaModel> &media,
                                  std::shared_ptr<PrintPositionInterface> position,
                                  const std::shared_ptr<ZPLPrintJobInterface> &sender)
        : TestStrip(manager, client, media, sender), position(std::move(position)) {}

    // May be null.
    const std::shared_ptr<PrintPositionInterface> position;
    bool autoLiftDisabled = false;
    // Stays false until the page has asked for the warning once.
    bool showWrongLabel = false;
    bool translation = true;

public:
    // Declared last, so it is destroyed first, while lookedUp, which its tasks use, still exists.
    // A member that a task needs belongs above it.
    TaskQueue tasks{3};
};
