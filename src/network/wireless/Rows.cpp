/*
 * Enters the Wi-Fi page among the settings: the QML facade is made at once, its model when a
 * printer connects.
 */
#include "Subjects.h"
#include "network/wireless/KQWirelessNetworkInterface.h"
#include "network/wireless/ZEKOWirelessController.h"

static void AddWireless(SettingsObjects &objects) {
    qmlRegisterType<KQNetworkConstants>("KQNetworkConstants", 1, 0, "KQNetworkConstants");
    const auto facade = MakeFacade<KQWirelessNetworkInterface>();
    objects.Add(facade);
    // The lambda shares the facade, so each connect can give it a new model.
    objects.OnConnect([&objects, facade](const auto &manager, const auto &client) {
        const auto model = WirelessNetworkInterface::Create(ZEKOWirelessController::Create(client),
                                                            manager, client);
        objects.models.push_back(model);
        KQWirelessNetworkInterface::ConnectModel(facade, model);
    });
}

Subject WirelessNetwork() {
    return {.settings = {{SettingsStep::WirelessNetwork, Always, AddWireless}}};
}
