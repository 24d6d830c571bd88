#include "settings/SettingsRows.h"

#include "FeatureNames.h"
#include "printer/KQOSKeyboardLayout.h"
#include "mechanics/KQPrintSpeed.h"
#include "mechanics/KQPrintheadPressure.h"
#include "accessories/KQCutLocation.h"
#include "settings/KQPowerSaveMode.h"
#include "settings/KQSettingsAppInterface.h"
#include "settings/KQSettingsBatteryInterface.h"

static void AddAppInterface(SettingsObjects &objects) {
    const auto facade = MakeFacade<KQSettingsAppInterface>();
    objects.Add(facade);
    objects.appInterface = facade;
}

Rows<SettingsObjects> SettingsPairs() {
    // Label sensor, leading edge and ZPL are bound before all others: places -3 to -1.
    return {
        {1, Always, Pair<KQPrintSpeed, PrintSpeed>()},
        {2, Always, Pair<KQCutLocation, CutLocation>()},
        {4, Always, Pair<KQPowerSaveMode, PowerSaveMode>()},
        {9, Always, Pair<KQOSKeyboardLayout, OSKeyboardLayout>()},
        {12, Always, Pair<KQSettingsBatteryInterface, SettingsBatteryInterface>()},
        {13, Always, AddAppInterface},
        {14, FeatureNames::printheadPressureSettings,
         Pair<KQPrintheadPressure, PrintheadPressure>()},
    };
}
