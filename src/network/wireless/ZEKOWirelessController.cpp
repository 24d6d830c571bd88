#include "network/wireless/ZEKOWirelessController.h"

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "network/VOXLGetSetHelper.h"
#include "network/wireless/KQNetworkConstants.h"
#include "network/wireless/ZEKOWirelessFactory.h"
#include "properties/NetworkConfigManager.h"

#include <algorithm>

namespace Name = PropertyNames;
namespace Wireless = NetworkConfigManager::WirelessAdapterName;

static constexpr unsigned LongestScan = 120'000, LongestSwitch = 10'000;

std::shared_ptr<ZEKOWirelessController>
ZEKOWirelessController::Create(const std::shared_ptr<VOXLServerAgent> &client) {
    const std::string adapter = FindAdapter(client, true);
    if (adapter.empty())
        return zekoWirelessController.lock();
    auto controller = std::make_shared<ZEKOWirelessController>(client, adapter);
    zekoWirelessController = controller;
    return controller;
}

/// All that networks and waits look up later.
std::shared_ptr<WirelessStatusChecker>
ZEKOWirelessController::SubscribeWireless(const std::shared_ptr<VOXLServerAgent> &client,
                                          const std::string &adapter) {
    Subscribe(*client, adapter, Wireless::ConnectionMode, Wireless::WepKeyIndex,
              Wireless::EnableWirelessNetwork, Wireless::EnableWirelessComplete,
              Wireless::IsEnterpriseNetwork, Wireless::ScanComplete,
              Wireless::SubmittedWirelessConfigStatus, Wireless::SSID, Wireless::Authentication,
              Wireless::Encryption, Wireless::EncryptedKey, Wireless::EAPUserName,
              Wireless::EAPEncryptedPassword, Wireless::EAP, Wireless::CaCertFileName,
              Wireless::ClientCertFileName, Wireless::ClientKeyFileName);
    constexpr auto store = NetworkConfigManager::General::CertificateStore;
    Subscribe(*client, store.group, store);
    return WirelessStatusChecker::Create(client, adapter);
}

ZEKOWirelessController::ZEKOWirelessController(std::shared_ptr<VOXLServerAgent> itsClient,
                                               std::string itsAdapter)
    : ZEKONetworkController(std::move(itsClient), std::move(itsAdapter)),
      wirelessChecker(SubscribeWireless(client, adapterName)) {}

template <typename P>
static std::weak_ptr<P> Held(VOXLServerAgent &client, const std::string &adapter,
                             const PropertyRow<P> &row) {
    return client.GetExternalProperty<P>(row.component, row.name, adapter);
}

bool ZEKOWirelessController::IsWirelessEnabled() const {
    return VOXLGetSetHelper::GetPropertyValue<BoolProperty, bool>(
        Held(*client, adapterName, Wireless::EnableWirelessNetwork), false);
}

GenericWirelessController::Network ZEKOWirelessController::GetCurrentNetwork() const {
    return ZEKOWirelessFactory::GetConfiguredWirelessNetwork(client, adapterName, wirelessChecker);
}

std::vector<GenericWirelessController::Network> ZEKOWirelessController::Scan(bool withWEP) {
    const auto isComplete = Held(*client, adapterName, Wireless::ScanComplete);
    const std::string yes = TalvoBoolToString(true), no = TalvoBoolToString(false);
    // The printer reports the end by a change to true.
    if (VOXLGetSetHelper::GetPropertyValue<BoolProperty, bool>(isComplete, false))
        wirelessChecker->Write({{Name::ScanComplete, no}});
    wirelessChecker->ResetNetworkEvent(NetworkStatusChecker::Scanned);
    wirelessChecker->Write({{Name::SubmitScan, yes}});
    std::vector<Network> found;
    if (wirelessChecker->Wait(NetworkStatusChecker::Scanned, LongestScan) ==
        NetworkStatusChecker::Scanned)
        found = ReadScan(withWEP);
    if (withWEP)
        wirelessChecker->Write({{Name::ScanComplete, no}});
    return found;
}

