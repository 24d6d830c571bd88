#pragma once

#include "network/GenericNetwork.h"
#include "network/NetworkStatusChecker.h"

/// The addresses of an adapter in the printer service. What is set begins with those in force.
class ZEKONetwork : public virtual GenericNetwork {
public:
    ZEKONetwork(std::shared_ptr<VOXLServerAgent> client, const std::string &adapterName,
                std::shared_ptr<NetworkStatusChecker> checker);

    bool IsConnected() const override;
    bool IsDHCPEnabled() const override;
    void SetDHCPStatus(bool isEnabled) override { isDHCPEnabled = isEnabled; }
    std::string IPAddress() const override;
    void IPAddress(const std::string &address) override { ipAddress = address; }
    std::string SubnetMask() const override;
    void SubnetMask(const std::string &mask) override { subnetMask = mask; }
    std::string Gateway() const override;
    void Gateway(const std::string &address) override { gateway = address; }
    std::string MACAddress() const override;
    bool SubmitConfig() override;
    bool operator!=(const GenericNetwork &other) const override;

protected:
    const std::shared_ptr<VOXLServerAgent> client;
    const std::string adapterName;
    const std::shared_ptr<NetworkStatusChecker> checker;

private:
    bool isDHCPEnabled;
    std::string ipAddress, subnetMask, gateway;
};
