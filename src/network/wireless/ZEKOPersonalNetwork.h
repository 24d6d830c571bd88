#pragma once

#include "network/wireless/GenericPersonalNetwork.h"
#include "network/wireless/ZEKOWirelessStation.h"

/// An open network.
class ZEKOPersonalNetwork : public ZEKOWirelessStation, public virtual GenericPersonalNetwork {
public:
    using ZEKOWirelessStation::ZEKOWirelessStation;

    unsigned GetWirelessNetworkType() const override {
        return KQNetworkConstants::StationPersonalOpen;
    }
};
