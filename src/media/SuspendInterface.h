#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// Holds the printer's motion and its media detection while a calibration drives the printer. The
/// members tell what the printer reports; the commands change none of them.
class SuspendInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    void SuspendMotion() const { RequestMotionSuspension(true); }
    void ResumeMotion() const { RequestMotionSuspension(false); }
    void SuspendMediaDetection() const {
        Send(FirmwareDriver::PrintOperations::SuspendMediaDetection, true);
    }
    void ResumeMediaDetection() const {
        Send(FirmwareDriver::PrintOperations::SuspendMediaDetection, false);
    }
    void ReInitTrack() const { Send(FirmwareDriver::TrackOperation::ResetTrack, true); }

    Bound<BoolProperty> motionSuspended = Bind(FirmwareDriver::TrackOperation::MotionSuspended);
    Bound<BoolProperty> gpioInterlock = Bind(FirmwareDriver::Gpio::GpioInterlock);
    Bound<BoolProperty> mediaDetectionSuspended =
        Bind(FirmwareDriver::PrintOperations::SuspendMediaDetection);
    Bound<BoolProperty> resetTrack = Bind(FirmwareDriver::TrackOperation::ResetTrack);

private:
    void RequestMotionSuspension(bool suspended) const {
        Send(FirmwareDriver::TrackOperation::RequestMotionSuspension, suspended);
    }
};
