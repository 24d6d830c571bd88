#pragma once

#include "network/ZEKONetwork.h"
#include "network/wireless/GenericWirelessNetwork.h"
#include "network/wireless/WirelessNetworkMetadata.h"

#include <map>

/// A network as the printer's adapter joins it.
class ZEKOWirelessNetwork : public ZEKONetwork, public virtual GenericWirelessNetwork {
public:
    ZEKOWirelessNetwork(std::shared_ptr<VOXLServerAgent> client, const std::string &adapterName,
                        std::shared_ptr<NetworkStatusChecker> checker,
                        const WirelessNetworkMetadata &record);

    bool Connect() override;
    bool Disconnect() override;
    void SSID(const std::string &ssid) override;
    std::string SSID() const override;
    unsigned SignalQuality() const override { return signalQuality; }
    bool IsEnterpriseNetwork() const override { return isEnterprise; }
    std::string Authentication() const override;
    bool Is2GHzNetwork() const override { return is2GHz; }
    bool Is5GHzNetwork() const override { return is5GHz; }
    /// Whether the other one is a wireless network of another name.
    bool operator!=(const GenericNetwork &other) const override;

    /// Keys, passwords and certificates become those that the adapter has now.
    void TakeCredentials();

protected:
    /// What a connect writes, by the names of the adapter's properties.
    std::map<std::string, std::string> settings;

private:
    const unsigned signalQuality;
    const bool isEnterprise, is2GHz, is5GHz;
};
