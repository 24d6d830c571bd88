#include "network/NetworkInterface.h"

#include "network/ZEKONetworkController.h"

NetworkInterface::NetworkInterface(const std::shared_ptr<PropertyManager> &manager,
                                   const std::shared_ptr<VOXLServerAgent> &client, bool isWireless,
                                   const std::string &groupWithoutAdapter,
                                   PropertyRow<BoolProperty> errorRow)
    : PrinterModel(manager, client),
      adapter(ZEKONetworkController::FindAdapter(client, isWireless)),
      group(adapter.empty() ? groupWithoutAdapter : adapter), configError(Bind(errorRow)) {}

std::shared_ptr<NetworkInterface>
NetworkInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                         const std::shared_ptr<VOXLServerAgent> &client) {
    return std::shared_ptr<NetworkInterface>(new NetworkInterface(
        manager, client, false, "Unknown", Application::AppMessaging::NetworkConfigError));
}
