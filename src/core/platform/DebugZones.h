#pragma once

#include "engine/PropertyManager.h"

// Which areas write diagnostic output.
extern bool debugZoneAccelerometer, debugZoneAutoAlignment, debugZoneBT, debugZoneBackfeed,
    debugZoneBattery, debugZoneBootTiming, debugZoneColorPrinting, debugZoneDeInit, debugZoneError,
    debugZoneFpga, debugZoneFpgaPrinthead, debugZoneHeadlessUi, debugZoneInfo, debugZoneInit,
    debugZoneInkCartridgeMemory, debugZoneInkjetImagePipeline, debugZoneIotManager,
    debugZoneJobTransfer, debugZoneLabelPageManager, debugZoneLeadingEdgePosDevice,
    debugZoneLeakTracking, debugZoneMaintenanceTimer, debugZoneManufacturing, debugZoneMover,
    debugZoneMoverCarriage, debugZoneMoverFeed, debugZoneNetwork, debugZoneNimbit,
    debugZonePerformanceLogging, debugZonePolyLineRotation, debugZonePower, debugZonePrintJob,
    debugZonePrinterAnalytics, debugZonePrintheadLifter, debugZonePrintheadMaintenance,
    debugZonePrintheadPosDevice, debugZoneProperty, debugZonePropertyWarning,
    debugZoneQmlWarningsErrors, debugZoneQsl, debugZoneRamp, debugZoneRegisterPosDevice,
    debugZoneRfId, debugZoneRfidEncoderPosDevice, debugZoneRollFeed, debugZoneSQAMonitor,
    debugZoneSSL, debugZoneShuttleMover, debugZoneTest, debugZoneThreadIds, debugZoneTrack,
    debugZoneTrackLog, debugZoneUpgrade, debugZoneUsb, debugZoneVOXL, debugZoneWJImport,
    debugZoneWarning, debugZoneXYCut;

/// Makes the zones switchable from outside, as properties of the application.
namespace DebugZoneSetupHelper {
/// Archived values take effect at once.
void SetupDebugZones(const std::shared_ptr<PropertyManager> &manager);
void SetupTrackDebugZone(PropertyManager &manager);
/// Follows the zones that are registered already.
void ConnectDebugZones(const std::shared_ptr<PropertyManager> &manager);
} // namespace DebugZoneSetupHelper
