#pragma once

#include "network/wireless/ZEKOWirelessController.h"

#include <QVariant>

/// The printer's Wi-Fi adapter in page tests. It finds what the test says, and joins nothing.
class TestRadio : public ZEKOWirelessController {
public:
    /// Models that are made from now on use it. Their waits end soon.
    static std::shared_ptr<TestRadio> Create(const std::shared_ptr<VOXLServerAgent> &client) {
        NetworkStatusChecker::pace = 0.002;
        auto radio = std::make_shared<TestRadio>(client, "Radio");
        zekoWirelessController = radio;
        return radio;
    }

    using ZEKOWirelessController::ZEKOWirelessController;

    bool IsWirelessEnabled() const override { return true; }
    std::vector<Network> GetConnectableNetworks() override {
        std::vector<Network> found;
        for (const QVariant &entry : networks) {
            const QVariantMap network = entry.toMap();
            const auto text = [&](const char *key) {
                return network[key].toString().toStdString();
            };
            found.push_back(CreateNetwork({text("name"), text("authentication"), text("encryption"),
                                           50, network["isEnterprise"].toBool(), false, false}));
        }
        return found;
    }

    QVariantList networks; ///< { name, authentication, encryption, isEnterprise }
};
