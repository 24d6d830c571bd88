/*
 * Works out label sizes for the strips from held properties, with a fallback where a value is
 * lacking, and returns the user's ZPL resolution through the job sender.
 */
#include "teststrips/TestStrip.h"

#include "FeatureNames.h"
#include "core/PrinterIF.h"
#include "media/MediaInterface.h"
#include "teststrips/ZPLPrintJobInterface.h"

void TestStrip::TakeBack() const {
    // Else the next start gives it back.
    if (sender && IsConnected())
        sender->RestoreZplEmulatedDpi();
}

unsigned TestStrip::GetLabelWidthZpl() const {
    if (const auto labels = std::dynamic_pointer_cast<MediaInterface>(media))
        return labels->GetLabelWidthZpl();
    // Other media gives its substrate width; with no media or no such property the result is 0,
    // which callers must expect.
    return media && media->substrateWidth ? media->substrateWidth->GetValue() : 0;
}

bool TestStrip::IsSubstrateManual() const {
    return Features::GetInstance()->Exists(FeatureNames::haldenMediaSupport) &&
           Held(FirmwareDriver::SubstratePrinterProperties::SubstrateMode, 0) ==
               PrinterIF::MediaModeManual();
}

bool TestStrip::IsManualRollType(unsigned type) const {
    // No type without a value.
    return Held(FirmwareDriver::SubstratePrinterProperties::HaldenLabelRollType, ~0u) == type;
}

unsigned TestStrip::GetLabelHeight() const {
    static constexpr unsigned ContinuousHeight = 24000, LargestManualHeight = 6000;
    if (!IsSubstrateManual())
        return GetSubstrateHeight();
    // In mils: continuous manual media counts as 24000, other manual labels as at most 6000, so
    // 12000 becomes 6000 and 4000 stays.
    return IsManualLabelRollTypeContinuous() ? ContinuousHeight
                                             : std::min(GetSubstrateHeight(), LargestManualHeight);
}
