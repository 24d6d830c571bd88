/*
 * Plays a firmware upgrade as a series of timed property changes and lets a reboot restart the
 * simulator. Leaving the upgrade orders the trigger to "false", so start and end both run through
 * the same function, which first puts all progress back to zero.
 */
#include "simulator/Reactions.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

/// "true" runs an upgrade in three steps, "false" ends it.
static void Upgrade(Component &launcher) {
    static constexpr int Steps = 3, Done = 1;
    const bool starts = launcher.Flag(UpgradeOperations, TriggerFirmwareUpgrade);
    launcher.Set(UpgradeOperations, UpgradeStatus, 0);
    launcher.Set(UpgradeOperations, UpgradeCurrentStep, 0);
    launcher.Set(UpgradeOperations, UpgradePercentage, 0);
    launcher.Set(UpgradeOperations, UpgradeTotalSteps, starts ? Steps : 0);
    launcher.Set(UpgradeOperations, UpgradeInProgress, starts);
    if (!starts)
        return;
    // All steps are timed from now, at 1, 2 and 3 seconds before the pace is applied. The
    // percentage is a whole-number division and reads 33, 66 and 100; only the last step reports
    // the end.
    for (int step = 1; step <= Steps; ++step)
        launcher.After(step * 1000ms, [&launcher, step] {
            launcher.Set(UpgradeOperations, UpgradeCurrentStep, step);
            launcher.Set(UpgradeOperations, UpgradePercentage, 100 * step / Steps);
            if (step < Steps)
                return;
            launcher.Set(UpgradeOperations, UpgradeStatus, Done);
            launcher.Set(UpgradeOperations, UpgradeInProgress, false);
        });
}

void AddUpgradeReactions(Component &launcher, Simulator &simulator) {
    launcher.On(UpgradeOperations, TriggerFirmwareUpgrade, Upgrade);
    launcher.On(UpgradeOperations, ExitFirmwareUpgrade,
                [&launcher] { launcher.Order(UpgradeOperations, TriggerFirmwareUpgrade, false); });
    launcher.On(UpgradeOperations, TriggerSystemReboot, [&simulator] { simulator.Restart(); });
}
