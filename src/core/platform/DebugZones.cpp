#include "core/platform/DebugZones.h"

#include "properties/Application.h"
#include "property/DisplayTexts.h"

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

using namespace Application::DebugZone;

struct Zone {
    bool &flag;
    const PropertyRow<BoolProperty> &row;
};

static const Zone switchableZones[] = {
    {debugZoneError, DebugZoneError},
    {debugZoneWarning, DebugZoneWarning},
    {debugZoneInfo, DebugZoneInfo},
    {debugZoneProperty, DebugZoneProperty},
    {debugZonePropertyWarning, DebugZonePropertyWarning},
    {debugZoneDeInit, DebugZoneDeInit},
    {debugZoneVOXL, DebugZoneVOXL},
    {debugZoneUsb, DebugZoneUsb},
    {debugZonePrintJob, DebugZonePrintJob},
    {debugZoneBattery, DebugZoneBattery},
    {debugZonePower, DebugZonePower},
    {debugZoneRamp, DebugZoneRamp},
    {debugZoneInit, DebugZoneInit},
    {debugZoneManufacturing, DebugZoneManufacturing},
    {debugZoneMover, DebugZoneMover},
    {debugZoneLeakTracking, DebugZoneLeakTracking},
    {debugZoneThreadIds, DebugZoneThreadIds},
    {debugZoneQsl, DebugZoneQsl},
    {debugZoneBT, DebugZoneBT},
    {debugZonePerformanceLogging, DebugZonePerformanceLogging},
    {debugZoneSSL, DebugZoneSSL},
    {debugZoneBootTiming, DebugZoneBootTiming},
    {debugZoneUpgrade, DebugZoneUpgrade},
    {debugZoneNetwork, DebugZoneNetwork},
    {debugZoneNimbit, DebugZoneNimbit},
    {debugZoneAccelerometer, DebugZoneAccelerometer},
    {debugZoneSQAMonitor, DebugZoneSQAMonitor},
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

/// Each connection makes them anew.
template <typename P> static auto MakeProperty(const PropertyRow<P> &row, ValueOf<P> value) {
    return std::make_shared<P>(std::move(value), row.name, std::string(DisplayTextOfName(row.name)),
                               row.group, std::string(DisplayTextOfGroup(row.group)));
}

static void CreateDebugZone(PropertyManager &manager, const Zone &zone) {
    const auto property = MakeProperty(zone.row, zone.flag);
    manager.RegisterArchivedProperty(property);
    Follow(zone.flag, *property);
}

void DebugZoneSetupHelper::SetupDebugZones(const std::shared_ptr<PropertyManager> &manager) {
    for (const Zone &zone : switchableZones)
        CreateDebugZone(*manager, zone);

    const auto serialText = MakeProperty(SerialDebugString, "");
    // Each text written to it is consumed.
    serialText->AddCallback(
        [](const std::shared_ptr<Property> &text) { text->SetValueFromStringNoEvent(""); });
    manager->RegisterProperty(serialText);
}

void DebugZoneSetupHelper::SetupTrackDebugZone(PropertyManager &manager) {
    CreateDebugZone(manager, {debugZoneTrack, DebugZoneTrack});
    CreateDebugZone(manager, {debugZoneTrackLog, DebugZoneTrackLog});
}

void DebugZoneSetupHelper::ConnectDebugZones(const std::shared_ptr<PropertyManager> &manager) {
    for (const Zone &zone : switchableZones) {
        if (&zone.flag == &debugZoneNimbit || &zone.flag == &debugZoneSQAMonitor)
            continue;
        if (const auto property = manager->GetProperty<BoolProperty>(zone.row.name, zone.row.group))
            Follow(zone.flag, *property);
    }
}
