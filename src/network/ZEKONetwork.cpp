#include "network/ZEKONetwork.h"

#include "ComponentIdentifiers.h"
#include "PropertyNames.h"
#include "engine/BoolProperty.h"
#include "engine/StringOperation.h"
#include "network/VOXLGetSetHelper.h"
#include "property/StringProperty.h"

static constexpr unsigned LongestSubmission = 30'000;

ZEKONetwork::ZEKONetwork(std::shared_ptr<VOXLServerAgent> client, const std::string &adapterName,
                         std::shared_ptr<NetworkStatusChecker> checker)
    : client(std::move(client)), adapterName(adapterName), checker(std::move(checker)),
      isDHCPEnabled(ZEKONetwork::IsDHCPEnabled()), ipAddress(ZEKONetwork::IPAddress()),
      subnetMask(ZEKONetwork::SubnetMask()), gateway(ZEKONetwork::Gateway()) {}

std::string ZEKONetwork::Text(const std::string &name) const {
    return VOXLGetSetHelper::GetPropertyValue<StringProperty, std::string>(
        client, ComponentIdentifiers::NetworkConfigManager, adapterName, name, "");
}

bool ZEKONetwork::Flag(const std::string &name) const {
    return VOXLGetSetHelper::GetPropertyValue<BoolProperty, bool>(
        client, ComponentIdentifiers::NetworkConfigManager, adapterName, name, false);
}

bool ZEKONetwork::IsConnected() const { return Flag(PropertyNames::IsConnected); }
bool ZEKONetwork::IsDHCPEnabled() const { return Flag(PropertyNames::IsDHCPEnabled); }
std::string ZEKONetwork::IPAddress() const { return Text(PropertyNames::IpAddress); }
std::string ZEKONetwork::SubnetMask() const { return Text(PropertyNames::SubnetMask); }
std::string ZEKONetwork::Gateway() const { return Text(PropertyNames::Gateway); }
std::string ZEKONetwork::MACAddress() const { return Text(PropertyNames::MacAddress); }

bool ZEKONetwork::SubmitConfig() {
    const std::string yes = TalvoBoolToString(true);
    checker->ResetNetworkEvent(NetworkStatusChecker::Connected | NetworkStatusChecker::Refused);
    checker->Write({{PropertyNames::IsDHCPEnabled, TalvoBoolToString(isDHCPEnabled)},
                    {PropertyNames::IpAddress, ipAddress},
                    {PropertyNames::SubnetMask, subnetMask},
                    {PropertyNames::Gateway, gateway},
                    {PropertyNames::SubmittedConfigStatus, yes},
                    {PropertyNames::SubmitConfig, yes}});
    return checker->WaitForNetworkConnection(LongestSubmission);
}

bool ZEKONetwork::operator!=(const GenericNetwork &other) const {
    return isDHCPEnabled != other.IsDHCPEnabled() || ipAddress != other.IPAddress() ||
           subnetMask != other.SubnetMask() || gateway != other.Gateway();
}
