#include "settings/SettingsRows.h"

Rows<SettingsObjects> NetworkPairs() { return {}; }
