#include "accessories/PrinterAccessoryMode.h"

#include "core/PrinterIF.h"
#include "jobs/queue/PrintingPreferences.h"

#include <utility>

/// Visits each offset with whether it belongs to the configured accessory.
template <typename Visitor> void PrinterAccessoryMode::VisitOffsets(Visitor visit) {
    const bool isPeelModule = Accessory::IsPeelModule(accessory);
    visit(ofTearBar, accessory == Accessory::TearBar);
    visit(ofPeelModule, isPeelModule);
    visit(ofPeeling, isPeelModule);
    visit(ofBackfeed, accessory == Accessory::PeelModuleWithSensor);
    visit(ofCutter, Accessory::IsCutter(accessory));
}

std::shared_ptr<PrinterAccessoryMode>
PrinterAccessoryMode::Create(const std::shared_ptr<PropertyManager> &manager,
                             const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = TaskQueue::Hold(new PrinterAccessoryMode(manager, client));
    NoteCutChanges(model);
    NoteChanges(model, model->mode, ModeChanged);
    NoteChanges(model, model->substrateIsContinuous, ModeChanged);
    NoteChanges(model, model->labelRollType, ModeChanged);
    Watch(model, model->substrateMode, [](PrinterAccessoryMode &changed) {
        const auto labels = static_cast<std::uint8_t>(changed.substrateMode->GetValue());
        if (labels == PrinterIF::MediaModeSmart() || labels == PrinterIF::MediaModeManual())
            changed.Note(ModeChanged);
    });
    NoteChanges(model, model->peelAndPresentMode, PeelAndPresentChanged);
    NoteChanges(model, model->currentJobPrintStyle, PrintStyleChanged);
    NoteChanges(model, model->printOnDemandToggle, PrintStyleChanged);
    model->VisitOffsets([&](const auto &offset, bool) {
        NoteChanges(model, offset.edited, OffsetsChanged);
        NoteChanges(model, offset.kept, OffsetsChanged);
    });
    Watch(model, model->preparingState, [](PrinterAccessoryMode &changed) {
        if (!changed.IsPrintingHeld() && changed.isModeHeldBack.exchange(false))
            changed.Note(ModeChanged);
    });
    return model;
}

void PrinterAccessoryMode::FindAccessory(const std::shared_ptr<PrinterAccessoryMode> &model) {
    const auto look = [](PrinterAccessoryMode &mode) {
        const bool isThere = mode.accessoryDeviceCreated->GetValue();
        if (isThere)
            mode.Note(AccessoryFound);
        return isThere;
    };
    // An accessory that is there at the start stays the configured one.
    if (look(*model))
        return;
    Watch(model, model->accessoryDeviceCreated, look);
    // It may have come before the callback.
    look(*model);
}

void PrinterAccessoryMode::AgreeOnOffsets() {
    VisitOffsets([](auto &offset, bool isFitted) {
        const auto edited = offset.edited->GetValue();
        const auto kept = offset.kept->GetValue();
        if (!isFitted)
            offset.agreed = edited; // What the printer keeps counts as soon as it is fitted.
        else if (edited != offset.agreed)
            offset.kept->SetValue(offset.agreed = edited);
        else if (kept != offset.agreed)
            offset.edited->SetValue(offset.agreed = kept);
    });
}

void PrinterAccessoryMode::Answer(unsigned changes) {
    AgreeOnOffsets();
    if (changes & AccessoryFound) {
        TakeOffer();
        AgreeOnOffsets();
    }
    ApplyMode(changes);
}

void PrinterAccessoryMode::TakeOffer() {
    if (!client || !accessoryDeviceCreated->GetValue())
        return;
    accessory = postPrintAccessoryType->GetValue();
    const int before = mode->GetValue();
    if (const auto offer = Accessory::OfferOf(accessory, before)) {
        if (accessory == Accessory::Cutter) {
            // It can't perforate.
            endOfJobCutType->SetValue(0);
            cutAfterSetCutType->SetValue(0);
            if (position->GetValue() == CutAfterSetBothCut)
                position->SetValue(CutAfterSet);
        }
        if (offer->peelModule) {
            if (!offer->autoNext && peelAndPresentMode->GetValue() == Accessory::AutoNext)
                peelAndPresentMode->SetValue(Accessory::ManualNext);
            peelModeAutoNextEnabled->SetValue(offer->autoNext);
        }
        tearBarEnabled->SetValue(offer->tearBar);
        peelModuleEnabled->SetValue(offer->peelModule);
        autoCutterEnabled->SetValue(offer->cutter);
        internalRewinderEnabled->SetValue(offer->rewinder);
        if (offer->mode != before) {
            // Peeling chose it, not the user.
            if (before == Accessory::Peel)
                printStyle->SetValue(PrintingPreferences::PrintAll);
            mode->SetValue(offer->mode);
        }
    }
    // Also an unchanged mode works otherwise with another accessory.
    Note(ModeChanged);
}

