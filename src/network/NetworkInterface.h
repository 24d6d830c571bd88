#pragma once

#include "properties/Application.h"
#include "properties/NetworkConfigManager.h"
#include "property/PrinterModel.h"

/// The printer's connection by cable. New addresses count once they are submitted.
class NetworkInterface : public PrinterModel {
protected:
    /// For the first adapter of its kind. Without one the values are kept under the other group.
    NetworkInterface(const std::shared_ptr<PropertyManager> &manager,
                     const std::shared_ptr<VOXLServerAgent> &client, bool isWireless,
                     const std::string &groupWithoutAdapter, PropertyRow<BoolProperty> errorRow);

    /// Without an adapter the printer is not asked: it would refuse each name.
    template <typename P> Bound<P> BindAdapter(PropertyRow<P> row) const {
        return Bind(row.In(group).Needs(adapter.empty() ? "network adapter" : ""));
    }

    const std::string adapter; ///< empty when there is none
    const std::string group;

public:
    static std::shared_ptr<NetworkInterface> Create(const std::shared_ptr<PropertyManager> &manager,
                                                    const std::shared_ptr<VOXLServerAgent> &client);

    Bound<BoolProperty> isDHCPEnabled =
        BindAdapter(NetworkConfigManager::AdapterName::IsDHCPEnabled);
    Bound<BoolProperty> isConnected = BindAdapter(NetworkConfigManager::AdapterName::IsConnected);
    Bound<StringProperty> ipAddress = BindAdapter(NetworkConfigManager::AdapterName::IpAddress);
    Bound<StringProperty> macAddress = BindAdapter(NetworkConfigManager::AdapterName::MacAddress);
    Bound<StringProperty> subnetMask = BindAdapter(NetworkConfigManager::AdapterName::SubnetMask);
    Bound<StringProperty> gateway = BindAdapter(NetworkConfigManager::AdapterName::Gateway);
    Bound<StringProperty> primaryDNS = BindAdapter(NetworkConfigManager::AdapterName::PrimaryDNS);
    Bound<StringProperty> secondaryDNS =
        BindAdapter(NetworkConfigManager::AdapterName::SecondaryDNS);
    Bound<UInt32Property> rawPort =
        Bind(NetworkConfigManager::PrintOperations::PrintJobRequestPortNumber);
    Bound<BoolProperty> submitConfig = BindAdapter(NetworkConfigManager::AdapterName::SubmitConfig);
    // The printer sets these two to false when it refuses what was submitted.
    Bound<BoolProperty> submittedConfigStatus =
        BindAdapter(NetworkConfigManager::AdapterName::SubmittedConfigStatus);
    Bound<BoolProperty> submittedWirelessConfigStatus; ///< only Wi-Fi has it
    Bound<BoolProperty> configError;                   ///< the user is told
};
