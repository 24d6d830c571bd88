#pragma once

#include "network/GenericNetworkController.h"
#include "network/NetworkStatusChecker.h"
#include "property/PropertyRow.h"

/// An adapter of the printer service. There is one controller for the cable, shared by its users.
class ZEKONetworkController : public virtual GenericNetworkController {
public:
    /// For the first adapter with a cable; without one the controller that is in use, if any.
    static std::shared_ptr<ZEKONetworkController>
    Create(const std::shared_ptr<VOXLServerAgent> &client);
    static void Destroy() { zekoNetworkController.reset(); }

    /// The first adapter of the kind; empty without one. One that does not tell counts as wired.
    static std::string FindAdapter(const std::shared_ptr<VOXLServerAgent> &client, bool isWireless);

    /// One read over a connection of its own. The value stays when the printer does not answer.
    static void GetPropertyValue(const std::string &group, const std::string &name,
                                 std::string &value);

    ZEKONetworkController(std::shared_ptr<VOXLServerAgent> client, std::string adapterName);

    std::shared_ptr<GenericNetwork> GetNetwork() const override { return network; }
    std::wstring PrinterName() const override;
    void SaveSettings() override;
    void RestoreSettings() override;

protected:
    /// From then on the client holds these properties and hears of their changes.
    template <typename... P>
    static void Subscribe(VOXLServerAgent &client, const std::string &adapter,
                          const PropertyRow<P> &...rows) {
        (client.SubscribeToProperty<P>(rows.component, adapter, rows.name, LongestAnswer), ...);
    }

    static constexpr unsigned LongestAnswer = 1000;

    const std::shared_ptr<VOXLServerAgent> client;
    const std::string adapterName;
    const std::shared_ptr<NetworkStatusChecker> checker;

private:
    static std::shared_ptr<NetworkStatusChecker>
    SubscribeAddresses(const std::shared_ptr<VOXLServerAgent> &client, const std::string &adapter);

    static inline std::weak_ptr<ZEKONetworkController> zekoNetworkController;

    const std::shared_ptr<GenericNetwork> network;
    std::shared_ptr<GenericNetwork> savedNetwork;
};
