#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// The calibration of the leading-edge sensor, as a page drives it.
class LeadingEdgeSensorInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    void ResetLeadingEdgeUserSaturatedIntensityFactoryDefault() const {
        namespace Routine = FirmwareDriver::CalibrationRoutine;
        Send(Routine::LeadingEdgeUserSaturatedIntensityResetFactoryDefault, true);
    }

    Bound<BoolProperty> calibrationDone =
        Bind(FirmwareDriver::CalibrationRoutine::LeadingEdgeSensorCalibrationDone);
    Bound<BoolProperty> calibrate =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateLeadingEdgeSensor);
    Bound<UInt32Property> calibrationMode =
        Bind(FirmwareDriver::CalibrationRoutine::LeadingEdgeSensorCalibrationMode);
    Bound<BoolProperty> saturatedIntensityValid =
        Bind(FirmwareDriver::CalibrationRoutine::LeadingEdgeCalibratedSaturatedIntensityValid);
    /// True for a moment once the printer obeys: the command itself leaves it as it is.
    Bound<BoolProperty> reset = Bind(
        FirmwareDriver::CalibrationRoutine::LeadingEdgeUserSaturatedIntensityResetFactoryDefault);
};
