#include "network/ZEKONetwork.h"

#include "properties/NetworkConfigManager.h"

namespace Adapter = NetworkConfigManager::AdapterName;

static constexpr unsigned LongestSubmission = 30'000;

ZEKONetwork::ZEKONetwork(std::shared_ptr<VOXLServerAgent> client, const std::string &adapterName,
                         std::shared_ptr<NetworkStatusChecker> checker)
    : client(std::move(client)), adapterName(adapterName), checker(std::move(checker)),
      isDHCPEnabled(ZEKONetwork::IsDHCPEnabled()), ipAddress(ZEKONetwork::IPAddress()),
      subnetMask(ZEKONetwork::SubnetMask()), gateway(ZEKONetwork::Gateway()) {}

bool ZEKONetwork::IsConnected() const { return checker->Held(Adapter::IsConnected); }
bool ZEKONetwork::IsDHCPEnabled() const { return checker->Held(Adapter::IsDHCPEnabled); }
std::string ZEKONetwork::IPAddress() const { return checker->Held(Adapter::IpAddress); }
std::string ZEKONetwork::SubnetMask() const { return checker->Held(Adapter::SubnetMask); }
std::string ZEKONetwork::Gateway() const { return checker->Held(Adapter::Gateway); }
std::string ZEKONetwork::MACAddress() const { return checker->Held(Adapter::MacAddress); }

bool ZEKONetwork::SubmitConfig() {
    checker->ResetNetworkEvent(NetworkStatusChecker::Connected | NetworkStatusChecker::Refused);
    checker->Write(Adapter::IsDHCPEnabled, isDHCPEnabled);
    checker->Write(Adapter::IpAddress, ipAddress);
    checker->Write(Adapter::SubnetMask, subnetMask);
    checker->Write(Adapter::Gateway, gateway);
    checker->Write(Adapter::SubmittedConfigStatus, true);
    checker->Write(Adapter::SubmitConfig, true);
    return checker->WaitForNetworkConnection(LongestSubmission);
}

bool ZEKONetwork::operator!=(const GenericNetwork &other) const {
    return isDHCPEnabled != other.IsDHCPEnabled() || ipAddress != other.IPAddress() ||
           subnetMask != other.SubnetMask() || gateway != other.Gateway();
}
