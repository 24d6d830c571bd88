#pragma once

#include "PropertyNames.h"
#include "network/wireless/GenericPersonalWPAWPA2Network.h"
#include "network/wireless/ZEKOPersonalNetwork.h"

class ZEKOPersonalWPAWPA2Network : public ZEKOPersonalNetwork,
                                   public virtual GenericPersonalWPAWPA2Network {
public:
    using ZEKOPersonalNetwork::ZEKOPersonalNetwork;

    unsigned GetWirelessNetworkType() const override {
        return KQNetworkConstants::StationPersonalWPAPSK;
    }
    void EncryptedKey(const std::string &passPhrase) override {
        Encrypt(PropertyNames::EncryptedKey, passPhrase);
    }
};
