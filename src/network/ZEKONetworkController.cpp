#include "network/ZEKONetworkController.h"

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "core/sockets/NetworkManager.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "network/ZEKONetwork.h"
#include "properties/NetworkConfigManager.h"
#include "property/AskPrinter.h"

namespace Adapter = NetworkConfigManager::AdapterName;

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
    for (const std::string &adapter : adapters)
        if (AskPrinter(client, Adapter::IsWireless.In(adapter), LongestAnswer).value_or(false) ==
            isWireless)
            return adapter;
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
    Subscribe(*client, adapter, Adapter::IsConnected, Adapter::IsDHCPEnabled, Adapter::SubmitConfig,
              Adapter::SubmittedConfigStatus, Adapter::IpAddress, Adapter::SubnetMask,
              Adapter::Gateway, Adapter::MacAddress);
    return NetworkStatusChecker::Create(client, adapter);
}

ZEKONetworkController::ZEKONetworkController(std::shared_ptr<VOXLServerAgent> itsClient,
                                             std::string itsAdapter)
    : client(std::move(itsClient)), adapterName(std::move(itsAdapter)),
      checker(SubscribeAddresses(client, adapterName)),
      network(std::make_shared<ZEKONetwork>(client, adapterName, checker)) {}

std::wstring ZEKONetworkController::PrinterName() const {
    std::string name;
    constexpr auto row = NetworkConfigManager::General::HostName;
    GetPropertyValue(row.group, row.name, name);
    return StringOperation::WStringFromUtf8(name);
}

void ZEKONetworkController::SaveSettings() {
    savedNetwork = std::make_shared<ZEKONetwork>(client, adapterName, checker);
}

void ZEKONetworkController::RestoreSettings() {
    if (savedNetwork && *savedNetwork != *network)
        savedNetwork->SubmitConfig();
}
