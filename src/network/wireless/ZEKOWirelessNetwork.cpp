#include "network/wireless/ZEKOWirelessNetwork.h"

#include "ComponentIdentifiers.h"
#include "PropertyNames.h"
#include "engine/StringOperation.h"
#include "network/wireless/KQNetworkConstants.h"
#include "properties/NetworkConfigManager.h"

namespace Name = PropertyNames;
namespace Wireless = NetworkConfigManager::WirelessAdapterName;

static constexpr unsigned LongestConnect = 120'000;

/// What a connect writes before it submits, in this order.
static const std::vector<std::string> &SettingsOf(unsigned networkType) {
    static const std::map<unsigned, std::vector<std::string>> settings{
        {KQNetworkConstants::TypeNone, {Name::SSID}},
        {KQNetworkConstants::Station, {Name::Authentication, Name::Encryption, Name::SSID}},
        {KQNetworkConstants::StationPersonalOpen,
         {Name::IsEnterpriseNetwork, Name::Authentication, Name::Encryption, Name::SSID}},
        {KQNetworkConstants::StationPersonalWEP,
         {Name::WepKeyIndex, Name::EncryptedKey, Name::IsEnterpriseNetwork, Name::Authentication,
          Name::Encryption, Name::SSID}},
        {KQNetworkConstants::StationPersonalWPAPSK,
         {Name::EncryptedKey, Name::IsEnterpriseNetwork, Name::Authentication, Name::Encryption,
          Name::SSID}},
        {KQNetworkConstants::StationEnterprise,
         {Name::EAPUserName, Name::EAPEncryptedPassword, Name::EAP, Name::CaCertFileName,
          Name::ClientCertFileName, Name::ClientKeyFileName, Name::IsEnterpriseNetwork,
          Name::Authentication, Name::Encryption, Name::SSID}},
    };
    return settings.at(networkType);
}

ZEKOWirelessNetwork::ZEKOWirelessNetwork(std::shared_ptr<VOXLServerAgent> client,
                                         const std::string &adapterName,
                                         std::shared_ptr<NetworkStatusChecker> checker,
                                         const WirelessNetworkMetadata &record)
    : ZEKONetwork(std::move(client), adapterName, std::move(checker)),
      settings{{Name::SSID, record.ssid},
               {Name::Authentication, record.authentication},
               {Name::Encryption, record.encryption},
               {Name::IsEnterpriseNetwork, TalvoBoolToString(record.isEnterprise)},
               {Name::WepKeyIndex, "1"},
               {Name::EAP, EAP::PEAP}},
      signalQuality(record.signalQuality), isEnterprise(record.isEnterprise), is2GHz(record.is2GHz),
      is5GHz(record.is5GHz) {}

bool ZEKOWirelessNetwork::Connect() {
    for (const std::string &name : SettingsOf(GetWirelessNetworkType()))
        checker->Write(name, settings[name]);
    checker->ResetNetworkEvent(NetworkStatusChecker::Connected | NetworkStatusChecker::Refused);
    checker->Write(Wireless::SubmittedWirelessConfigStatus, true);
    checker->Write(Wireless::SubmitWirelessConfig, true);
    return checker->WaitForNetworkConnection(LongestConnect);
}

bool ZEKOWirelessNetwork::Disconnect() {
    checker->Write(Wireless::DisconnectWirelessNetwork, true);
    return true;
}

void ZEKOWirelessNetwork::SSID(const std::string &ssid) { settings[Name::SSID] = ssid; }

std::string ZEKOWirelessNetwork::SSID() const { return settings.at(Name::SSID); }

std::string ZEKOWirelessNetwork::Authentication() const {
    return settings.at(Name::Authentication);
}

bool ZEKOWirelessNetwork::operator!=(const GenericNetwork &other) const {
    const auto *wireless = dynamic_cast<const GenericWirelessNetwork *>(&other);
    return wireless && wireless->SSID() != SSID();
}

void ZEKOWirelessNetwork::TakeCredentials() {
    for (const std::string &name : SettingsOf(GetWirelessNetworkType())) {
        const auto held = client
                              ->GetExternalProperty<Property>(
                                  ComponentIdentifiers::NetworkConfigManager, name, adapterName)
                              .lock();
        // What is not set keeps its first value.
        if (held && !held->ToString().empty())
            settings[name] = held->ToString();
    }
}
