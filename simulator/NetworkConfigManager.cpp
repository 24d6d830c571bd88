#include "simulator/Reactions.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "common/FileNames.h"
#include "engine/CryptoOperations.h"
#include "engine/FileOperation.h"

#include <algorithm>
#include <map>

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

namespace {
struct WirelessNetwork {
    std::string name, authentication, encryption;
    int quality = 0;
    bool isEnterprise = false;
};
} // namespace

static constexpr char Key[] = "correct horse", User[] = "printer";
static constexpr char Networks[] = "Networks", InReach[] = "InReach";

/// Those of a usual site come first, then ever more neighbours, the awkward ones before the others:
/// a second network of one name, hidden ones, signs and bytes that are no text.
static std::vector<WirelessNetwork> NetworksInReach(std::size_t count) {
    std::vector<WirelessNetwork> networks{
        {"Workshop", "WPA2PSK", "AES", 80},
        {"Warehouse", "WPA2PSK", "AES", 55},
        {"Guests", "OPEN", "NONE", 70},
        {"Office", "WPA2", "AES", 64, true},
        {"Old scale", "SHARED", "WEP", 30},
        {"Büro 2. Stock – 打印机", "WPA2PSK", "AES", 42},
        {"Guests", "WPA2PSK", "AES", 61},
        {"", "WPA2PSK", "AES", 50},
        {"", "OPEN", "NONE", 47},
        {"☕ Café 👩‍🍳", "WPA2PSK", "AES", 45},
        {R"("It's" <b>\n</b> & %1)", "WPA2PSK", "AES", 44},
    };
    std::string noText;
    while (noText.size() < 32)
        noText += static_cast<char>(noText.size() % 2 ? 0xFF - noText.size() : noText.size() + 1);
    networks.push_back({noText, "WPA2PSK", "AES", 43});
    while (networks.size() < count)
        networks.push_back({"Neighbour " + std::to_string(networks.size()), "WPAPSK", "TKIP",
                            static_cast<int>(networks.size() * 7 % 40)});
    networks.resize(count);
    return networks;
}

static std::string ListName(std::size_t index) { return "SSID " + std::to_string(index); }

static void ListNetwork(Component &network, std::size_t index, const WirelessNetwork &found) {
    const std::string name = ListName(index);
    network.OfferGroup("SSID <i>", name);
    network.Set(name, Authentication, found.authentication);
    network.Set(name, Encryption, found.encryption);
    network.Set(name, SignalQuality, found.quality);
    network.Set(name, IsEnterpriseNetwork, found.isEnterprise);
    network.Offer(AllSsidsGroup, name, "string", found.name);
}

static void Scan(Component &network, std::size_t networksInReach) {
    network.Set(Adapterwlan0, ScanComplete, false);
    network.After(1000ms, [&network, networksInReach] {
        network.WithdrawGroup(AllSsidsGroup);
        for (std::size_t i = 0; network.IsOffered(ListName(i), Authentication); ++i)
            network.WithdrawGroup(ListName(i));
        const std::vector<WirelessNetwork> networks = NetworksInReach(networksInReach);
        for (std::size_t i = 0; i < networks.size(); ++i)
            ListNetwork(network, i, networks[i]);
        network.Set(Adapterwlan0, WirelessNetworksDetectedCount, networks.size());
        network.Set(Adapterwlan0, ScanComplete, true);
    });
}

/// Whether the network of this name lets the printer in with what was written for it.
static bool CanJoin(Component &network, std::size_t networksInReach) {
    const auto text = [&](const std::string &name) -> const std::string & {
        return network.Text(Adapterwlan0, name);
    };
    const std::vector<WirelessNetwork> networks = NetworksInReach(networksInReach);
    // Of several with this name the one that works as described.
    auto found = std::ranges::find_if(networks, [&](const WirelessNetwork &one) {
        return one.name == text(SSID) && one.authentication == text(Authentication);
    });
    if (found == networks.end())
        found = std::ranges::find(networks, text(SSID), &WirelessNetwork::name);
    if (found == networks.end())
        return false;
    if (!found->isEnterprise)
        return found->encryption == "NONE" || CryptoOperations().Decrypt(text(EncryptedKey)) == Key;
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

static void Join(Component &network, std::size_t networksInReach) {
    network.Set(Adapterwlan0, SubmittedWirelessConfigStatus, true);
    network.Set(Adapterwlan0, IsConnected, false);
    if (CanJoin(network, networksInReach))
        network.After(800ms, [&network] { network.Set(Adapterwlan0, IsConnected, true); });
    else
        network.After(
            500ms, [&network] { network.Set(Adapterwlan0, SubmittedWirelessConfigStatus, false); });
}

/// What is written counts only once it is submitted. Until then the adapter works with its own
/// copy, which everybody hears of again when it keeps it.
static void AddAddresses(Component &network, const std::string &adapter) {
    const auto inForce = std::make_shared<std::map<std::string, std::string>>();
    const auto takeOver = [&network, adapter, inForce] {
        for (const std::string &setting :
             {IsDHCPEnabled, IpAddress, SubnetMask, Gateway, PrimaryDNS, SecondaryDNS}) {
            if (setting != IsDHCPEnabled && network.Flag(adapter, IsDHCPEnabled))
                network.Reset(adapter, setting);
            (*inForce)[setting] = network.Text(adapter, setting);
        }
    };
    takeOver();
    network.On(adapter, SubmitConfig, [&network, adapter, inForce, takeOver](bool succeeds) {
        network.Set(adapter, SubmittedConfigStatus, true);
        if (succeeds)
            network.Set(adapter, IsConnected, false);
        network.After(succeeds ? 500ms : 300ms, [&network, adapter, inForce, takeOver, succeeds] {
            if (succeeds) {
                takeOver();
                return network.Set(adapter, IsConnected, true);
            }
            for (const auto &[setting, value] : *inForce)
                network.Set(adapter, setting, value);
            network.Set(adapter, SubmittedConfigStatus, false);
        });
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

void AddNetworkReactions(Component &network, Component &firmware, Component &control) {
    control.Offer(Networks, InReach, "uint32", 6);
    const auto inReach = [&control](bool succeeds) {
        static constexpr long long Most = 1000;
        return succeeds
                   ? static_cast<std::size_t>(std::min(control.Number(Networks, InReach), Most))
                   : 0;
    };
    const auto takeName = [&network, &firmware] {
        network.Set(General, HostName, firmware.Text(General, PrinterNetworkIdentifier));
    };
    takeName();
    firmware.On(General, PrinterNetworkIdentifier, takeName);
    ListNetwork(network, 0, NetworksInReach(1).front()); // The one that the printer has joined.
    // What refused the printer, or was left, does not take it in because it restarts.
    network.Keep(Adapterwlan0, IsConnected);
    AddAddresses(network, Adapterdm0);
    AddAddresses(network, Adapterwlan0);
    network.On(Adapterwlan0, SubmitScan,
               [&network, inReach](bool succeeds) { Scan(network, inReach(succeeds)); });
    network.On(Adapterwlan0, SubmitWirelessConfig,
               [&network, inReach](bool succeeds) { Join(network, inReach(succeeds)); });
    network.On(Adapterwlan0, DisconnectWirelessNetwork, [&network](bool succeeds) {
        if (succeeds)
            network.Set(Adapterwlan0, IsConnected, false);
    });
    network.On(Adapterwlan0, EnableWirelessNetwork, SwitchRadio);
}
