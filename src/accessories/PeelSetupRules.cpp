#include "accessories/PeelSetupRules.h"

#include "accessories/AccessoryRules.h"

namespace PeelSetup {

State FirstState(int mode, bool completedForLabels) {
    switch (mode) {
    case Accessory::Peel:
        return completedForLabels ? WaitingPeelInitialization : WaitingPeelPath;
    case Accessory::InternalRewind:
        return WaitingRewind;
    default:
        return Ready;
    }
}

Change AfterReport(const Facts &facts) {
    if (!facts.hasPeelModule || FirstState(facts.mode, false) == Ready)
        return {.walkthroughStepsDone = true};

    Change change{.dontShowWalkthrough = false};
    const bool beginsAnew = facts.isPrintheadOpen || facts.state == NotAllowed;
    if (facts.errorsBlock || beginsAnew) {
        change.performWalkthrough = false;
        change.selectionDone = false;
        change.walkthroughStepsDone = false;
    }
    if (facts.errorsBlock) {
        change.state = NotAllowed;
        return change;
    }
    if (beginsAnew)
        change.settingsTriggeredModeChange = false;
    if (!facts.isPrintheadOpen && facts.areLabelsInvalid)
        change.preparingState = ReadyForPrepare;
    if (!facts.hasLabels) {
        change.completedForLabels = false;
        change.state = FirstState(facts.mode, false);
    } else if (beginsAnew || facts.areLabelsInvalid) {
        change.state = FirstState(facts.mode, facts.completedForLabels);
    }
    return change;
}

Change AfterModeChange(int mode, bool isPrintheadOpen) {
    const State first = FirstState(mode, false);
    if (first == Ready)
        return {.state = Ready};
    Change change{.selectionDone = false,
                  .dontShowWalkthrough = false,
                  .completedForLabels = false,
                  .state = first};
    if (!isPrintheadOpen)
        change.settingsTriggeredModeChange = true;
    return change;
}

} // namespace PeelSetup
