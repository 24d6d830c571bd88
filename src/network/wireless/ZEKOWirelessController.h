#pragma once

#include "network/ZEKONetworkController.h"
#include "network/wireless/GenericWirelessController.h"
#include "network/wireless/WirelessStatusChecker.h"

/// The Wi-Fi adapter in the printer service. There is one controller, shared by its users.
class ZEKOWirelessController : public ZEKONetworkController,
                               public virtual GenericWirelessController {
public:
    /// For the first Wi-Fi adapter; without one the controller that is in use, if any.
    static std::shared_ptr<ZEKOWirelessController>
    Create(const std::shared_ptr<VOXLServerAgent> &client);
    static void Destroy() { zekoWirelessController.reset(); }

    ZEKOWirelessController(std::shared_ptr<VOXLServerAgent> client, std::string adapterName);

    bool IsWirelessEnabled() const override;
    Network GetCurrentNetwork() const override;
    std::vector<Network> GetConnectableNetworks() override { return Scan(true); }
    std::vector<Network> GetAllConnectableNetworksExceptWEPType() override { return Scan(false); }
    Network CreateNetwork(const WirelessNetworkMetadata &record) override;
    void SwitchMode(unsigned mode) override;
    bool EnableWireless() override { return SwitchRadio(true); }
    bool DisableWireless() override { return SwitchRadio(false); }
    std::vector<std::wstring> GetAvailableCertificates() const override;
    void SaveSettings() override;
    void RestoreSettings() override;
    void Stop() override;

protected:
    static inline std::weak_ptr<ZEKOWirelessController> zekoWirelessController;

private:
    static std::shared_ptr<WirelessStatusChecker>
    SubscribeWireless(const std::shared_ptr<VOXLServerAgent> &client, const std::string &adapter);

    /// What is asked for shows at once: the value that the client holds goes first.
    template <typename P> void Order(const PropertyRow<P> &row, ValueOf<P> value) const;
    std::vector<Network> Scan(bool withWEP);
    std::vector<Network> ReadScan(bool withWEP) const;
    bool SwitchRadio(bool isOn);

    const std::shared_ptr<WirelessStatusChecker> wirelessChecker;
    Network savedWireless;
};
