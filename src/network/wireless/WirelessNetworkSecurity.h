#pragma once

#include "network/wireless/KQNetworkConstants.h"

#include <string>
#include <vector>

/// The security codes of the pages and their names in the printer service. Networks with a server
/// have the codes WPA and WPA2, all others NONE, WPAPSK and WPA2PSK.
class WirelessNetworkSecurity {
public:
    using SecurityType = KQNetworkConstants::NetworkSecurity;
    using EnterpriseAuthentication = KQNetworkConstants::EnterpriseAuthentication;

    /// WPA for an unknown name.
    SecurityType EnterpriseSecurityType(const std::string &authentication) const;
    /// NONE for an unknown name.
    SecurityType PersonalSecurityType(const std::string &authentication) const;

    // Empty for a code of the other kind.
    std::string EnterpriseAuthenticationType(SecurityType code) const;
    std::string PersonalAuthenticationType(SecurityType code) const;
    std::string EnterpriseEncryptionType(SecurityType code) const;
    std::string PersonalEncryptionType(SecurityType code) const;

    const std::vector<SecurityType> &EnterpriseSecurityTypes() const;
    const std::vector<SecurityType> &PersonalSecurityTypes() const;

    /// By their codes.
    static const std::vector<std::string> &AuthenticationTypes();
    bool AuthenticationIsTLS(EnterpriseAuthentication code) const {
        return code == KQNetworkConstants::EAP_TLS;
    }
    bool AuthenticationIsPEAP(EnterpriseAuthentication code) const {
        return code == KQNetworkConstants::EAP_PEAP_MS_CHAP_V2;
    }
};
