#pragma once

#include "network/GenericNetworkController.h"
#include "network/wireless/GenericWirelessNetwork.h"
#include "network/wireless/WirelessNetworkMetadata.h"

#include <vector>

/// The printer's Wi-Fi adapter. What drives the radio blocks until the printer has done it.
class GenericWirelessController : public virtual GenericNetworkController {
public:
    using Network = std::shared_ptr<GenericWirelessNetwork>;

    virtual bool IsWirelessEnabled() const = 0;
    /// The one that the adapter is set to, joined or not. Empty when there is none.
    virtual Network GetCurrentNetwork() const = 0;
    /// The networks in reach, after a scan.
    virtual std::vector<Network> GetConnectableNetworks() = 0;
    virtual std::vector<Network> GetAllConnectableNetworksExceptWEPType() = 0;
    /// Empty when the record names no known security.
    virtual Network CreateNetwork(const WirelessNetworkMetadata &record) = 0;
    virtual void SwitchMode(unsigned mode) = 0;
    virtual bool EnableWireless() = 0;
    virtual bool DisableWireless() = 0;
    /// Names of the files that the user may choose.
    virtual std::vector<std::wstring> GetAvailableCertificates() const = 0;
    /// Ends what blocks, now and from now on.
    virtual void Stop() = 0;
};
