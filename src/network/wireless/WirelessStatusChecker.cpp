#include "network/wireless/WirelessStatusChecker.h"

#include "properties/NetworkConfigManager.h"

namespace Wireless = NetworkConfigManager::WirelessAdapterName;

WirelessStatusChecker::WirelessStatusChecker(const std::shared_ptr<VOXLServerAgent> &client,
                                             const std::string &adapterName)
    : NetworkStatusChecker(client, adapterName,
                           {{NetworkConfigManager::AdapterName::IsConnected, Connected, true},
                            {Wireless::SubmittedWirelessConfigStatus, Refused, false},
                            {Wireless::ScanComplete, Scanned, true},
                            {Wireless::EnableWirelessComplete, Switched, true}}) {}

bool WirelessStatusChecker::WaitForNetworkConnection(unsigned milliseconds) {
    return (Wait(Connected | Refused, milliseconds) & Connected) != 0;
}
