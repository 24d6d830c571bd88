/*
 * Adds security and signal strength that can be written to what a wireless network already tells
 * about itself.
 */
#pragma once

#include "network/wireless/GenericWirelessNetwork.h"

/// A network with an access point.
class GenericWirelessStation : public virtual GenericWirelessNetwork {
public:
    using GenericWirelessNetwork::Authentication;

    virtual bool IsDiscoverable() const = 0;
    // Would hide the inherited getter of the same name but for the using above.
    virtual void Authentication(const std::string &authentication) = 0;
    virtual std::string Encryption() const = 0;
    virtual void Encryption(const std::string &encryption) = 0;
    virtual unsigned SignalStrength() const = 0;
    virtual void SignalStrength(unsigned strength) = 0;
};
