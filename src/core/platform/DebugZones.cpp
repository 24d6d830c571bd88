#include "core/platform/DebugZones.h"

#include "PropertyGroupStrings.h"
#include "PropertyGroups.h"
#include "PropertyNameStrings.h"
#include "PropertyNames.h"
#include "engine/BoolProperty.h"
#include "property/DisplayTexts.h"
#include "property/StringProperty.h"

#include <atomic>

bool debugZoneError = true, debugZoneWarning = true, debugZoneBootTiming = true,
     debugZoneUpgrade = true, debugZoneSQAMonitor = true, debugZonePrintheadLifter = true;

bool debugZoneAccelerometer, debugZoneAutoAlignment, debugZoneBT, debugZoneBackfeed,
    debugZoneBattery, debugZoneColorPrinting, debugZoneDeInit, debugZoneFpga,
    debugZoneFpgaPrinthead, debugZoneHeadlessUi, debugZoneInfo, debugZoneInit,
    debugZoneInkCartridgeMemory, debugZoneInkjetImagePipeline, debugZoneIotManager,
    debugZoneJobTransfer, debugZoneLabelPageManager, debugZoneLeadingEdgePosDevice,
    debugZoneLeakTracking, debugZoneMaintenanceTimer, debugZoneManufacturing, debugZoneMover,
    debugZoneMoverCarriage, debugZoneMoverFeed, debugZoneNetwork, debugZoneNimbit,
    debugZonePerformanceLogging, debugZonePolyLineRotation, debugZonePower, debugZonePrintJob,
    debugZonePrinterAnalytics, debugZonePrintheadMaintenance, debugZonePrintheadPosDevice,
    debugZoneProperty, debugZonePropertyWarning, debugZoneQmlWarningsErrors, debugZoneQsl,
    debugZoneRamp, debugZoneRegisterPosDevice, debugZoneRfId, debugZoneRfidEncoderPosDevice,
    debugZoneRollFeed, debugZoneSSL, debugZoneShuttleMover, debugZoneTest, debugZoneThreadIds,
    debugZoneTrack, debugZoneTrackLog, debugZoneUsb, debugZoneVOXL, debugZoneWJImport,
    debugZoneXYCut;

struct Zone {
    bool &flag;
    const std::string &name;
};

static const Zone switchableZones[] = {
    {debugZoneError, PropertyNames::DebugZoneError},
    {debugZoneWarning, PropertyNames::DebugZoneWarning},
    {debugZoneInfo, PropertyNames::DebugZoneInfo},
    {debugZoneProperty, PropertyNames::DebugZoneProperty},
    {debugZonePropertyWarning, PropertyNames::DebugZonePropertyWarning},
    {debugZoneDeInit, PropertyNames::DebugZoneDeInit},
    {debugZoneVOXL, PropertyNames::DebugZoneVOXL},
    {debugZoneUsb, PropertyNames::DebugZoneUsb},
    {debugZonePrintJob, PropertyNames::DebugZonePrintJob},
    {debugZoneBattery, PropertyNames::DebugZoneBattery},
    {debugZonePower, PropertyNames::DebugZonePower},
    {debugZoneRamp, PropertyNames::DebugZoneRamp},
    {debugZoneInit, PropertyNames::DebugZoneInit},
    {debugZoneManufacturing, PropertyNames::DebugZoneManufacturing},
    {debugZoneMover, PropertyNames::DebugZoneMover},
    {debugZoneLeakTracking, PropertyNames::DebugZoneLeakTracking},
    {debugZoneThreadIds, PropertyNames::DebugZoneThreadIds},
    {debugZoneQsl, PropertyNames::DebugZoneQsl},
    {debugZoneBT, PropertyNames::DebugZoneBT},
    {debugZonePerformanceLogging, PropertyNames::DebugZonePerformanceLogging},
    {debugZoneSSL, PropertyNames::DebugZoneSSL},
    {debugZoneBootTiming, PropertyNames::DebugZoneBootTiming},
    {debugZoneUpgrade, PropertyNames::DebugZoneUpgrade},
    {debugZoneNetwork, PropertyNames::DebugZoneNetwork},
    {debugZoneNimbit, PropertyNames::DebugZoneNimbit},
    {debugZoneAccelerometer, PropertyNames::DebugZoneAccelerometer},
    {debugZoneSQAMonitor, PropertyNames::DebugZoneSQAMonitor},
};

static void Follow(bool &flag, BoolProperty &property) {
    const auto copyValue = [&flag](const BoolProperty &zone) {
        std::atomic_ref(flag).store(zone.GetValue(), std::memory_order_relaxed);
    };
    property.AddCallback([copyValue](const std::shared_ptr<Property> &zone) {
        copyValue(static_cast<BoolProperty &>(*zone));
    });
    copyValue(property);
}

static void CreateDebugZone(PropertyManager &manager, const Zone &zone) {
    const auto property = std::make_shared<BoolProperty>(
        zone.flag, zone.name, std::string(DisplayTextOfName(zone.name)), PropertyGroups::DebugZone,
        PropertyGroupStrings::DebugZone);
    manager.RegisterArchivedProperty(property);
    Follow(zone.flag, *property);
}

void DebugZoneSetupHelper::SetupDebugZones(const std::shared_ptr<PropertyManager> &manager) {
    for (const Zone &zone : switchableZones)
        CreateDebugZone(*manager, zone);

    const auto serialText = std::make_shared<StringProperty>(
        "", PropertyNames::SerialDebugString, PropertyNameStrings::SerialDebugString,
        PropertyGroups::DebugZone, PropertyGroupStrings::DebugZone);
    // Each text written to it is consumed.
    serialText->AddCallback(
        [](const std::shared_ptr<Property> &text) { text->SetValueFromStringNoEvent(""); });
    manager->RegisterProperty(serialText);
}

void DebugZoneSetupHelper::SetupTrackDebugZone(PropertyManager &manager) {
    CreateDebugZone(manager, {debugZoneTrack, PropertyNames::DebugZoneTrack});
    CreateDebugZone(manager, {debugZoneTrackLog, PropertyNames::DebugZoneTrackLog});
}

void DebugZoneSetupHelper::ConnectDebugZones(const std::shared_ptr<PropertyManager> &manager) {
    for (const Zone &zone : switchableZones) {
        if (&zone.flag == &debugZoneNimbit || &zone.flag == &debugZoneSQAMonitor)
            continue;
        if (const auto property =
                manager->GetProperty<BoolProperty>(zone.name, PropertyGroups::DebugZone))
            Follow(zone.flag, *property);
    }
}
