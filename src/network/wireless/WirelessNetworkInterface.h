#pragma once

#include "core/platform/TaskQueue.h"
#include "network/NetworkInterface.h"
#include "network/wireless/GenericWirelessController.h"
#include "network/wireless/WirelessNetworkSecurity.h"

#include <functional>

/// The printer's Wi-Fi connection and the networks of the last scan. What drives the radio is only
/// queued here: a worker does it in order, and the properties tell how it went.
class WirelessNetworkInterface : public NetworkInterface {
public:
    using Network = GenericWirelessController::Network;

    /// Without a controller there is no Wi-Fi.
    static std::shared_ptr<WirelessNetworkInterface>
    Create(const std::shared_ptr<GenericWirelessController> &controller,
           const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    void RefreshConnectableNetworks();
    void EnableWireless();
    void DisableWireless();
    void SetWifiMode(unsigned mode);
    void ConnectNetwork(const Network &network);
    void DisconnectNetwork(unsigned index);
    void OnNetworksDetectedCountChanged(unsigned count);
    /// Whether nothing is queued or at work.
    bool IsIdle() const { return openRequests == 0; }
    bool ScanInProgress() const { return openScans > 0; }

    // To a network of the list. Nothing happens when it is of another kind.
    void ConnectToOpen(unsigned index);
    void ConnectToWEP(unsigned index, unsigned keyIndex, const std::string &key);
    void ConnectToWPAWPA2(unsigned index, const std::string &key);
    void ConnectToEnterpriseTLS(unsigned index, const std::wstring &caCertificate,
                                const std::wstring &clientCertificate,
                                const std::wstring &clientKey, const std::string &userName);
    void ConnectToEnterprisePEAP(unsigned index, const std::string &userName,
                                 const std::string &password);

    // To a network that the list lacks. A scan follows.
    void ConnectToOpen(const std::string &ssid, unsigned security);
    void ConnectToWEP(const std::string &ssid, unsigned security, unsigned keyIndex,
                      const std::string &key);
    void ConnectToWPAWPA2(const std::string &ssid, unsigned security, const std::string &key);
    void ConnectToEnterpriseTLS(const std::string &ssid, unsigned security,
                                const std::wstring &caCertificate,
                                const std::wstring &clientCertificate,
                                const std::wstring &clientKey, const std::string &userName);
    void ConnectToEnterprisePEAP(const std::string &ssid, unsigned security,
                                 const std::string &userName, const std::string &password);

    /// Empty when there is no such kind of network.
    Network CreateNetwork(const std::string &ssid, unsigned security, bool isEnterprise) const;

    // The list. Beyond its end stand secured networks without a name.
    unsigned NetworksCount() const;
    Network GetNetwork(unsigned index) const;
    std::vector<Network> GetConnectableNetworks() const;
    std::string SsidAt(unsigned index) const;
    unsigned SignalAt(unsigned index) const;
    bool SecuredAt(unsigned index) const;
    unsigned WirelessTypeAt(unsigned index) const;
    unsigned SecurityTypeAt(unsigned index) const;
    unsigned FindIndex(const std::string &ssid) const; ///< -1 when there is none
    int GetConnectedNetworkIndex() const;              ///< -1 when there is none
    void ClearNetworks();
    void MoveConnectedNetworkOnTop();

    // The adapter.
    bool IsWirelessEnabled() const { return controller && controller->IsWirelessEnabled(); }
    Network GetCurrentNetwork() const;
    unsigned GetWifiMode() const { return wifiMode->GetValue(); }
    void SwitchMode(unsigned mode);
    std::vector<std::wstring> AvailableCertificates() const;
    void SaveSettings();
    void RestoreSettings();

    Bound<BoolProperty> hasWireless = Bind(Application::AppGeneral::HasWireless);
    Bound<BoolProperty> processingWifiRequest =
        Bind(Application::AppGeneral::ProcessingWifiRequest);
    Bound<BoolProperty> wifiNetworkConnectSuccess =
        Bind(Application::AppGeneral::WifiNetworkConnectSuccess);
    Bound<UInt32Property> wifiSignalStrength = Bind(Application::AppGeneral::WifiSignalStrength);
    Bound<BoolProperty> enableWirelessNetwork =
        BindAdapter(NetworkConfigManager::WirelessAdapterName::EnableWirelessNetwork);
    Bound<UInt32Property> wifiMode =
        BindAdapter(NetworkConfigManager::WirelessAdapterName::ConnectionMode);
    Bound<StringProperty> wirelessFwVersion =
        BindAdapter(NetworkConfigManager::WirelessAdapterName::WirelessFwVersion);
    Bound<UInt32Property> networksDetectedCount =
        BindAdapter(NetworkConfigManager::WirelessAdapterName::WirelessNetworksDetectedCount);

private:
    WirelessNetworkInterface(std::shared_ptr<GenericWirelessController> controller,
                             const std::shared_ptr<PropertyManager> &manager,
                             const std::shared_ptr<VOXLServerAgent> &client);

    /// Queues the work and tells that there is some.
    void Request(std::function<void()> work);
    void TellWhetherBusy();
    /// What the list knows of a network, for a connect of its own.
    Network CopyOf(const Network &listed) const;
    /// False when the network is of another kind.
    template <typename Kind>
    bool Connect(const Network &network, const std::function<void(Kind &)> &prepare);
    /// Empty when the adapter has joined none.
    Network GetConnectedNetwork() const;
    int IndexOf(const Network &connected) const;
    void PutOnTop(const Network &connected);
    void UpdateWifiSignalStrength();
    void RefreshConnectedNetworkSignalStrength(unsigned detectedCount);

    const std::shared_ptr<GenericWirelessController> controller;
    const WirelessNetworkSecurity security{};
    std::atomic<unsigned> openRequests = 0, openScans = 0;
    mutable std::mutex networksMutex; ///< not held during a scan
    std::vector<Network> networks;

public:
    TaskQueue tasks{3};

private:
    /// A scan or a connect takes up to two minutes; the end of the model doesn't wait for it.
    const std::stop_callback<std::function<void()>> stopping;
};
