#include "settings/SettingsRows.h"

// Label sensor, leading edge and ZPL are bound before all others: places -3 to -1.
Rows<SettingsObjects> SettingsPairs() { return {}; }
