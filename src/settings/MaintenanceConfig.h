#pragma once

#include "settings/MaintenanceInstruction.h"

#include <QMap>

/// The steps that the application knows, by key.
namespace MaintenanceConfig {
/// Replaces those of the same keys and leaves all others.
void InitializeMaintenanceCfgTable(QMap<QString, MaintenanceInstruction> &table);
} // namespace MaintenanceConfig
