#include "network/wireless/WirelessNetworkSecurity.h"

#include "network/wireless/WirelessSecurity.h"

#include <algorithm>

using Security = WirelessNetworkSecurity;

namespace {
struct Entry {
    Security::SecurityType code;
    std::string authentication, encryption;
};
using Table = std::vector<Entry>;
} // namespace

static const Table enterprise{
    {KQNetworkConstants::WPA, Authentication::WPA, Encryption::TKIP},
    {KQNetworkConstants::WPA2, Authentication::WPA2, Encryption::AES},
};
static const Table personal{
    {KQNetworkConstants::NONE, Authentication::NONE, Encryption::NONE},
    {KQNetworkConstants::WPAPSK, Authentication::WPA_PSK, Encryption::TKIP},
    {KQNetworkConstants::WPA2PSK, Authentication::WPA2PSK, Encryption::AES},
};

/// The first code for an unknown name.
static Security::SecurityType CodeOf(const Table &table, const std::string &authentication) {
    const auto entry = std::ranges::find(table, authentication, &Entry::authentication);
    return entry == table.end() ? table.front().code : entry->code;
}

static std::string NameOf(const Table &table, Security::SecurityType code,
                          std::string Entry::*name) {
    const auto entry = std::ranges::find(table, code, &Entry::code);
    return entry == table.end() ? std::string() : *entry.*name;
}

static std::vector<Security::SecurityType> CodesOf(const Table &table) {
    std::vector<Security::SecurityType> codes;
    for (const Entry &entry : table)
        codes.push_back(entry.code);
    return codes;
}

Security::SecurityType Security::EnterpriseSecurityType(const std::string &authentication) const {
    return CodeOf(enterprise, authentication);
}

Security::SecurityType Security::PersonalSecurityType(const std::string &authentication) const {
    return CodeOf(personal, authentication);
}

std::string Security::EnterpriseAuthenticationType(SecurityType code) const {
    return NameOf(enterprise, code, &Entry::authentication);
}

std::string Security::PersonalAuthenticationType(SecurityType code) const {
    return NameOf(personal, code, &Entry::authentication);
}

std::string Security::EnterpriseEncryptionType(SecurityType code) const {
    return NameOf(enterprise, code, &Entry::encryption);
}

std::string Security::PersonalEncryptionType(SecurityType code) const {
    return NameOf(personal, code, &Entry::encryption);
}

const std::vector<Security::SecurityType> &Security::EnterpriseSecurityTypes() const {
    static const auto codes = CodesOf(enterprise);
    return codes;
}

const std::vector<Security::SecurityType> &Security::PersonalSecurityTypes() const {
    static const auto codes = CodesOf(personal);
    return codes;
}

const std::vector<std::string> &Security::AuthenticationTypes() {
    static const std::vector<std::string> names{"EAP-PEAP-MS-CHAP-V2", "EAP-TLS"};
    return names;
}
