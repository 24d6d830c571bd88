#include "media/HaldenMediaInterface.h"

#include "media/ManualLabels.h"
#include "property/Watch.h"

std::shared_ptr<HaldenMediaInterface>
HaldenMediaInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                             const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = std::make_shared<HaldenMediaInterface>(manager, client);
    Watch(model, model->headOpenError, &HaldenMediaInterface::OnHeadOpenErrorChanged);
    Watch(model, model->printerOperationMode, &HaldenMediaInterface::OnHeadOpenErrorChanged);
    Watch(model, model->noLabelsInstalled, &HaldenMediaInterface::OnHeadOpenErrorChanged);
    Watch(model, model->mediaTofSensorBlocked, &HaldenMediaInterface::OnMediaIsPresentChanged);
    const auto refresh = &HaldenMediaInterface::RefreshContinuousMediaFreeRun;
    Watch(model, model->detectLeadingEdgeEnabled, refresh);
    Watch(model, model->substrateMode, refresh);
    Watch(model, model->labelRollType, refresh);
    model->OnMediaIsPresentChanged();
    model->OnHeadOpenErrorChanged();
    model->RefreshContinuousMediaFreeRun();
    return model;
}

void HaldenMediaInterface::MoveMediaSensor(int position) {
    if (haldenMediaSensorPositioningAdjustment->GetValue() == 0)
        Send(FirmwareDriver::PrintOperations::HaldenMediaSensorPositioningAdjustment, position);
}

void HaldenMediaInterface::ResetLabelSensorPosition() const {
    Send(FirmwareDriver::PrintOperations::ResetHaldenMediaSensorPosition, true);
}

void HaldenMediaInterface::PerformHaldenMediaDimensionCalibration() {
    Send(FirmwareDriver::PrintOperations::PerformHaldenMediaDimensionCalibration, true);
}

void HaldenMediaInterface::ResetDefaults() {
    ResetLabelSensorPosition();
    labelRollType->SetValue(ManualLabels::Gap);
    thermalPrintingMethod->SetValue(ManualLabels::ThermalTransfer);
}

void HaldenMediaInterface::OnHeadOpenErrorChanged() {
    if (motionSuspended->GetValue() || headOpenError->GetValue())
        return;
    mediaSensorAdjustmentDone->SetValue(mediaTofSensorBlocked->GetValue());
    const uint32_t mode = printerOperationMode->GetValue();
    if (doNotShowNewLabelRollDetected->GetValue() || mode == SmartLabelSmartRibbon() ||
        mode == SmartLabelDirectThermal() || noLabelsInstalled->GetValue())
        walkthroughStepsDone->SetValue(true);
}

void HaldenMediaInterface::OnMediaIsPresentChanged() {
    // Also when labels come: the printhead may have been closed without any.
    walkthroughStepsDone->SetValue(false);
    if (!mediaTofSensorBlocked->GetValue())
        mediaSensorAdjustmentDone->SetValue(false);
    else if (!headOpenError->GetValue())
        mediaSensorAdjustmentDone->SetValue(true);
}

bool HaldenMediaInterface::RunsFree() const {
    return substrateMode->GetValue() == MediaModeManual() &&
           labelRollType->GetValue() == ManualLabels::Continuous &&
           !detectLeadingEdgeEnabled->GetValue();
}

void HaldenMediaInterface::RefreshContinuousMediaFreeRun() {
    // The user and the printer may change these at once, on two threads: the last to write looks
    // again, so that no older answer stays.
    bool runsFree;
    do {
        runsFree = RunsFree();
        continuousMediaFreeRun->SetValue(runsFree);
    } while (runsFree != RunsFree());
}
