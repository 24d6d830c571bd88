#include "network/ZEKONetworkController.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "core/sockets/NetworkManager.h"
#include "engine/BoolProperty.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "network/ZEKONetwork.h"
#include "property/StringProperty.h"

using namespace PropertyNames;

std::shared_ptr<ZEKONetworkController>
ZEKONetworkController::Create(const std::shared_ptr<VOXLServerAgent> &client) {
    const std::string adapter = FindAdapter(client, false);
    if (adapter.empty())
        return zekoNetworkController.lock();
    auto controller = std::make_shared<ZEKONetworkController>(client, adapter);
    zekoNetworkController = controller;
    return controller;
}

std::string ZEKONetworkController::FindAdapter(const std::shared_ptr<VOXLServerAgent> &client,
                                               bool isWireless) {
    std::vector<std::string> adapters;
    if (client)
        client->GetPropertyNamesInGroup(adapters, ComponentIdentifiers::NetworkConfigManager,
                                        PropertyGroups::AllAdaptersGroup, LongestAnswer);
    for (const std::string &adapter : adapters) {
        bool itsKind = false;
        client->GetPropertyValue<BoolProperty>(itsKind, ComponentIdentifiers::NetworkConfigManager,
                                               adapter, IsWireless, LongestAnswer);
        if (itsKind == isWireless)
            return adapter;
    }
    return {};
}

void ZEKONetworkController::GetPropertyValue(const std::string &group, const std::string &name,
                                             std::string &value) {
    VOXLGetSetHelper::GetProperty(
        ComponentIdentifiers::NetworkConfigManager, group, name,
        NetworkManager().GetNewLocalClientSocket(PlatformStrings::ComponentPaths::PropertyServer),
        value);
}

/// The checker finds only what the client holds.
std::shared_ptr<NetworkStatusChecker>
ZEKONetworkController::SubscribeAddresses(const std::shared_ptr<VOXLServerAgent> &client,
                                          const std::string &adapter) {
    Subscribe<BoolProperty>(*client, adapter,
                            {IsConnected, IsDHCPEnabled, SubmitConfig, SubmittedConfigStatus});
    Subscribe<StringProperty>(*client, adapter, {IpAddress, SubnetMask, Gateway, MacAddress});
    return NetworkStatusChecker::Create(client, adapter);
}

ZEKONetworkController::ZEKONetworkController(std::shared_ptr<VOXLServerAgent> itsClient,
                                             std::string itsAdapter)
    : client(std::move(itsClient)), adapterName(std::move(itsAdapter)),
      checker(SubscribeAddresses(client, adapterName)),
      network(std::make_shared<ZEKONetwork>(client, adapterName, checker)) {}

std::wstring ZEKONetworkController::PrinterName() const {
    std::string name;
    GetPropertyValue(PropertyGroups::General, HostName, name);
    return StringOperation::WStringFromUtf8(name);
}

void ZEKONetworkController::SaveSettings() {
    savedNetwork = std::make_shared<ZEKONetwork>(client, adapterName, checker);
}

void ZEKONetworkController::RestoreSettings() {
    if (savedNetwork && *savedNetwork != *network)
        savedNetwork->SubmitConfig();
}
