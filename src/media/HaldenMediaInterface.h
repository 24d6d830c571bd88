#pragma once

#include "core/PrinterIF.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// The labels and the ribbon of a printer that also takes those without a chip: what they are,
/// where the movable label sensor stands, and how far the user has got with setting up a new roll.
class HaldenMediaInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    static std::shared_ptr<HaldenMediaInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    // What labels and ribbon are: substrateMode, ribbonMode. Smart ones tell it themselves, for
    // manual ones the user does.
    static constexpr uint32_t MediaModeUnknown() { return 0; }
    static constexpr uint32_t MediaModeSmart() { return PrinterIF::MediaModeSmart(); }
    static constexpr uint32_t MediaModeManual() { return PrinterIF::MediaModeManual(); }

    // Both together: printerOperationMode
    static constexpr uint32_t UnknownLabelUnknownRibbon() { return 0; }
    static constexpr uint32_t SmartLabelSmartRibbon() { return 1; }
    static constexpr uint32_t SmartLabelManualRibbon() { return 2; }
    static constexpr uint32_t ManualLabelSmartRibbon() { return 3; }
    static constexpr uint32_t ManualLabelManualRibbon() { return 4; }
    static constexpr uint32_t ManualLabelUnknownRibbon() { return 6; }
    static constexpr uint32_t SmartLabelDirectThermal() { return 7; }
    static constexpr uint32_t ManualLabelDirectThermal() { return 8; }

    /// Does nothing while an earlier move is pending.
    void MoveMediaSensor(int position);
    void ResetLabelSensorPosition() const;
    void PerformHaldenMediaDimensionCalibration();
    void ResetDefaults();

    Bound<UInt32Property> substrateMode =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateMode, MediaModeUnknown());
    Bound<UInt32Property> ribbonMode = Bind(FirmwareDriver::RibbonPrinterProperties::RibbonMode);
    Bound<UInt32Property> printerOperationMode =
        Bind(FirmwareDriver::PrintOperations::PrinterOperationMode);
    Bound<UInt32Property> labelRollType =
        Bind(FirmwareDriver::SubstratePrinterProperties::HaldenLabelRollType);
    Bound<UInt32Property> thermalPrintingMethod =
        Bind(FirmwareDriver::SubstratePrinterProperties::HaldenLabelThermalPrintingMethod);
    Bound<BoolProperty> headOpenError = Bind(FirmwareDriver::Error::HeadOpenError);
    Bound<BoolProperty> substrateIsDirectThermal =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsDirectThermal);
    Bound<BoolProperty> substrateIsEdgeNotched =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsEdgeNotched);
    Bound<BoolProperty> substrateIsCenterNotched =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsCenterNotched);
    Bound<BoolProperty> substrateIsOffsetNotched =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsOffsetNotched);
    Bound<BoolProperty> substrateIsGapSensed =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsGapSensed);
    Bound<BoolProperty> substrateIsStriped =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsStriped);
    Bound<BoolProperty> isSmallLabel = Bind(FirmwareDriver::General::IsSmallLabel);
    Bound<BoolProperty> readyForHaldenPrinting =
        Bind(FirmwareDriver::PrintOperations::ReadyForHaldenPrinting);
    Bound<BoolProperty> mediaTofSensorBlocked =
        Bind(FirmwareDriver::SubstratePrinterProperties::MediaTofSensorBlocked);
    Bound<BoolProperty> detectingAccessory = Bind(FirmwareDriver::General::DetectingAccessory);
    Bound<BoolProperty> detectingLabel =
        Bind(FirmwareDriver::SubstratePrinterProperties::DetectingLabel);
    Bound<BoolProperty> detectingRibbon =
        Bind(FirmwareDriver::RibbonPrinterProperties::DetectingRibbon);
    Bound<BoolProperty> mediaSensorAdjustmentDone =
        Bind(Application::HaldenMediaOperations::MediaSensorAdjustmentDone);
    Bound<BoolProperty> walkthroughStepsDone =
        Bind(Application::HaldenMediaOperations::HaldenMediaWalkthroughStepsDone);
    Bound<BoolProperty> doNotShowNewLabelRollDetected =
        Bind(Application::HaldenMediaOperations::DoNotShowNewLabelRollDetected);
    Bound<Int32Property> haldenDieCutLabelSensorPosition =
        Bind(FirmwareDriver::PrintOperations::HaldenDieCutLabelSensorPosition);
    Bound<Int32Property> haldenMediaSensorPositioningMaximum =
        Bind(FirmwareDriver::Maximum::HaldenMediaSensorPositioningMaximum);
    Bound<Int32Property> haldenMediaSensorPositioningAdjustment =
        Bind(FirmwareDriver::PrintOperations::HaldenMediaSensorPositioningAdjustment);
    Bound<BoolProperty> motionSuspended = Bind(FirmwareDriver::TrackOperation::MotionSuspended);
    Bound<BoolProperty> noLabelsInstalled = Bind(FirmwareDriver::Error::NoLabelsInstalled);
    Bound<BoolProperty> continuousMediaFreeRun =
        Bind(FirmwareDriver::General::ContinuousMediaFreeRun);
    Bound<BoolProperty> detectLeadingEdgeEnabled =
        Bind(Application::HaldenMediaOperations::DetectLeadingEdgeEnabled);
    Bound<BoolProperty> failureCalibratingLabelsError =
        Bind(FirmwareDriver::Error::FailureCalibratingLabelsError);

private:
    void OnHeadOpenErrorChanged();
    void OnMediaIsPresentChanged();
    void RefreshContinuousMediaFreeRun();
    bool RunsFree() const;
};
