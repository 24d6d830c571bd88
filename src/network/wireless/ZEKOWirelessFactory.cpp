#include "network/wireless/ZEKOWirelessFactory.h"

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "network/wireless/ZEKOEnterpriseNetwork.h"
#include "network/wireless/ZEKOPersonalWEPNetwork.h"
#include "network/wireless/ZEKOPersonalWPAWPA2Network.h"
#include "network/wireless/ZEKOWirelessUnknown.h"
#include "properties/NetworkConfigManager.h"

#include <algorithm>

namespace ZEKOWirelessFactory {

static bool IsOneOf(const std::string &name, const std::vector<std::string> &names) {
    return std::ranges::find(names, name) != names.end();
}

Network CreateEnterpriseWirelessStation(const Client &client, const std::string &adapter,
                                        const Checker &checker,
                                        const WirelessNetworkMetadata &record) {
    if (!record.isEnterprise)
        return {};
    return std::make_shared<ZEKOEnterpriseNetwork>(client, adapter, checker, record);
}

Network CreatePersonalWirelessStation(const Client &client, const std::string &adapter,
                                      const Checker &checker,
                                      const WirelessNetworkMetadata &record) {
    if (!IsOneOf(record.authentication, {Authentication::OPEN, Authentication::NONE}))
        return {};
    return std::make_shared<ZEKOPersonalNetwork>(client, adapter, checker, record);
}

Network CreatePersonalWEPWirelessStation(const Client &client, const std::string &adapter,
                                         const Checker &checker,
                                         const WirelessNetworkMetadata &record) {
    if (!IsOneOf(record.encryption, {Encryption::WEP, Encryption::WEP104, Encryption::WEP40}))
        return {};
    return std::make_shared<ZEKOPersonalWEPNetwork>(client, adapter, checker, record);
}

Network CreatePersonalWPAWPA2WirelessStation(const Client &client, const std::string &adapter,
                                             const Checker &checker,
                                             const WirelessNetworkMetadata &record) {
    if (!IsOneOf(record.authentication, {Authentication::WPA, Authentication::WPA2,
                                         Authentication::WPA2PSK, Authentication::WPA_PSK}))
        return {};
    return std::make_shared<ZEKOPersonalWPAWPA2Network>(client, adapter, checker, record);
}

using Function = decltype(&CreateWirelessStation);

static Network CreateFirst(std::initializer_list<Function> kinds, const Client &client,
                           const std::string &adapter, const Checker &checker,
                           const WirelessNetworkMetadata &record) {
    for (const Function create : kinds)
        if (auto network = create(client, adapter, checker, record))
            return network;
    return {};
}

Network CreateWirelessStation(const Client &client, const std::string &adapter,
                              const Checker &checker, const WirelessNetworkMetadata &record) {
    return CreateFirst({CreateEnterpriseWirelessStation, CreatePersonalWirelessStation,
                        CreatePersonalWEPWirelessStation, CreatePersonalWPAWPA2WirelessStation},
                       client, adapter, checker, record);
}

Network CreateAllWirelessStationsExceptWEPType(const Client &client, const std::string &adapter,
                                               const Checker &checker,
                                               const WirelessNetworkMetadata &record) {
    return CreateFirst({CreateEnterpriseWirelessStation, CreatePersonalWirelessStation,
                        CreatePersonalWPAWPA2WirelessStation},
                       client, adapter, checker, record);
}

WirelessNetworkMetadata GetWirelessMetaData(const Client &client, const std::string &name) {
    static constexpr unsigned LongestAnswer = 1000;
    const std::string &component = ComponentIdentifiers::NetworkConfigManager;
    std::string ssid;
    client->GetPropertyValue<StringProperty>(ssid, component, PropertyGroups::AllSsidsGroup, name,
                                             LongestAnswer);
    std::deque<PropertyGetResponse> details;
    client->GetAllPropertiesInGroup(details, component, name, LongestAnswer);
    // The rest as its row in the table says.
    const auto value = [&details]<typename P>(const PropertyRow<P> &row) {
        P property(row.value, "", "", "", "");
        for (const PropertyGetResponse &detail : details)
            if (detail.GetName() == row.name)
                property.SetValueFromStringNoEvent(detail.GetValue());
        return property.GetValue();
    };
    namespace Found = NetworkConfigManager::SSID;
    return {ssid,
            value(Found::Authentication),
            value(Found::Encryption),
            value(Found::SignalQuality),
            value(Found::IsEnterpriseNetwork),
            value(Found::Is2GHzNetwork),
            value(Found::Is5GHzNetwork)};
}

Network GetConfiguredWirelessNetwork(const Client &client, const std::string &adapter,
                                     const Checker &checker) {
    namespace Present = NetworkConfigManager::WirelessAdapterName;
    const unsigned mode = checker->Held(Present::ConnectionMode);
    const bool isStation = mode == KQNetworkConstants::STAMode;
    const WirelessNetworkMetadata record(isStation ? checker->Held(Present::SSID) : "",
                                         checker->Held(Present::Authentication),
                                         checker->Held(Present::Encryption), 0,
                                         checker->Held(Present::IsEnterpriseNetwork), false, false);
    if (isStation)
        return CreateWirelessStation(client, adapter, checker, record);
    if (mode == KQNetworkConstants::UnknownMode)
        return std::make_shared<ZEKOWirelessUnknown>(client, adapter, checker, record);
    return {};
}

Network CloneWirelessNetwork(const Client &client, const std::string &adapter,
                             const Checker &checker) {
    auto network = GetConfiguredWirelessNetwork(client, adapter, checker);
    if (const auto itsNetwork = std::dynamic_pointer_cast<ZEKOWirelessNetwork>(network))
        itsNetwork->TakeCredentials();
    return network;
}

} // namespace ZEKOWirelessFactory
