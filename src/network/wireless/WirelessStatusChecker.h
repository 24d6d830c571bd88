#pragma once

#include "network/NetworkStatusChecker.h"

/// The same for Wi-Fi. A link that drops ends no wait: joining a network begins with it.
class WirelessStatusChecker : public NetworkStatusChecker {
public:
    static std::shared_ptr<WirelessStatusChecker>
    Create(const std::shared_ptr<VOXLServerAgent> &client, const std::string &adapterName) {
        return std::make_shared<WirelessStatusChecker>(client, adapterName);
    }

    WirelessStatusChecker(const std::shared_ptr<VOXLServerAgent> &client,
                          const std::string &adapterName);

    bool WaitForNetworkConnection(unsigned milliseconds) override;
};
