#include "FeatureNames.h"
#include "Subjects.h"
#include "settings/KQMirrorPrint.h"
#include "settings/KQPowerSaveMode.h"
#include "settings/KQScriptPrintOrientation.h"
#include "settings/KQSettingsAppInterface.h"
#include "settings/KQSettingsBatteryInterface.h"
#include "settings/KQZPLInterface.h"

static void AddAppInterface(SettingsObjects &objects) {
    const auto facade = MakeFacade<KQSettingsAppInterface>();
    objects.Add(facade);
    objects.appInterface = facade;
}

Subject Settings() {
    return {
        .settings =
            {
                {SettingsStep::ZPL, FeatureNames::zplScripting,
                 Pair<KQZPLInterface, ZPLInterface>()},
                {SettingsStep::PowerSave, Always, Pair<KQPowerSaveMode, PowerSaveMode>()},
                {SettingsStep::MirrorPrint, Always, Pair<KQMirrorPrint, MirrorPrint>()},
                {SettingsStep::ScriptPrintOrientation, Always,
                 Pair<KQScriptPrintOrientation, ScriptPrintOrientation>()},
                {SettingsStep::Battery, Always,
                 Pair<KQSettingsBatteryInterface, SettingsBatteryInterface>()},
                {SettingsStep::AppInterface, Always, AddAppInterface},
            },
    };
}
