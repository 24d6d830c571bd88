#pragma once

#include "PropertyNames.h"
#include "network/wireless/GenericPersonalWEPNetwork.h"
#include "network/wireless/ZEKOPersonalNetwork.h"

class ZEKOPersonalWEPNetwork : public ZEKOPersonalNetwork,
                               public virtual GenericPersonalWEPNetwork {
public:
    using ZEKOPersonalNetwork::ZEKOPersonalNetwork;

    unsigned GetWirelessNetworkType() const override {
        return KQNetworkConstants::StationPersonalWEP;
    }
    void WEPKeyIndex(unsigned index) override {
        settings[PropertyNames::WepKeyIndex] = std::to_string(index);
    }
    unsigned WEPKeyIndex() const override {
        return static_cast<unsigned>(std::stoul(settings.at(PropertyNames::WepKeyIndex)));
    }
    void EncryptedKey(const std::string &key) override {
        Encrypt(PropertyNames::EncryptedKey, key);
    }
};
