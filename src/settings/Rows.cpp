/*
 * Lists what the Settings plug-in sets up, one row for each step. A row creates its facade at
 * once, so QML has it before a printer is connected; where a model needs the connection, the row
 * leaves a callback that makes the model and joins the two. Pair covers the plain case, and the
 * functions here those that depart from it.
 */
#include "FeatureNames.h"
#include "Subjects.h"
#include "settings/KQAnalyticsParser.h"
#include "settings/KQMaintenanceConfigParser.h"
#include "settings/KQMirrorPrint.h"
#include "settings/KQPowerSaveMode.h"
#include "settings/KQScriptPrintOrientation.h"
#include "settings/KQSensorProfileTest.h"
#include "settings/KQSettingsAppInterface.h"
#include "settings/KQSettingsBatteryInterface.h"
#include "settings/KQZPLInterface.h"

// This facade has no model. The second share in appInterface is the one that outlasts the release.
static void AddAppInterface(SettingsObjects &objects) {
    const auto facade = MakeFacade<KQSettingsAppInterface>();
    objects.Add(facade);
    objects.appInterface = facade;
}

static void AddMaintenance(SettingsObjects &objects) {
    const auto facade = MakeFacade<KQMaintenanceConfigParser>();
    objects.Add(facade);
    // It needs no printer, and a page that reads its menu only once may be opened early.
    KQMaintenanceConfigParser::ConnectModel(facade, std::make_shared<MaintenanceConfigParser>());
}

/// The facade is there without the feature too, so that pages need not ask for it.
static void AddAnalytics(SettingsObjects &objects) {
    const auto facade = MakeFacade<KQAnalyticsParser>();
    objects.Add(facade);
    // Leaving here means that no callback is registered, so the facade stays without a model.
    if (!Features::GetInstance()->Exists(FeatureNames::diagnostics))
        return;
    // The callback shares the facade but only refers to objects, which therefore has to outlive
    // it.
    objects.OnConnect([&objects, facade](const auto &manager, const auto &client) {
        const auto model = AnalyticsParser::Create(manager, client);
        // Keeps the model alive until Release clears the list.
        objects.models.push_back(model);
        KQAnalyticsParser::ConnectModel(facade, model);
    });
}

// The step sets a row's place in the binding order, so a new row needs a matching value in
// SettingsStep.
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
                {SettingsStep::Maintenance, Always, AddMaintenance},
                {SettingsStep::Analytics, Always, AddAnalytics},
                {SettingsStep::Battery, Always,
                 Pair<KQSettingsBatteryInterface, SettingsBatteryInterface>()},
                {SettingsStep::AppInterface, Always, AddAppInterface},
                {SettingsStep::SensorProfile, FeatureNames::plugAndPlayAccessory,
                 Pair<KQSensorProfileTest, SensorProfileTest>()},
            },
    };
}
