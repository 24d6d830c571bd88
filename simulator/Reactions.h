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
void AddAnalyticsReactions(Component &analytics, Component &control);

/// Whether the customer describes the labels, since they tell nothing themselves.
bool HasManualLabels(Component &firmware);

/// The printer writes each error down and tells the application of those that it can show.
void AddErrorReports(Simulator &simulator, Component &firmware, Component &application,
                     Component &analytics);
