#pragma once

#include "PropertyNames.h"
#include "network/wireless/GenericWirelessStation.h"
#include "network/wireless/KQNetworkConstants.h"
#include "network/wireless/ZEKOWirelessNetwork.h"

class ZEKOWirelessStation : public ZEKOWirelessNetwork, public virtual GenericWirelessStation {
public:
    ZEKOWirelessStation(std::shared_ptr<VOXLServerAgent> client, const std::string &adapterName,
                        std::shared_ptr<NetworkStatusChecker> checker,
                        const WirelessNetworkMetadata &record);

    unsigned GetWirelessNetworkType() const override { return KQNetworkConstants::Station; }
    bool IsDiscoverable() const override { return true; }
    using ZEKOWirelessNetwork::Authentication;
    void Authentication(const std::string &authentication) override;
    std::string Encryption() const override { return settings.at(PropertyNames::Encryption); }
    void Encryption(const std::string &encryption) override;
    unsigned SignalStrength() const override { return signalStrength; }
    void SignalStrength(unsigned strength) override { signalStrength = strength; }

protected:
    /// Secrets leave this object only so.
    void Encrypt(const std::string &name, const std::string &secret);

private:
    unsigned signalStrength;
};
