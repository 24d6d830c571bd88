#include "simulator/Reactions.h"

#include "Names.h"
#include "common/FileNames.h"
#include "engine/CryptoOperations.h"
#include "engine/FileOperation.h"

#include <algorithm>

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

namespace {
struct WirelessNetwork {
    const char *name, *authentication, *encryption;
    int quality;
    bool isEnterprise = false;
};
} // namespace

static constexpr WirelessNetwork networks[] = {
    {"Workshop", "WPA2PSK", "AES", 80}, {"Warehouse", "WPA2PSK", "AES", 55},
    {"Guests", "OPEN", "NONE", 70},     {"Office", "WPA2", "AES", 64, true},
    {"Old scale", "SHARED", "WEP", 30}, {"Büro 2. Stock – 打印机", "WPA2PSK", "AES", 42},
};
static constexpr char Key[] = "correct horse", User[] = "printer";

static std::string ListName(std::size_t index) { return "SSID " + std::to_string(index); }

static void ListNetwork(Component &network, std::size_t index) {
    const std::string name = ListName(index);
    const WirelessNetwork &found = networks[index];
    network.OfferGroup("SSID <i>", name);
    network.Set(name, Authentication, found.authentication);
    network.Set(name, Encryption, found.encryption);
    network.Set(name, SignalQuality, found.quality);
    network.Set(name, IsEnterpriseNetwork, found.isEnterprise);
    network.Offer(AllSsidsGroup, name, "string", found.name);
}

static void Scan(Component &network, bool succeeds) {
    network.Set(Adapterwlan0, ScanComplete, false);
    network.After(1000ms, [&network, succeeds] {
        network.WithdrawGroup(AllSsidsGroup);
        const std::size_t count = succeeds ? std::size(networks) : 0;
        for (std::size_t i = 0; i < std::size(networks); ++i) {
            network.WithdrawGroup(ListName(i));
            if (i < count)
                ListNetwork(network, i);
        }
        network.Set(Adapterwlan0, WirelessNetworksDetectedCount, count);
        network.Set(Adapterwlan0, ScanComplete, true);
    });
}

/// Whether the network of this name lets the printer in with what was written for it.
static bool CanJoin(Component &network) {
    const auto text = [&](const std::string &name) -> const std::string & {
        return network.Text(Adapterwlan0, name);
    };
    const auto found = std::ranges::find(networks, text(SSID), &WirelessNetwork::name);
    if (found == std::end(networks))
        return false;
    if (!found->isEnterprise)
        return found->encryption == std::string("NONE") ||
               CryptoOperations().Decrypt(text(EncryptedKey)) == Key;
    if (text(EAP) == "peap")
        return text(EAPUserName) == User &&
               CryptoOperations().Decrypt(text(EAPEncryptedPassword)) == Key;
    return std::ranges::all_of(
        std::initializer_list<std::string>{CaCertFileName, ClientCertFileName, ClientKeyFileName},
        [&](const std::string &certificate) {
            return IsPlainFileName(text(certificate)) &&
                   FileOperation::Exists(network.Text(General, CertificateStore) + "/" +
                                         text(certificate));
        });
}

static void Join(Component &network, bool succeeds) {
    network.Set(Adapterwlan0, SubmittedWirelessConfigStatus, true);
    network.Set(Adapterwlan0, IsConnected, false);
    if (succeeds && CanJoin(network))
        network.After(800ms, [&network] { network.Set(Adapterwlan0, IsConnected, true); });
    else
        network.After(
            500ms, [&network] { network.Set(Adapterwlan0, SubmittedWirelessConfigStatus, false); });
}

static void ApplyAddresses(Component &network, const std::string &adapter, bool succeeds) {
    network.Set(adapter, SubmittedConfigStatus, true);
    if (!succeeds) {
        network.After(300ms,
                      [&network, adapter] { network.Set(adapter, SubmittedConfigStatus, false); });
        return;
    }
    network.Set(adapter, IsConnected, false);
    network.After(500ms, [&network, adapter] {
        if (network.Flag(adapter, IsDHCPEnabled))
            for (const std::string &address :
                 {IpAddress, SubnetMask, Gateway, PrimaryDNS, SecondaryDNS})
                network.Reset(adapter, address);
        network.Set(adapter, IsConnected, true);
    });
}

static void SwitchRadio(Component &network, bool succeeds) {
    if (!succeeds)
        return;
    network.After(300ms, [&network] {
        if (!network.Flag(Adapterwlan0, EnableWirelessNetwork))
            network.Set(Adapterwlan0, IsConnected, false);
        network.Set(Adapterwlan0, EnableWirelessComplete, true);
    });
}

void AddNetworkReactions(Component &network, Component &firmware) {
    firmware.On(General, PrinterNetworkIdentifier, [&network, &firmware] {
        network.Set(General, HostName, firmware.Text(General, PrinterNetworkIdentifier));
    });
    ListNetwork(network, 0); // The one that the printer has joined.
    for (const std::string &adapter : {Adapterdm0, Adapterwlan0})
        network.On(adapter, SubmitConfig, [&network, adapter](bool succeeds) {
            ApplyAddresses(network, adapter, succeeds);
        });
    network.On(Adapterwlan0, SubmitScan, Scan);
    network.On(Adapterwlan0, SubmitWirelessConfig, Join);
    network.On(Adapterwlan0, DisconnectWirelessNetwork, [&network](bool succeeds) {
        if (succeeds)
            network.Set(Adapterwlan0, IsConnected, false);
    });
    network.On(Adapterwlan0, EnableWirelessNetwork, SwitchRadio);
}
