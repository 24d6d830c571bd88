/*
 * Decides what an accessory offers and writes the order that the printer gets for each label.
 * These are plain functions without state: what they need comes in as arguments, and the result
 * depends on nothing else. OfferOf settles the mode, OperationOf turns a mode other than cutting
 * into text and print style, and CutOperation does the cutting. The texts themselves come from
 * PostPrintOperationHelper by way of TextOf, so the number and order of the values passed there
 * matter.
 */
#include "accessories/AccessoryRules.h"

#include "accessories/CutterSettings.h"
#include "core/PrinterIF.h"
#include "engine/PostPrintOperationHelper.h"
#include "jobs/queue/PrintingPreferences.h"
#include "media/ManualLabels.h"

#include <cstdint>

namespace Accessory {

template <typename... Numbers>
static std::string TextOf(PostPrintOperationType type, Numbers... numbers) {
    return PostPrintOperationHelper::SetPostPrintOperation(type, numbers...);
}

// The casts keep the lowest eight bits, so 0x0102 is compared as 2. A mode that is neither smart
// nor manual counts as not continuous.
bool IsContinuous(unsigned substrateMode, bool substrateIsContinuous, unsigned labelRollType) {
    // The printer keeps other things in the higher bits.
    switch (static_cast<std::uint8_t>(substrateMode)) {
    case PrinterIF::MediaModeSmart():
        return substrateIsContinuous;
    case PrinterIF::MediaModeManual():
        return static_cast<std::uint8_t>(labelRollType) == ManualLabels::Continuous;
    default:
        return false;
    }
}

std::optional<Offer> OfferOf(unsigned accessory, int mode) {
    switch (accessory) {
    case TearBar:
        return Offer{.tearBar = true, .mode = TearOff};
    case Cutter:
    // Both cutters work in one mode only, so the mode passed in is ignored, as it is for the tear
    // bar.
    case PerforatingCutter:
        return Offer{.cutter = true, .mode = Cut};
    case PeelModule:
    case PeelModuleWithSensor:
        // Tearing, peeling and rewinding are kept, so a choice already made survives. No mode, or
        // Cut left from a cutter, becomes Peel, since this accessory can't cut.
        return Offer{.tearBar = true,
                     .peelModule = true,
                     .rewinder = true,
                     .autoNext = accessory == PeelModuleWithSensor,
                     .mode = mode == NoMode || mode == Cut ? Peel : mode};
    default:
        return {};
    }
}

std::optional<Operation> OperationOf(int mode, unsigned accessory, unsigned peelAndPresent,
                                     bool printsOnDemand, bool isContinuous) {
    const bool hasPeelModule = IsPeelModule(accessory);
    Operation operation;
    if (hasPeelModule) {
        // A starting value that peeling replaces below. Without a peel module the style stays
        // empty when tearing or rewinding.
        operation.printStyle = PrintingPreferences::PrintAll;
        // The peel module counts from 1: TearOff 0 becomes 1, Peel 2 and InternalRewind 3.
        operation.ofPeelModule = mode + 1;
    }
    switch (mode) {
    case TearOff:
        // The first number joins two facts: 0 and 1 are for tearing without a peel module, 2 and 3
        // for tearing over one, and the lower of each pair is for printing on demand.
        operation.text = hasPeelModule ? TextOf(PostPrintOperationType::TearOffOverPeelModule,
                                                printsOnDemand ? 2 : 3, 1, isContinuous)
                                       : TextOf(PostPrintOperationType::TearOff,
                                                printsOnDemand ? 0 : 1, 1, isContinuous);
        return operation;
    case Peel: {
        // Any value other than ManualNext counts as automatic.
        const bool byHand = peelAndPresent == ManualNext;
        operation.text = TextOf(byHand ? PostPrintOperationType::PeelWithManualNext
                                       : PostPrintOperationType::PeelWithAutomaticNext,
                                isContinuous);
        operation.printStyle =
            byHand ? PrintingPreferences::PrintOnDemand : PrintingPreferences::PrintAll;
        // How the next label comes already fixes the style, so the user has no choice left: by
        // hand means on demand, automatic means all.
        operation.userChoosesPrintStyle = false;
        return operation;
    }
    case InternalRewind:
        operation.text = TextOf(PostPrintOperationType::InternalRewind, isContinuous);
        return operation;
    default:
        // Cut, NoMode and unknown modes end here. The result is empty even if fields for the peel
        // module were filled in above.
        return {};
    }
}

std::string CutOperation(const CutChoice &choice) {
    // One more than the highest position in CutterSettings, 5. It exists only in the text and is
    // never a value of the position setting.
    constexpr unsigned perforateAfterSet = 6;
    const auto position = static_cast<std::uint16_t>(choice.position);
    const auto text = [](auto... numbers) {
        return TextOf(PostPrintOperationType::Cut, numbers...);
    };
    switch (position) {
    case CutterSettings::EndOfJob:
        return text(position, choice.endOfJobCutType, choice.isContinuous);
    case CutterSettings::CutAfterSet:
        // A perforation after a set is an order of its own. With position 4, type 1 and 3
        // perforation rows the numbers are 6, 3 and the printer's own continuous flag; with type 0
        // and 5 full rows they are 4, 5, 0 and isContinuous.
        if (static_cast<std::uint16_t>(choice.cutAfterSetCutType) != 0)
            return text(perforateAfterSet, choice.perforationCutRows, choice.substrateIsContinuous);
        return text(position, choice.fullCutRows, choice.cutAfterSetCutType, choice.isContinuous);
    case CutterSettings::CutAfterSetBothCut:
        return text(position, choice.fullCutRows, choice.perforationCutRows, choice.isContinuous);
    default:
        // Cutting after each label, never cutting and following the print file need no row counts.
        return text(position, choice.isContinuous);
    }
}

} // namespace Accessory
