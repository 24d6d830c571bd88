#pragma once

#include "network/wireless/WirelessSecurity.h"

/// What the printer tells of a network in reach, or the user of another one.
struct WirelessNetworkMetadata {
    WirelessNetworkMetadata(std::string ssid, const std::string &authentication,
                            const std::string &encryption, unsigned signalQuality,
                            bool isEnterprise, bool is2GHz, bool is5GHz)
        : ssid(std::move(ssid)),
          authentication(authentication.empty() ? Authentication::NONE : authentication),
          encryption(encryption.empty() ? Encryption::NONE : encryption),
          signalQuality(signalQuality), isEnterprise(isEnterprise), is2GHz(is2GHz), is5GHz(is5GHz) {
    }

    std::string ssid;
    std::string authentication; ///< a name of the namespace Authentication
    std::string encryption;     ///< a name of the namespace Encryption
    unsigned signalQuality;     ///< in per cent
    bool isEnterprise;          ///< a server checks each user
    bool is2GHz, is5GHz;
};