/// Sends the operation when it has to change.
void PrinterAccessoryMode::ApplyMode(unsigned changes) {
    const int current = mode->GetValue();
    const bool isWhole = changes & ModeChanged;
    const unsigned matters = current == Accessory::TearOff ? PrintStyleChanged
                             : current == Accessory::Peel  ? PeelAndPresentChanged
                             : current == Accessory::Cut   ? CutChanged
                                                           : 0;
    if (!isWhole && !(changes & matters))
        return;
    // The accessory would move to get ready, and the printer then print, while the user threads the
    // labels. Noted first, since the hold may end right behind the question.
    isModeHeldBack = true;
    if (IsPrintingHeld())
        return;
    isModeHeldBack = false;
    const bool isSwitched = std::exchange(applied, current) != current;
    if (current == Accessory::Cut) {
        SetUserPostPrintOperationCut();
        return;
    }

    const bool printsOnDemand =
        printOnDemandToggle->GetValue() ||
        currentJobPrintStyle->GetValue() == PrintingPreferences::PrintOnDemand;
    const auto operation =
        Accessory::OperationOf(current, accessory, peelAndPresentMode->GetValue(), printsOnDemand,
                               IsCurrentSubstrateContinuous());
    if (!operation)
        return;
    SetUserPostPrintOperation(operation->text);
    // Where the user chooses the style, only another mode ends that choice.
    if (operation->printStyle && (isSwitched || !operation->userChoosesPrintStyle))
        printStyle->SetValue(*operation->printStyle);
    allowUserPrintOnDemandToggle->SetValue(operation->userChoosesPrintStyle);
    if (isWhole && operation->ofPeelModule)
        Send(FirmwareDriver::AccessoryProperties::OperationModeInPeelAccessory,
             *operation->ofPeelModule);
    if (current == Accessory::Peel)
        tearBarEnabled->SetValue(true);
}

bool PrinterAccessoryMode::IsPrintingHeld() const {
    // Other accessories prepare nothing, and their 0 tells nothing.
    return Accessory::IsPeelModule(accessory) &&
           preparingState->GetValue() == PeelSetup::HoldPrinting;
}

void PrinterAccessoryMode::SetUserPostPrintOperationCut() const {
    AbstractPostPrintOperation::SetUserPostPrintOperationCut();
    allowUserPrintOnDemandToggle->SetValue(true);
}

bool PrinterAccessoryMode::IsCurrentSubstrateContinuous() const {
    return Accessory::IsContinuous(substrateMode->GetValue(), substrateIsContinuous->GetValue(),
                                   labelRollType->GetValue());
}

bool PrinterAccessoryMode::PlayButtonPressed() {
    if (mode->GetValue() != Accessory::Peel)
        return true;
    if (peelAndPresentMode->GetValue() != Accessory::ManualNext ||
        completeCurrentLabelAndProceedNextLabel->GetValue())
        return false;
    completeCurrentLabelAndProceedNextLabel->SetValue(true);
    return true;
}

void PrinterAccessoryMode::PerformCutterDistanceCalibration() {
    Send(FirmwareDriver::CalibrationRoutine::PerformCutterDistanceCalibration, true);
}

void PrinterAccessoryMode::ResetDefaultsPrintModeSettings() {
    if (accessory == Accessory::PerforatingCutter) {
        endOfJobCutType->SetValue(0);
        cutAfterSetCutType->SetValue(0);
        perforationCutRows->SetValue(PrinterIF::GetCutAfterSetDefaultValuePerforated());
        perfCutPrintFeatureForwardOnly->SetValue(false);
    }
    if (Accessory::IsCutter(accessory)) {
        cutOffset->SetValue(0);
        fullCutRows->SetValue(PrinterIF::GetCutAfterSetDefaultValueShear());
        position->SetValue(EndOfJob);
    }
    if (accessory == Accessory::TearBar || Accessory::IsPeelModule(accessory))
        tearOffOffset->SetValue(0);
    if (Accessory::IsPeelModule(accessory))
        peelOffOffset->SetValue(0);
    if (accessory == Accessory::PeelModuleWithSensor)
        backfeedDelay->SetValue(GetDefaultBackfeedDelayMS());
    enablePrintingCutMark->SetValue(true);
}

bool PrinterAccessoryMode::IsPostPrintAccessoryInstalled() const {
    return accessory != Accessory::TearBar && !peelOrCutterNimbitReadError->GetValue();
}
