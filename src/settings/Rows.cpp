#include "settings/SettingsRows.h"

#include "FeatureNames.h"
#include "facades/KQPrintSpeed.h"
#include "facades/KQPrintheadPressure.h"
#include "settings/KQCutLocation.h"

Rows<SettingsObjects> SettingsPairs() {
    // Label sensor, leading edge and ZPL are bound before all others: places -3 to -1.
    return {
        {1, Always, Pair<KQPrintSpeed, PrintSpeed>()},
        {2, Always, Pair<KQCutLocation, CutLocation>()},
        {14, FeatureNames::printheadPressureSettings,
         Pair<KQPrintheadPressure, PrintheadPressure>()},
    };
}
