#pragma once

#include "accessories/PrinterAccessoryMode.h"
#include "property/Mirror.h"

/// What stands behind the printhead, for QML.
class KQPrinterAccessoryMode : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPrinterAccessoryMode, PrinterAccessoryMode)
    KQ_MIRROR(int, currentMode, mode, -1)
    KQ_MIRROR(uint, peelAndPresentMode, peelAndPresentMode)
    KQ_MIRROR(int, tearOffOffsetInMils, tearOffOffset)
    KQ_MIRROR(int, peelOffOffsetInMils, peelOffOffset)
    KQ_MIRROR(uint, backFeedDelayInMilliSeconds, backfeedDelay)
    KQ_MIRROR(int, cutOffsetInMils, cutOffset)
    KQ_MIRROR(bool, tearBarEnabled, tearBarEnabled)
    KQ_MIRROR(bool, peelModuleEnabled, peelModuleEnabled)
    KQ_MIRROR(bool, autoCutterEnabled, autoCutterEnabled)
    KQ_MIRROR(bool, internalRewinderEnabled, internalRewinderEnabled)
    KQ_MIRROR(bool, peelModeAutoNextEnabled, peelModeAutoNextEnabled)
    KQ_MIRROR(uint, enumeratedAccessories, enumeratedAccessories)
    KQ_MIRROR(uint, postPrintAccessoryType, postPrintAccessoryType)
    KQ_MIRROR(bool, waitingPeelLabelTaken, waitingPeelLabelTaken)
    KQ_MIRROR(bool, labelTakenSensorBlocked, labelTakenSensorBlocked)
    KQ_MIRROR(bool, cancelAutoNextJobUserAction, cancelAutoNextJobUserAction)
    KQ_MIRROR(bool, allowUserPrintOnDemandToggle, allowUserPrintOnDemandToggle)
    KQ_MIRROR(bool, newCutterNeedsDistanceCalibration, newCutterNeedsDistanceCalibration)
    KQ_MIRROR(bool, walkthroughCutterDistanceCalibration, walkthroughCutterDistanceCalibration)
    KQ_MIRROR(bool, showNewCutterInstalled, showNewCutterInstalled)
    KQ_MIRROR(bool, newPrintheadNeedsDistanceCalibration, newPrintheadNeedsDistanceCalibration)
    KQ_MIRROR(bool, showNewPrintheadInstalled, showNewPrintheadInstalled)
    KQ_MIRROR(bool, walkthroughPrintheadDistanceCalibration,
              walkthroughPrintheadDistanceCalibration)
    KQ_MIRROR(uint, cutterDistanceCalibrationState, cutterDistanceCalibrationState)
    KQ_MIRROR(bool, accessoryNotAttached, accessoryNotAttached)
    KQ_MIRROR(bool, substrateStallError, substrateStallError)
    KQ_MIRROR(bool, monitorPeelLabelTakenSensor, peelLabelDetectorTest)
    KQ_MIRROR(uint, userOffsetMaxInMils, userOffsetMaxInMils)
    KQ_MIRROR(bool, enablePrintingCutMark, enablePrintingCutMark)
    KQ_MIRROR(bool, perfCutPrintFeatureForwardOnly, perfCutPrintFeatureForwardOnly)
    KQ_MIRROR(bool, isPrinting, isPrinting)
    KQ_MIRROR(uint, dcCutterCuttingType, dcCutterCuttingType)
    KQ_WATCH(endCutterSubType, TellAccessory)
    KQ_COMMAND(performCutterDistanceCalibration, PerformCutterDistanceCalibration)
    KQ_COMMAND(resetDefaultsPrintModeSettings, ResetDefaultsPrintModeSettings)

public:
    using QObject::QObject;

    Q_INVOKABLE bool playButtonPressed() const;
    Q_INVOKABLE uint getDefaultBackfeedDelayMS() const;
    Q_INVOKABLE bool isPostPrintAccessoryInstalled() const;
    Q_INVOKABLE bool isPerforatedCutterDetected() const;

private:
    /// So that pages ask again which cutter it is.
    void TellAccessory() { Q_EMIT postPrintAccessoryTypeChanged(postPrintAccessoryType()); }
};
