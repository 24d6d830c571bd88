#pragma once

#include "media/HaldenMediaInterface.h"
#include "property/Mirror.h"

/// A constant of the model; 0 while none is bound.
#define KQ_MEDIA_CODE(name, Code)                                                                  \
    Q_INVOKABLE uint name() const { return model.Get() ? HaldenMediaInterface::Code() : 0; }

/// The handling of labels and ribbon for QML.
class KQHaldenMediaInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQHaldenMediaInterface, HaldenMediaInterface)
    KQ_MIRROR(uint, substrateMode, substrateMode)
    KQ_MIRROR(uint, ribbonMode, ribbonMode)
    KQ_MIRROR(uint, printerOperationMode, printerOperationMode)
    KQ_MIRROR(bool, headOpenError, headOpenError)
    KQ_MIRROR(bool, substrateIsDirectThermal, substrateIsDirectThermal)
    KQ_MIRROR(bool, substrateIsEdgeNotched, substrateIsEdgeNotched)
    KQ_MIRROR(bool, substrateIsCenterNotched, substrateIsCenterNotched)
    KQ_MIRROR(bool, substrateIsOffsetNotched, substrateIsOffsetNotched)
    KQ_MIRROR(bool, substrateIsGapSensed, substrateIsGapSensed)
    KQ_MIRROR(bool, substrateIsStriped, substrateIsStriped)
    KQ_MIRROR(bool, substrateIsSmallLabel, isSmallLabel)
    KQ_MIRROR(bool, mediaIsPresent, mediaTofSensorBlocked)
    KQ_MIRROR(bool, detectingAccessory, detectingAccessory)
    KQ_MIRROR(bool, detectingLabel, detectingLabel)
    KQ_MIRROR(bool, detectingRibbon, detectingRibbon)
    KQ_MIRROR(bool, mediaSensorAdjustmentDone, mediaSensorAdjustmentDone)
    KQ_MIRROR(bool, walkthroughStepsDone, walkthroughStepsDone)
    KQ_MIRROR(bool, doNotShowNewLabelRollDetected, doNotShowNewLabelRollDetected)
    KQ_MIRROR(uint, labelRollType, labelRollType)
    KQ_MIRROR(uint, thermalPrintingMethod, thermalPrintingMethod)
    KQ_MIRROR(int, labelSensorCurrentPosition, haldenDieCutLabelSensorPosition)
    KQ_MIRROR(int, labelSensorMaxPosition, haldenMediaSensorPositioningMaximum)
    KQ_MIRROR(int, adjustLabelSensorPosition, haldenMediaSensorPositioningAdjustment)
    KQ_MIRROR(bool, readyForHaldenPrinting, readyForHaldenPrinting)
    KQ_MIRROR(bool, detectLeadingEdgeEnabled, detectLeadingEdgeEnabled)
    KQ_MIRROR(bool, failureCalibratingLabelsError, failureCalibratingLabelsError)
    KQ_COMMAND(performHaldenMediaDimensionCalibration, PerformHaldenMediaDimensionCalibration)
    KQ_COMMAND(resetDefaults, ResetDefaults)
    KQ_COMMAND(resetLabelSensorPosition, ResetLabelSensorPosition)

public:
    using QObject::QObject;

    KQ_MEDIA_CODE(mediaModeSmart, MediaModeSmart)
    KQ_MEDIA_CODE(mediaModeManual, MediaModeManual)
    KQ_MEDIA_CODE(mediaModeUnknown, MediaModeUnknown)
    KQ_MEDIA_CODE(smartLabelSmartRibbon, SmartLabelSmartRibbon)
    KQ_MEDIA_CODE(smartLabelManualRibbon, SmartLabelManualRibbon)
    KQ_MEDIA_CODE(smartLabelDirectThermal, SmartLabelDirectThermal)
    KQ_MEDIA_CODE(manualLabelSmartRibbon, ManualLabelSmartRibbon)
    KQ_MEDIA_CODE(manualLabelManualRibbon, ManualLabelManualRibbon)
    KQ_MEDIA_CODE(manualLabelDirectThermal, ManualLabelDirectThermal)
    KQ_MEDIA_CODE(manualLabelUnknownRibbon, ManualLabelUnknownRibbon)
    KQ_MEDIA_CODE(unknownLabelUnknownRibbon, UnknownLabelUnknownRibbon)

    Q_INVOKABLE void moveMediaSensor(int position) {
        if (const auto media = model.Get())
            media->MoveMediaSensor(position);
    }
};
