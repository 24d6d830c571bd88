#pragma once

#include "simulator/Component.h"

/// Each adds what its part of the printer does when its properties are set.
void AddFirmwareReactions(Component &firmware, Component &jobHandler);
void AddMediaReactions(Component &firmware);
void AddCalibrationReactions(Component &firmware, Component &network);
void AddRfidReactions(Component &firmware, Component &control);
void AddNetworkReactions(Component &network, Component &firmware, Component &control);
void AddSystemReactions(Component &system, Component &control);
void AddUpgradeReactions(Component &launcher, Simulator &simulator);
void AddAnalyticsReactions(Component &analytics);

/// The printer tells the application of each error that the application can show.
void AddErrorReports(Simulator &simulator, Component &firmware, Component &application);
