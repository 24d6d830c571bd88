#include "core/ModelRows.h"
#include "settings/SettingsRows.h"

Rows<ModelSetup> RfidModels() { return {}; }

Rows<SettingsObjects> RfidPairs() { return {}; }
