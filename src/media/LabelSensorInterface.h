#pragma once

#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

#include <atomic>

/// The calibration of the label sensor. After it the printer measures manual labels anew, as soon
/// as it has detected them.
class LabelSensorInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    static std::shared_ptr<LabelSensorInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    void SetLabelSensorCalibrationState_MeasureLabelHeight() const { SendState(1); }
    void SetLabelSensorCalibrationState_AtNoLabel() const { SendState(2); }
    void SetLabelSensorCalibrationState_AtLinerOnly() const { SendState(3); }
    void SetLabelSensorCalibrationState_AtLabelOnly() const { SendState(4); }
    void SetLabelSensorCalibrationState_PerformAutoCalibration() const { SendState(5); }
    void SetLabelSensorCalibrationState_CollectRuntimeData() const { SendState(6); }
    void SetLabelSensorCalibrationState_CalibrationDone() const { SendState(7); }
    void ResetSensorIntensityFactoryDefault() const;

    void VerifyCalibration() { verifyPending = true; }
    /// Starts the measurement that a verified calibration waits for.
    void MakePrinterReadyHaldenPrinting();
    void OnHeadOpenErrorOccurred() { verifyPending = false; }

    Bound<BoolProperty> qualifiedAutoCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::ManualSubstrateQualifiedAutoCalibration);
    Bound<BoolProperty> calibrateLabelSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateMediaSensorIntensityManualMode);
    Bound<UInt32Property> calibrationDone =
        Bind(FirmwareDriver::CalibrationRoutine::MediaSensorIntensityManualModeCalibrationDone);

    // What the calibration screen shows beside its steps.
    Bound<BoolProperty> moreMenuActive =
        Bind(Application::CalibrationRoutine::SensorCalibrationMoreMenuActive);
    Bound<BoolProperty> sensorPositionActive =
        Bind(Application::CalibrationRoutine::SensorCalibrationSensorPositionActive);
    Bound<BoolProperty> labelRollTypeActive =
        Bind(Application::CalibrationRoutine::SensorCalibrationLabelRollTypeActive);
    Bound<BoolProperty> thermalTransferMethodActive =
        Bind(Application::CalibrationRoutine::SensorCalibrationThermalTransferMethodActive);

private:
    void SendState(unsigned state) const;

    Bound<UInt32Property> printerOperationMode =
        Bind(FirmwareDriver::PrintOperations::PrinterOperationMode);
    Bound<BoolProperty> mediaDetectionInvalid = Bind(FirmwareDriver::Error::MediaDetectionInvalid);
    Bound<BoolProperty> headOpenError = Bind(FirmwareDriver::Error::HeadOpenError);
    std::atomic<bool> verifyPending = false;
};
