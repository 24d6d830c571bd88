#pragma once

#include "app/Facades.h"
#include "core/Rows.h"

#include <deque>

/// The objects of the Settings plug-in.
struct SettingsObjects : Facades {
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

// The objects of each subsystem, in its Rows.cpp, in the order in which they are bound.
Rows<SettingsObjects> SettingsPairs();
Rows<SettingsObjects> NetworkPairs();
Rows<SettingsObjects> RfidPairs();
