#pragma once

#include <optional>

/// Where the user has to lead the labels through a peel module or a rewinder.
namespace PeelSetup {

enum State : unsigned {
    NotAllowed, ///< the printer has an error that must be mended first
    WaitingPeelPath,
    WaitingPeelInitialization,
    WaitingRewind,
    WaitingRewindInitialization,
    Ready
};

/// How far the printer may go. It has no 2.
enum Preparing : unsigned { HoldPrinting = 0, ReadyForPrepare = 1, Done = 3, ReadyForPrint = 4 };

/// Where the set-up begins in a mode.
State FirstState(int mode, bool completedForLabels);

/// New values of the properties with these names. What is empty stays and is not written: the user
/// may just have changed it.
struct Change {
    std::optional<bool> performWalkthrough{};
    std::optional<bool> selectionDone{};
    std::optional<bool> walkthroughStepsDone{};
    std::optional<bool> settingsTriggeredModeChange{};
    std::optional<bool> dontShowWalkthrough{};
    std::optional<bool> completedForLabels{};
    std::optional<unsigned> state{};
    std::optional<unsigned> preparingState{};

    bool operator==(const Change &) const = default;
};

struct Facts {
    bool hasPeelModule = false;
    int mode = -1;
    bool errorsBlock = false;
    bool isPrintheadOpen = false;
    bool hasLabels = false;
    bool areLabelsInvalid = false;
    bool completedForLabels = false;
    unsigned state = Ready;
};

/// When the printer reports something else.
Change AfterReport(const Facts &facts);
/// When the accessory works in another mode.
Change AfterModeChange(int mode, bool isPrintheadOpen);

} // namespace PeelSetup
