#pragma once

#include "network/GenericNetwork.h"

/// A network that the Wi-Fi adapter can join.
class GenericWirelessNetwork : public virtual GenericNetwork {
public:
    /// Blocks until the printer has joined it, refuses it or stays silent for too long.
    virtual bool Connect() = 0;
    virtual bool Disconnect() = 0;
    /// A NetworkType of KQNetworkConstants.
    virtual unsigned GetWirelessNetworkType() const = 0;
    virtual void SSID(const std::string &ssid) = 0;
    virtual std::string SSID() const = 0;
    virtual unsigned SignalQuality() const = 0;
    virtual bool IsEnterpriseNetwork() const = 0;
    virtual std::string Authentication() const = 0;
    virtual bool Is2GHzNetwork() const = 0;
    virtual bool Is5GHzNetwork() const = 0;
};
