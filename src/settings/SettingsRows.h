#pragma once

#include "core/Rows.h"
#include "framework/Facades.h"

#include <deque>

/// The order in which the Settings plug-in binds its facades.
enum class SettingsStep {
    LabelSensor,
    LeadingEdgeSensor,
    ZPL,
    PrintSpeed,
    CutLocation,
    PerfCutDepth,
    PowerSave,
    MirrorPrint,
    ScriptPrintOrientation,
    Network,
    WirelessNetwork,
    KeyboardLayout,
    Maintenance,
    Analytics,
    Battery,
    AppInterface,
    PrintheadPressure,
    Rfid,
    RfidReadShow,
    SensorProfile,
};

/// The objects of the Settings plug-in.
struct SettingsObjects : Facades {
    using Step = SettingsStep;
    using Facades::Facades;

    void Release() {
        Facades::Release();
        models.clear();
    }

    /// Stays after the release: pages may still use it.
    std::shared_ptr<QObject> appInterface;
    std::deque<std::shared_ptr<void>> models; ///< released from the first to the last
};

/// For a row: a facade, and its model once the printer is connected.
template <typename KQ, typename Model> auto Pair() {
    return [](SettingsObjects &objects) {
        const auto facade = MakeFacade<KQ>();
        objects.Add(facade);
        objects.OnConnect([&objects, facade](const auto &manager, const auto &client) {
            const auto model = MakeModel<Model>(manager, client);
            objects.models.push_back(model);
            KQ::ConnectModel(facade, model);
        });
    };
}
