#include "network/wireless/ZEKOWirelessController.h"

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"
#include "network/wireless/KQNetworkConstants.h"
#include "network/wireless/ZEKOWirelessFactory.h"
#include "properties/NetworkConfigManager.h"

#include <algorithm>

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
void ZEKOWirelessController::Order(const PropertyRow<P> &row, ValueOf<P> value) const {
    VOXLGetSetHelper::SetPropertyValue<P, ValueOf<P>>(
        client->GetExternalProperty<P>(row.component, row.name, adapterName), value);
    wirelessChecker->Write(row, value);
}

bool ZEKOWirelessController::IsWirelessEnabled() const {
    return wirelessChecker->Held(Wireless::EnableWirelessNetwork);
}

GenericWirelessController::Network ZEKOWirelessController::GetCurrentNetwork() const {
    return ZEKOWirelessFactory::GetConfiguredWirelessNetwork(client, adapterName, wirelessChecker);
}

std::vector<GenericWirelessController::Network> ZEKOWirelessController::Scan(bool withWEP) {
    // The printer reports the end by a change to true.
    if (wirelessChecker->Held(Wireless::ScanComplete))
        wirelessChecker->Write(Wireless::ScanComplete, false);
    wirelessChecker->ResetNetworkEvent(NetworkStatusChecker::Scanned);
    wirelessChecker->Write(Wireless::SubmitScan, true);
    std::vector<Network> found;
    if (wirelessChecker->Wait(NetworkStatusChecker::Scanned, LongestScan) ==
        NetworkStatusChecker::Scanned)
        found = ReadScan(withWEP);
    if (withWEP)
        wirelessChecker->Write(Wireless::ScanComplete, false);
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

void ZEKOWirelessController::SwitchMode(unsigned mode) {
    if (wirelessChecker->Held(Wireless::ConnectionMode) != mode)
        Order(Wireless::ConnectionMode, mode);
}

bool ZEKOWirelessController::SwitchRadio(bool isOn) {
    if (IsWirelessEnabled() == isOn)
        return true;
    wirelessChecker->ResetNetworkEvent(NetworkStatusChecker::Switched);
    wirelessChecker->Write(Wireless::EnableWirelessComplete, false);
    Order(Wireless::EnableWirelessNetwork, isOn);
    return wirelessChecker->Wait(NetworkStatusChecker::Switched, LongestSwitch) ==
           NetworkStatusChecker::Switched;
}

std::vector<std::wstring> ZEKOWirelessController::GetAvailableCertificates() const {
    auto names =
        FileOperation::DirectoryListing(PlatformStrings::FilePaths::ExternalCertificateRoot,
                                        {L"crt", L"cer", L"pem", L"key", L"der"});
    // A Mac adds a hidden file to each.
    std::erase_if(names, [](const std::wstring &name) { return name.starts_with(L'.'); });
    return names;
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
