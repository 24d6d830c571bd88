#pragma once

#include "network/wireless/GenericWirelessUnknown.h"
#include "network/wireless/KQNetworkConstants.h"
#include "network/wireless/ZEKOWirelessNetwork.h"

class ZEKOWirelessUnknown : public ZEKOWirelessNetwork, public virtual GenericWirelessUnknown {
public:
    using ZEKOWirelessNetwork::ZEKOWirelessNetwork;

    unsigned GetWirelessNetworkType() const override { return KQNetworkConstants::TypeNone; }
};
