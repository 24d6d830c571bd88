#pragma once

#include "network/NetworkStatusChecker.h"
#include "network/wireless/GenericWirelessNetwork.h"
#include "network/wireless/WirelessNetworkMetadata.h"

/// Makes the object of a network from what the printer tells of it.
namespace ZEKOWirelessFactory {
using Client = std::shared_ptr<VOXLServerAgent>;
using Checker = std::shared_ptr<NetworkStatusChecker>;
using Network = std::shared_ptr<GenericWirelessNetwork>;

// Empty for a network of another kind.
Network CreateEnterpriseWirelessStation(const Client &client, const std::string &adapter,
                                        const Checker &checker,
                                        const WirelessNetworkMetadata &record);
Network CreatePersonalWirelessStation(const Client &client, const std::string &adapter,
                                      const Checker &checker,
                                      const WirelessNetworkMetadata &record);
Network CreatePersonalWEPWirelessStation(const Client &client, const std::string &adapter,
                                         const Checker &checker,
                                         const WirelessNetworkMetadata &record);
Network CreatePersonalWPAWPA2WirelessStation(const Client &client, const std::string &adapter,
                                             const Checker &checker,
                                             const WirelessNetworkMetadata &record);

/// The first kind that fits, in the order above; empty when none does.
Network CreateWirelessStation(const Client &client, const std::string &adapter,
                              const Checker &checker, const WirelessNetworkMetadata &record);
Network CreateAllWirelessStationsExceptWEPType(const Client &client, const std::string &adapter,
                                               const Checker &checker,
                                               const WirelessNetworkMetadata &record);

/// What the last scan found under the name. It asks the printer.
WirelessNetworkMetadata GetWirelessMetaData(const Client &client, const std::string &name);

/// The network that the adapter is set to. Empty in an unknown mode or security.
Network GetConfiguredWirelessNetwork(const Client &client, const std::string &adapter,
                                     const Checker &checker);
/// The same with its key, password or certificates, so that it can be joined again.
Network CloneWirelessNetwork(const Client &client, const std::string &adapter,
                             const Checker &checker);
} // namespace ZEKOWirelessFactory
