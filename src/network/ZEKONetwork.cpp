#include "network/ZEKONetwork.h"

#include "engine/StringOperation.h"
#include "network/VOXLGetSetHelper.h"
#include "properties/NetworkConfigManager.h"

namespace Adapter = NetworkConfigManager::AdapterName;

static constexpr unsigned LongestSubmission = 30'000;

ZEKONetwork::ZEKONetwork(std::shared_ptr<VOXLServerAgent> client, const std::string &adapterName,
                         std::shared_ptr<NetworkStatusChecker> checker)
    : client(std::move(client)), adapterName(adapterName), checker(std::move(checker)),
      isDHCPEnabled(ZEKONetwork::IsDHCPEnabled()), ipAddress(ZEKONetwork::IPAddress()),
      subnetMask(ZEKONetwork::SubnetMask()), gateway(ZEKONetwork::Gateway()) {}

template <typename P> ValueOf<P> ZEKONetwork::Held(const PropertyRow<P> &row) const {
    return VOXLGetSetHelper::GetPropertyValue(client, row.In(adapterName), {});
}

bool ZEKONetwork::IsConnected() const { return Held(Adapter::IsConnected); }
bool ZEKONetwork::IsDHCPEnabled() const { return Held(Adapter::IsDHCPEnabled); }
std::string ZEKONetwork::IPAddress() const { return Held(Adapter::IpAddress); }
std::string ZEKONetwork::SubnetMask() const { return Held(Adapter::SubnetMask); }
std::string ZEKONetwork::Gateway() const { return Held(Adapter::Gateway); }
std::string ZEKONetwork::MACAddress() const { return Held(Adapter::MacAddress); }

bool ZEKONetwork::SubmitConfig() {
    const std::string yes = TalvoBoolToString(true);
    checker->ResetNetworkEvent(NetworkStatusChecker::Connected | NetworkStatusChecker::Refused);
    checker->Write({{Adapter::IsDHCPEnabled.name, TalvoBoolToString(isDHCPEnabled)},
                    {Adapter::IpAddress.name, ipAddress},
                    {Adapter::SubnetMask.name, subnetMask},
                    {Adapter::Gateway.name, gateway},
                    {Adapter::SubmittedConfigStatus.name, yes},
                    {Adapter::SubmitConfig.name, yes}});
    return checker->WaitForNetworkConnection(LongestSubmission);
}

bool ZEKONetwork::operator!=(const GenericNetwork &other) const {
    return isDHCPEnabled != other.IsDHCPEnabled() || ipAddress != other.IPAddress() ||
           subnetMask != other.SubnetMask() || gateway != other.Gateway();
}
