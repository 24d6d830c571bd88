#include "media/LabelSensorInterface.h"

#include "media/HaldenMediaInterface.h"
#include "property/Watch.h"

std::shared_ptr<LabelSensorInterface>
LabelSensorInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                             const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = std::make_shared<LabelSensorInterface>(manager, client);
    Watch(model, model->mediaDetectionInvalid, [](LabelSensorInterface &sensor) {
        if (!sensor.mediaDetectionInvalid->GetValue())
            sensor.MakePrinterReadyHaldenPrinting();
    });
    Watch(model, model->headOpenError, [](LabelSensorInterface &sensor) {
        if (sensor.headOpenError->GetValue())
            sensor.OnHeadOpenErrorOccurred();
    });
    return model;
}

void LabelSensorInterface::ResetSensorIntensityFactoryDefault() const {
    Send(FirmwareDriver::CalibrationRoutine::ManualSensorIntensityResetFactoryDefault, true);
}

void LabelSensorInterface::MakePrinterReadyHaldenPrinting() {
    if (!verifyPending.exchange(false))
        return;
    // Only the low byte is the combination.
    const auto mode = static_cast<uint8_t>(printerOperationMode->GetValue());
    if (mode == HaldenMediaInterface::ManualLabelSmartRibbon() ||
        mode == HaldenMediaInterface::ManualLabelManualRibbon() ||
        mode == HaldenMediaInterface::ManualLabelDirectThermal())
        Send(FirmwareDriver::PrintOperations::PerformHaldenMediaDimensionCalibration, true);
}

void LabelSensorInterface::SendState(unsigned state) const {
    Send(FirmwareDriver::CalibrationRoutine::ManualModeSensorCalibrationState, state);
}
