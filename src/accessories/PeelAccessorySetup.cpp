#include "accessories/PeelAccessorySetup.h"

#include "media/ManualLabels.h"
#include "property/Watch.h"

#include <algorithm>

std::shared_ptr<PeelAccessorySetup>
PeelAccessorySetup::Create(const std::shared_ptr<PropertyManager> &manager,
                           const std::shared_ptr<VOXLServerAgent> &client) {
    std::shared_ptr<PeelAccessorySetup> model(new PeelAccessorySetup(manager, client));
    // What was set up before the power went off still counts.
    model->state->SetValue(
        PeelSetup::FirstState(model->mode->GetValue(), model->completedForLabels->GetValue()));

    const auto follow = [&](const auto &property) {
        Watch(model, property, &PeelAccessorySetup::PrinterReported);
    };
    follow(model->mediaTofSensorBlocked);
    follow(model->headOpenError);
    follow(model->postPrintAccessoryType);
    follow(model->mediaIsInvalid);
    std::ranges::for_each(model->errors, follow);
    std::ranges::for_each(model->ribbonErrors, follow);
    Watch(model, model->mode, &PeelAccessorySetup::ModeChanged);
    Watch(model, model->state, &PeelAccessorySetup::StateChanged);
    Watch(model, model->hasProcessingJob, &PeelAccessorySetup::JobChanged);
    Watch(model, model->labelRollType, &PeelAccessorySetup::ResetPeelInitState);
    Watch(model, model->thermalPrintingMethod, &PeelAccessorySetup::ResetPeelInitState);
    model->PrinterReported();
    return model;
}

bool PeelAccessorySetup::IsPeelAccessoryDetected() const {
    return Accessory::IsPeelModule(postPrintAccessoryType->GetValue());
}

bool PeelAccessorySetup::DoErrorsBlockPeelAccessorySetup() const {
    const auto isSet = [](const auto &error) { return error->GetValue(); };
    // Most errors are mended while the printhead is open.
    if (headOpenError->GetValue())
        return false;
    return std::ranges::any_of(errors, isSet) ||
           (thermalPrintingMethod->GetValue() == ManualLabels::ThermalTransfer &&
            std::ranges::any_of(ribbonErrors, isSet));
}

template <typename P, typename V>
static void Set(const P &property, const std::optional<V> &value) {
    if (value)
        property->SetValue(*value);
}

/// The state comes behind what the pages read when it changes.
void PeelAccessorySetup::Apply(const PeelSetup::Change &change) {
    Set(performWalkthrough, change.performWalkthrough);
    Set(selectionDone, change.selectionDone);
    Set(walkthroughStepsDone, change.walkthroughStepsDone);
    Set(settingsTriggeredModeChange, change.settingsTriggeredModeChange);
    Set(dontShowWalkthrough, change.dontShowWalkthrough);
    Set(completedForLabels, change.completedForLabels);
    Set(state, change.state);
    Set(preparingState, change.preparingState);
}

void PeelAccessorySetup::PrinterReported() {
    const int before = mode->GetValue();
    Apply(PeelSetup::AfterReport({.hasPeelModule = IsPeelAccessoryDetected(),
                                  .mode = before,
                                  .errorsBlock = DoErrorsBlockPeelAccessorySetup(),
                                  .isPrintheadOpen = headOpenError->GetValue(),
                                  .hasLabels = mediaTofSensorBlocked->GetValue(),
                                  .areLabelsInvalid = mediaIsInvalid->GetValue(),
                                  .completedForLabels = completedForLabels->GetValue(),
                                  .state = state->GetValue()}));
    // Another thread may have set it meanwhile, and its state was overwritten.
    if (mode->GetValue() != before)
        ModeChanged();
}

void PeelAccessorySetup::ModeChanged() {
    int applied = 0;
    do {
        applied = mode->GetValue();
        Apply(PeelSetup::AfterModeChange(applied, headOpenError->GetValue()));
    } while (applied != mode->GetValue());
}

void PeelAccessorySetup::ResetPeelInitState() {
    if (mode->GetValue() == Accessory::Peel && completedForLabels->GetValue())
        state->SetValue(DoErrorsBlockPeelAccessorySetup() ? PeelSetup::NotAllowed
                                                          : PeelSetup::WaitingPeelInitialization);
}

void PeelAccessorySetup::StateChanged() {
    if (state->GetValue() != PeelSetup::Ready || completedForLabels->GetValue())
        return;
    completedForLabels->SetValue(true);
    if (IsPeelAccessoryDetected() && mode->GetValue() == Accessory::InternalRewind)
        preTensionSteps->SetValue(preTensionStepsOfRewind->GetValue());
}

void PeelAccessorySetup::JobChanged() {
    if (hasProcessingJob->GetValue())
        SuppressPeelSetupWalkthrough(false);
}

void PeelAccessorySetup::SuppressPeelSetupWalkthrough(bool suppress) {
    dontShowWalkthrough->SetValue(suppress && !hasProcessingJob->GetValue());
}

/// How far it is through the accessory, in mils.
unsigned PeelAccessorySetup::FeedLength() const {
    switch (mode->GetValue()) {
    case Accessory::Peel:
        return 14000;
    case Accessory::InternalRewind:
        return Accessory::IsContinuous(substrateMode->GetValue(), substrateIsContinuous->GetValue(),
                                       labelRollType->GetValue())
                   ? 22000
                   : 19000;
    default:
        return 0;
    }
}

void PeelAccessorySetup::SetFeedLength(unsigned mils, unsigned continuousMils) const {
    Send(FirmwareDriver::General::FeedLengthInMils, mils);
    Send(FirmwareDriver::General::ContinuousFeedDistanceMils, continuousMils);
}

void PeelAccessorySetup::FeedLabelToPeelPath() const {
    const unsigned length = FeedLength();
    SetFeedLength(length, length);
    Send(FirmwareDriver::General::FeedLabel, true);
}

void PeelAccessorySetup::FeedLabelForThreaded() const {
    SetFeedLength(4000, 4000);
    Send(FirmwareDriver::General::FeedLabel, true);
}

void PeelAccessorySetup::ResetFeedLabelLengthMils() const { SetFeedLength(0, 2000); }