std::vector<GenericWirelessController::Network>
ZEKOWirelessController::ReadScan(bool withWEP) const {
    const auto create = withWEP ? ZEKOWirelessFactory::CreateWirelessStation
                                : ZEKOWirelessFactory::CreateAllWirelessStationsExceptWEPType;
    std::vector<Network> found;
    std::vector<std::string> names;
    client->GetPropertyNamesInGroup(names, ComponentIdentifiers::NetworkConfigManager,
                                    PropertyGroups::AllSsidsGroup, LongestAnswer);
    for (const std::string &name : names) {
        if (wirelessChecker->Wait(0, 0)) // Stopped
            return {};
        const auto record = ZEKOWirelessFactory::GetWirelessMetaData(client, name);
        // A hidden network has no name.
        const auto network =
            record.ssid.empty() ? Network() : create(client, adapterName, wirelessChecker, record);
        if (network)
            found.push_back(network);
    }

    const auto current = GetCurrentNetwork();
    const auto isCurrent = [&](const Network &network) {
        return network->SSID() == current->SSID();
    };
    if (current && current->IsConnected() && std::ranges::none_of(found, isCurrent) &&
        (withWEP || current->GetWirelessNetworkType() != KQNetworkConstants::StationPersonalWEP))
        found.push_back(current);
    return found;
}

GenericWirelessController::Network
ZEKOWirelessController::CreateNetwork(const WirelessNetworkMetadata &record) {
    return ZEKOWirelessFactory::CreateWirelessStation(client, adapterName, wirelessChecker, record);
}

// What is asked for shows at once: the value that the client holds goes first.

void ZEKOWirelessController::SwitchMode(unsigned mode) {
    const auto held = Held(*client, adapterName, Wireless::ConnectionMode);
    if (VOXLGetSetHelper::GetPropertyValue<UInt32Property, unsigned>(held, 0) == mode)
        return;
    VOXLGetSetHelper::SetPropertyValue<UInt32Property, unsigned>(held, mode);
    wirelessChecker->Write({{Name::ConnectionMode, std::to_string(mode)}});
}

bool ZEKOWirelessController::SwitchRadio(bool isOn) {
    if (IsWirelessEnabled() == isOn)
        return true;
    wirelessChecker->ResetNetworkEvent(NetworkStatusChecker::Switched);
    wirelessChecker->Write({{Name::EnableWirelessComplete, TalvoBoolToString(false)}});
    VOXLGetSetHelper::SetPropertyValue<BoolProperty, bool>(
        Held(*client, adapterName, Wireless::EnableWirelessNetwork), isOn);
    wirelessChecker->Write({{Name::EnableWirelessNetwork, TalvoBoolToString(isOn)}});
    return wirelessChecker->Wait(NetworkStatusChecker::Switched, LongestSwitch) ==
           NetworkStatusChecker::Switched;
}

std::vector<std::wstring> ZEKOWirelessController::GetAvailableCertificates() const {
    return FileOperation::DirectoryListing(PlatformStrings::FilePaths::ExternalCertificateRoot,
                                           {L"crt", L"cer", L"pem", L"key", L"der"});
}

void ZEKOWirelessController::SaveSettings() {
    ZEKONetworkController::SaveSettings();
    savedWireless = ZEKOWirelessFactory::CloneWirelessNetwork(client, adapterName, wirelessChecker);
}

void ZEKOWirelessController::RestoreSettings() {
    ZEKONetworkController::RestoreSettings();
    const auto current = GetCurrentNetwork();
    if (!savedWireless || !current || !(*savedWireless != *current))
        return;
    const bool isStation = savedWireless->GetWirelessNetworkType() != KQNetworkConstants::TypeNone;
    SwitchMode(isStation ? KQNetworkConstants::STAMode : KQNetworkConstants::UnknownMode);
    EnableWireless();
    savedWireless->Connect();
}

void ZEKOWirelessController::Stop() {
    checker->Stop();
    wirelessChecker->Stop();
}
