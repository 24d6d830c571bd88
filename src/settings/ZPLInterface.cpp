/*
 * Keeps the label size for ZPL scripts in step with its sources and undoes what a test strip left
 * behind. Create waits for the printer's properties, binds the model, sets up the watches and then
 * brings sizes and strip state up to date once.
 */
#include "settings/ZPLInterface.h"

#include "core/PrinterIF.h"
#include "engine/VOXLServerAgent.h"
#include "property/Watch.h"

// For each property: the four waits in a row can take up to 80 seconds.
static constexpr unsigned PatienceMs = 20000;

std::shared_ptr<ZPLInterface> ZPLInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                                                   const std::shared_ptr<VOXLServerAgent> &client) {
    // All before the first is bound: what is missing then is kept locally until the next start.
    const auto await = [&](const auto &row) {
        VOXLGetSetHelper::WaitUntilPropertyAvailable(client, row.component, row.group, row.name,
                                                     PatienceMs);
    };
    await(ZplHost::PrintOperations::ZPLControlCharacter);
    await(ZplHost::PrintOperations::ZPLFormatCharacter);
    await(ZplHost::PrintOperations::ZPLDelimiterCharacter);
    await(ZplHost::PrintOperations::ZPLEmulatedDpi);

    std::shared_ptr<ZPLInterface> model(new ZPLInterface(manager, client));
    Watch(model, model->haldenLabelWidthMils, [](ZPLInterface &zpl) {
        zpl.zplLabelWidthMils->SetValue(zpl.haldenLabelWidthMils->GetValue());
    });
    Watch(model, model->haldenLabelHeightMils, [](ZPLInterface &zpl) {
        zpl.zplLabelHeightMils->SetValue(zpl.haldenLabelHeightMils->GetValue());
    });
    Watch(model, model->substrateMode, &ZPLInterface::OnSubstrateModeChanged);
    // A printer that is gone takes nothing back, so the next start has to.
    Watch(model, model->rotatePage, [](ZPLInterface &zpl) {
        if (!zpl.rotatePage->GetValue() && zpl.IsConnected())
            zpl.rotatedForStrip->SetValue(false);
    });
    // Applies the mode that already holds, without waiting for a change.
    model->OnSubstrateModeChanged();
    model->EndStrip();
    return model;
}

void ZPLInterface::OnSubstrateModeChanged() {
    const auto mode = static_cast<std::uint8_t>(substrateMode->GetValue());
    if (mode == PrinterIF::MediaModeSmart()) {
        // Continuous labels have no height to detect, so the entered one serves; the width is
        // still the detected one. In a mode that is neither smart nor manual, both sizes stay.
        const auto &height =
            substrateIsContinuous->GetValue() ? haldenLabelHeightMils : substrateHeight;
        zplLabelHeightMils->SetValue(height->GetValue());
        zplLabelWidthMils->SetValue(substrateWidth->GetValue());
    } else if (mode == PrinterIF::MediaModeManual()) {
        zplLabelHeightMils->SetValue(haldenLabelHeightMils->GetValue());
        zplLabelWidthMils->SetValue(haldenLabelWidthMils->GetValue());
    }
}

void ZPLInterface::EndStrip() {
    if (rotatedForStrip->GetValue())
        rotatePage->SetValue(false);
    // Cleared only after the rotation is undone, so an interruption in between leaves the mark for
    // the next start.
    rotatedForStrip->SetValue(false);
    // 0 means that nothing was saved. A saved 300 goes back to userEmulatedDpi before the 0
    // overwrites it.
    if (const unsigned dpi = dpiBeforeStrip->GetValue())
        userEmulatedDpi->SetValue(dpi);
    dpiBeforeStrip->SetValue(0);
}
