#pragma once

#include <optional>
#include <string>

/// The rules of what stands behind the printhead: which modes it offers, what the printer does with
/// a label in each, and where the label path has to be set up.
namespace Accessory {

/// What the printer has found, as it counts.
enum Type : unsigned {
    TearBar,
    Cutter,
    PeelModule,
    PeelModuleWithSensor, ///< it sees whether the label was taken
    PerforatingCutter
};

enum Mode : int { NoMode = -1, TearOff, Peel, InternalRewind, Cut };

enum PeelAndPresent : unsigned { ManualNext, AutoNext };

constexpr bool IsPeelModule(unsigned type) {
    return type == PeelModule || type == PeelModuleWithSensor;
}

constexpr bool IsCutter(unsigned type) { return type == Cutter || type == PerforatingCutter; }

/// Smart labels tell it themselves, manual ones by the type that the user chose.
bool IsContinuous(unsigned substrateMode, bool substrateIsContinuous, unsigned labelRollType);

/// What an accessory lets the user choose.
struct Offer {
    bool tearBar = false;
    bool peelModule = false;
    bool cutter = false;
    bool rewinder = false;
    bool autoNext = false; ///< only a peel module decides it
    int mode = NoMode;     ///< the one in which it works from now on

    bool operator==(const Offer &) const = default;
};

/// Empty for an accessory that is not known.
std::optional<Offer> OfferOf(unsigned accessory, int mode);

/// What the printer does with each label, and what follows from it.
struct Operation {
    std::string text; ///< for the job handler
    std::optional<unsigned> printStyle{};
    bool userChoosesPrintStyle = true;
    std::optional<int> ofPeelModule{}; ///< its own count of the modes

    bool operator==(const Operation &) const = default;
};

/// For every mode but cutting; empty for those and for unknown ones.
std::optional<Operation> OperationOf(int mode, unsigned accessory, unsigned peelAndPresent,
                                     bool printsOnDemand, bool isContinuous);

struct CutChoice {
    unsigned position = 0;
    unsigned endOfJobCutType = 0;
    unsigned cutAfterSetCutType = 0;
    unsigned fullCutRows = 0;
    unsigned perforationCutRows = 0;
    bool isContinuous = false;
    bool substrateIsContinuous = false;
};
std::string CutOperation(const CutChoice &choice);

} // namespace Accessory
