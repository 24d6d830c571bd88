/*
 * Keeps the list of Wi-Fi networks and carries out what the facade asks of the adapter. Radio
 * changes, scans, connects and disconnects go through Request, which counts them, runs them on the
 * worker and publishes whether there is work left. A connect first builds a network object of its
 * own, fills in what the user typed while still on the caller's thread, and only then queues it.
 * The list is shared between threads under networksMutex; the controller is asked outside that
 * lock. The controller may be null, and then requests still run but do nothing.
 */
#include "network/wireless/WirelessNetworkInterface.h"

#include "ComponentIdentifiers.h"
#include "FeatureNames.h"
#include "PropertyGroups.h"
#include "network/wireless/GenericEnterpriseNetwork.h"
#include "network/wireless/GenericPersonalWEPNetwork.h"
#include "network/wireless/GenericPersonalWPAWPA2Network.h"
#include "property/Watch.h"

#include <algorithm>

// The watch needs the finished shared pointer, so it is set up here and not in the constructor.
std::shared_ptr<WirelessNetworkInterface>
WirelessNetworkInterface::Create(const std::shared_ptr<GenericWirelessController> &controller,
                                 const std::shared_ptr<PropertyManager> &manager,
                                 const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = TaskQueue::Hold(new WirelessNetworkInterface(controller, manager, client));
    model->hasWireless->SetValue(controller != nullptr);
    model->UpdateWifiSignalStrength();
    Watch(model, model->networksDetectedCount, [](WirelessNetworkInterface &itsModel) {
        // A count of 0 leaves no entry to search, so it starts no request.
        if (const unsigned count = itsModel.networksDetectedCount->GetValue())
            itsModel.OnNetworksDetectedCountChanged(count);
    });
    return model;
}

WirelessNetworkInterface::WirelessNetworkInterface(
    std::shared_ptr<GenericWirelessController> itsController,
    const std::shared_ptr<PropertyManager> &manager, const std::shared_ptr<VOXLServerAgent> &client)
    : NetworkInterface(manager, client, true, "WirelessUnknown",
                       Application::AppMessaging::WirelessNetworkConfigError),
      controller(std::move(itsController)), stopping(tasks.Stopping(), [this] {
          // A scan or a connect can block the worker for long. When the queue is to stop, the
          // controller breaks that wait off, so the worker can come to its end.
          if (controller)
              controller->Stop();
      }) {
    submittedWirelessConfigStatus =
        BindAdapter(NetworkConfigManager::WirelessAdapterName::SubmittedWirelessConfigStatus);
}

// Requests

void WirelessNetworkInterface::Request(std::function<void()> work) {
    ++openRequests;
    // Before the worker wakes: who asks must not take the former request's end for that of this
    // one.
    TellWhetherBusy();
    // The signal strength is brought up to date while the request still counts as open, so whoever
    // sees the model idle also finds the strength settled. The count falls only after work has
    // returned; work must therefore not throw, or the model would look busy for good.
    tasks.Post([this, work = std::move(work)] {
        work();
        UpdateWifiSignalStrength();
        --openRequests;
        TellWhetherBusy();
    });
}

void WirelessNetworkInterface::TellWhetherBusy() {
    // A request may come as another one ends, on two threads: the last to write looks again.
    bool wasIdle;
    // Say the worker ends the last request and reads idle. Before it writes false, another thread
    // opens a request and writes true. The worker's false then lands last, but the second look
    // finds the model busy, and the loop writes true.
    do {
        wasIdle = IsIdle();
        processingWifiRequest->SetValue(!wasIdle);
    } while (wasIdle != IsIdle());
}

void WirelessNetworkInterface::RefreshConnectableNetworks() {
    // Raised by the caller and lowered by the worker, so a scan counts from the moment it is asked
    // for until its list is in place.
    ++openScans;
    Request([this] {
        if (controller) {
            // Looked up at each scan. Without the feature, WEP networks never enter the list.
            const bool withWEP =
                Features::GetInstance()->Exists(FeatureNames::personalWEPWirelessConnection);
            auto found = withWEP ? controller->GetConnectableNetworks()
                                 : controller->GetAllConnectableNetworksExceptWEPType();
            // Asked before the lock is taken, so readers of the list do not wait for the
            // controller.
            const auto connected = GetConnectedNetwork();
            const std::lock_guard lock(networksMutex);
            // The former list moves into found, which was declared before the lock and is
            // therefore destroyed after the mutex is free. A scan without results leaves an empty
            // list.
            networks.swap(found);
            PutOnTop(connected);
        }
        --openScans;
    });
}

void WirelessNetworkInterface::EnableWireless() {
    // Queued even without a controller: the facade has set its busy mark by now, and only the end
    // of a request clears it.
    Request([this] {
        if (controller)
            controller->EnableWireless();
    });
}

void WirelessNetworkInterface::DisableWireless() {
    Request([this] {
        if (!controller)
            return;
        controller->DisableWireless();
        // Cleared on the worker once the call to the adapter is over, so the rows stay readable
        // until then.
        ClearNetworks();
    });
}

void WirelessNetworkInterface::SetWifiMode(unsigned mode) {
    // Compares with the mode of this moment, not with one that is still waiting in the queue. When
    // they are equal nothing is queued, so a caller must not count on the end of a request.
    if (GetWifiMode() != mode)
        Request([this, mode] { SwitchMode(mode); });
}

// The network must not be empty. The lambda holds its own pointer, which keeps the object alive
// until the worker is through with it.
void WirelessNetworkInterface::ConnectNetwork(const Network &network) {
    Request([this, network] {
        // Else a second wrong key would change nothing, and nobody would hear of it.
        configError->SetValue(false);
        // Blocks the worker, and with it the requests behind this one, until the printer has
        // answered or the wait is given up.
        const bool isConnected = network->Connect();
        wifiNetworkConnectSuccess->SetValue(isConnected);
        configError->SetValue(!isConnected);
        // The joined network goes to row 0 without a new scan.
        MoveConnectedNetworkOnTop();
    });
}

void WirelessNetworkInterface::DisconnectNetwork(unsigned index) {
    // The row is turned into a network now, since the list may be emptied or reordered before the
    // worker comes to it. A row past the end queues nothing.
    if (const auto network = GetNetwork(index))
        Request([network] { network->Disconnect(); });
}

void WirelessNetworkInterface::OnNetworksDetectedCountChanged(unsigned count) {
    Request([this, count] { RefreshConnectedNetworkSignalStrength(count); });
}

// Connects. Each works on an object of its own, which nothing changes once it is queued.

WirelessNetworkInterface::Network WirelessNetworkInterface::CopyOf(const Network &listed) const {
    // The cast also gives null for an empty pointer, so a row that is gone and a network without
    // an access point end the same way.
    const auto station = std::dynamic_pointer_cast<GenericWirelessStation>(listed);
    if (!controller || !station)
        return {};
    // A new object is made because the key will be written into it; the listed one, which other
    // threads may be reading, stays as the scan left it.
    return controller->CreateNetwork({station->SSID(), station->Authentication(),
                                      station->Encryption(), station->SignalQuality(),
                                      station->IsEnterpriseNetwork(), station->Is2GHzNetwork(),
                                      station->Is5GHzNetwork()});
}

WirelessNetworkInterface::Network WirelessNetworkInterface::CreateNetwork(const std::string &ssid,
                                                                          unsigned code,
                                                                          bool isEnterprise) const {
    // An empty result is passed on to Connect, which then refuses.
    if (!controller)
        return {};
    const auto type = static_cast<WirelessNetworkSecurity::SecurityType>(code);
    // The same code is looked up among the enterprise or the personal names, as isEnterprise says.
    // Quality 0 and false for both bands stand for what only a scan could tell.
    return controller->CreateNetwork({ssid,
                                      isEnterprise ? security.EnterpriseAuthenticationType(type)
                                                   : security.PersonalAuthenticationType(type),
                                      isEnterprise ? security.EnterpriseEncryptionType(type)
                                                   : security.PersonalEncryptionType(type),
                                      0, isEnterprise, false, false});
}

// Kind is deduced from the std::function, which is why the helpers below return one: a bare lambda
// would not fit. The cast checks that the network can take this sort of key or login; an empty or
// unfitting one gives false, and nothing is queued.
template <typename Kind>
bool WirelessNetworkInterface::Connect(const Network &network,
                                       const std::function<void(Kind &)> &prepare) {
    const auto itsKind = std::dynamic_pointer_cast<Kind>(network);
    if (!itsKind)
        return false;
    // Must come before the queuing: prepare refers to the caller's strings, which may be gone when
    // the worker runs.
    prepare(*itsKind);
    ConnectNetwork(network);
    return true;
}

// What the user typed, handed to the network at once: a key stays in clear nowhere.

static std::function<void(GenericPersonalNetwork &)> WithNothing() {
    // Fills in nothing, but its type still tells Connect which kind of network to demand.
    return [](GenericPersonalNetwork &) {};
}

static std::function<void(GenericPersonalWEPNetwork &)> WithWEPKey(unsigned index,
                                                                   const std::string &key) {
    // The key is held by reference, so the function must be called while the caller's string
    // lives. Connect does so before it returns.
    return [index, &key](GenericPersonalWEPNetwork &network) {
        network.WEPKeyIndex(index);
        network.EncryptedKey(key);
    };
}

static std::function<void(GenericPersonalWPAWPA2Network &)> WithKey(const std::string &key) {
    return [&key](GenericPersonalWPAWPA2Network &network) { network.EncryptedKey(key); };
}

static std::function<void(GenericEnterpriseNetwork &)>
WithCertificates(const std::wstring &caCertificate, const std::wstring &clientCertificate,
                 const std::wstring &clientKey, const std::string &userName) {
    // Refers to the caller's own strings, not to copies, and so has to be called before they go.
    return [&](GenericEnterpriseNetwork &network) {
        // Chooses the login by certificates; WithPassword below sets PEAP on the same class
        // instead.
        network.EAP(EAP::TLS);
        network.CaCertificateFileName(caCertificate);
        network.ClientCertificateFileName(clientCertificate);
        network.ClientKeyFileName(clientKey);
        network.EAPUserName(userName);
    };
}

static std::function<void(GenericEnterpriseNetwork &)> WithPassword(const std::string &userName,
                                                                    const std::string &password) {
    return [&](GenericEnterpriseNetwork &network) {
        network.EAP(EAP::PEAP);
        network.EAPUserName(userName);
        network.EAPEncryptedPassword(password);
    };
}

void WirelessNetworkInterface::ConnectToOpen(unsigned index) {
    // A row past the end gives an empty network, CopyOf hands back an empty one, and Connect
    // returns false. The result is not needed here, as the list already shows the network and no
    // scan has to follow.
    Connect(CopyOf(GetNetwork(index)), WithNothing());
}

void WirelessNetworkInterface::ConnectToWEP(unsigned index, unsigned keyIndex,
                                            const std::string &key) {
    Connect(CopyOf(GetNetwork(index)), WithWEPKey(keyIndex, key));
}

void WirelessNetworkInterface::ConnectToWPAWPA2(unsigned index, const std::string &key) {
    Connect(CopyOf(GetNetwork(index)), WithKey(key));
}

void WirelessNetworkInterface::ConnectToEnterpriseTLS(unsigned index,
                                                      const std::wstring &caCertificate,
                                                      const std::wstring &clientCertificate,
                                                      const std::wstring &clientKey,
                                                      const std::string &userName) {
    Connect(CopyOf(GetNetwork(index)),
            WithCertificates(caCertificate, clientCertificate, clientKey, userName));
}

void WirelessNetworkInterface::ConnectToEnterprisePEAP(unsigned index, const std::string &userName,
                                                       const std::string &password) {
    Connect(CopyOf(GetNetwork(index)), WithPassword(userName, password));
}

void WirelessNetworkInterface::ConnectToOpen(const std::string &ssid, unsigned code) {
    // The list may lack a network given by name, so a scan is queued behind the connect to bring
    // it in. If nothing was queued to join, there is no scan either.
    if (Connect(CreateNetwork(ssid, code, false), WithNothing()))
        RefreshConnectableNetworks();
}

void WirelessNetworkInterface::ConnectToWEP(const std::string &ssid, unsigned, unsigned keyIndex,
                                            const std::string &key) {
    // No security code names WEP.
    const auto network = controller
                             ? controller->CreateNetwork({ssid, Authentication::SHARED,
                                                          Encryption::WEP, 0, false, false, false})
                             : Network();
    if (Connect(network, WithWEPKey(keyIndex, key)))
        RefreshConnectableNetworks();
}

void WirelessNetworkInterface::ConnectToWPAWPA2(const std::string &ssid, unsigned code,
                                                const std::string &key) {
    if (Connect(CreateNetwork(ssid, code, false), WithKey(key)))
        RefreshConnectableNetworks();
}

void WirelessNetworkInterface::ConnectToEnterpriseTLS(const std::string &ssid, unsigned code,
                                                      const std::wstring &caCertificate,
                                                      const std::wstring &clientCertificate,
                                                      const std::wstring &clientKey,
                                                      const std::string &userName) {
    // With true the code is looked up among the enterprise names.
    if (Connect(CreateNetwork(ssid, code, true),
                WithCertificates(caCertificate, clientCertificate, clientKey, userName)))
        RefreshConnectableNetworks();
}

void WirelessNetworkInterface::ConnectToEnterprisePEAP(const std::string &ssid, unsigned code,
                                                       const std::string &userName,
                                                       const std::string &password) {
    if (Connect(CreateNetwork(ssid, code, true), WithPassword(userName, password)))
        RefreshConnectableNetworks();
}

// The list

unsigned WirelessNetworkInterface::NetworksCount() const {
    // The list may shrink between this answer and a question about a row, which is why GetNetwork
    // checks the index again.
    const std::lock_guard lock(networksMutex);
    return static_cast<unsigned>(networks.size());
}

WirelessNetworkInterface::Network WirelessNetworkInterface::GetNetwork(unsigned index) const {
    const std::lock_guard lock(networksMutex);
    // The pointer handed out keeps the network alive even when the list is replaced right after.
    return index < networks.size() ? networks[index] : Network();
}

std::vector<WirelessNetworkInterface::Network>
WirelessNetworkInterface::GetConnectableNetworks() const {
    // Returns a copy, so the caller can walk through it without the lock.
    const std::lock_guard lock(networksMutex);
    return networks;
}

std::string WirelessNetworkInterface::SsidAt(unsigned index) const {
    const auto network = GetNetwork(index);
    return network ? network->SSID() : std::string();
}

unsigned WirelessNetworkInterface::SignalAt(unsigned index) const {
    const auto station = std::dynamic_pointer_cast<GenericWirelessStation>(GetNetwork(index));
    // 0 also stands for a missing row.
    return station ? station->SignalStrength() : 0;
}

bool WirelessNetworkInterface::SecuredAt(unsigned index) const {
    // A missing row has type 0, TypeNone, which differs from StationPersonalOpen (3), and so
    // counts as secured.
    return WirelessTypeAt(index) != KQNetworkConstants::StationPersonalOpen;
}

unsigned WirelessNetworkInterface::WirelessTypeAt(unsigned index) const {
    const auto network = GetNetwork(index);
    return network ? network->GetWirelessNetworkType() : 0;
}

unsigned WirelessNetworkInterface::SecurityTypeAt(unsigned index) const {
    const auto station = std::dynamic_pointer_cast<GenericWirelessStation>(GetNetwork(index));
    if (!station)
        return KQNetworkConstants::NONE;
    // The type decides where the name of the authentication is looked up, the reverse of what
    // CreateNetwork does with a code.
    return station->GetWirelessNetworkType() == KQNetworkConstants::StationEnterprise
               ? security.EnterpriseSecurityType(station->Authentication())
               : security.PersonalSecurityType(station->Authentication());
}

unsigned WirelessNetworkInterface::FindIndex(const std::string &ssid) const {
    const std::lock_guard lock(networksMutex);
    const auto found = std::ranges::find_if(
        networks, [&](const Network &network) { return network->SSID() == ssid; });
    // Without a match the result is the largest unsigned number, so test for -1u and not for less
    // than 0. Of several networks with the name the first one counts.
    return found == networks.end() ? -1u : static_cast<unsigned>(found - networks.begin());
}

WirelessNetworkInterface::Network WirelessNetworkInterface::GetCurrentNetwork() const {
    return controller ? controller->GetCurrentNetwork() : Network();
}

WirelessNetworkInterface::Network WirelessNetworkInterface::GetConnectedNetwork() const {
    auto current = GetCurrentNetwork();
    // The adapter may be set to a network that it has not joined; such a one is left out here.
    return current && current->IsConnected() ? current : Network();
}

/// Of two networks of one name the one with its security. The lock is held.
int WirelessNetworkInterface::IndexOf(const Network &connected) const {
    int index = -1;
    // An empty pointer never enters the loop and gives -1.
    for (std::size_t i = 0; connected && i < networks.size(); ++i) {
        const Network &network = networks[i];
        if (network->SSID() != connected->SSID())
            continue;
        if (network->Authentication() == connected->Authentication())
            return static_cast<int>(i);
        // Keeps the first row with the right name in case none matches in security as well. Joined
        // to Home with WPA2, and with Home under WPA in row 1 and under WPA2 in row 2, the loop
        // notes 1 and then returns 2. Without row 2 the answer stays 1.
        if (index < 0)
            index = static_cast<int>(i);
    }
    return index;
}

int WirelessNetworkInterface::GetConnectedNetworkIndex() const {
    // Asked before the lock, as in the scan.
    const auto connected = GetConnectedNetwork();
    const std::lock_guard lock(networksMutex);
    return IndexOf(connected);
}

void WirelessNetworkInterface::ClearNetworks() {
    // Declared before the lock on purpose: locals go in reverse order, so the former networks are
    // destroyed after the mutex is free.
    std::vector<Network> former;
    const std::lock_guard lock(networksMutex);
    former.swap(networks);
}

void WirelessNetworkInterface::MoveConnectedNetworkOnTop() {
    const auto connected = GetConnectedNetwork();
    const std::lock_guard lock(networksMutex);
    // PutOnTop does not lock, so the lock must be taken here.
    PutOnTop(connected);
}

/// The lock is held.
void WirelessNetworkInterface::PutOnTop(const Network &connected) {
    // Neither -1, not in the list, nor 0, already on top, needs a move. Otherwise two rows trade
    // places: with index 3 the former row 0 lands in row 3, and the rest stay where they are.
    if (const int index = IndexOf(connected); index > 0)
        std::swap(networks.front(), networks[static_cast<std::size_t>(index)]);
}

// The adapter

void WirelessNetworkInterface::SwitchMode(unsigned mode) {
    // Blocks until the printer has switched, so it belongs on the worker, where SetWifiMode sends
    // it.
    if (controller)
        controller->SwitchMode(mode);
}

std::vector<std::wstring> WirelessNetworkInterface::AvailableCertificates() const {
    // Answers on the caller's thread and does not count as a request.
    return controller ? controller->GetAvailableCertificates() : std::vector<std::wstring>();
}

void WirelessNetworkInterface::SaveSettings() {
    // Goes straight to the controller, past the queue.
    if (controller)
        controller->SaveSettings();
}

void WirelessNetworkInterface::RestoreSettings() {
    if (controller)
        controller->RestoreSettings();
}

void WirelessNetworkInterface::UpdateWifiSignalStrength() {
    // Outside station mode no row is looked up.
    const int index =
        GetWifiMode() == KQNetworkConstants::STAMode ? GetConnectedNetworkIndex() : -1;
    // A strength of 0, whether for no connected row or from the network itself, is not written;
    // the property keeps its former value.
    if (const unsigned strength = index < 0 ? 0 : SignalAt(static_cast<unsigned>(index)))
        wifiSignalStrength->SetValue(strength);
}

void WirelessNetworkInterface::RefreshConnectedNetworkSignalStrength(unsigned detectedCount) {
    // The name that the adapter is set to, as the printer tells it. Without an answer the loop
    // below does not start.
    const auto ssid = Ask(NetworkConfigManager::WirelessAdapterName::SSID.In(group));
    // The printer numbers its entries from 0: a count of 3 means SSID 0, SSID 1 and SSID 2.
    for (unsigned i = 0; ssid && i < detectedCount; ++i) {
        const std::string name = "SSID " + std::to_string(i);
        const auto listed = Ask(
            PropertyRow<StringProperty>{ComponentIdentifiers::NetworkConfigManager.c_str(),
                                        PropertyGroups::AllSsidsGroup.c_str(), name.c_str(), ""});
        // An entry without an answer ends the search, and the strength stays as it was.
        if (!listed)
            return;
        if (*listed != *ssid)
            continue;
        if (const auto quality = Ask(NetworkConfigManager::SSID::SignalQuality.In(name)))
            wifiSignalStrength->SetValue(*quality);
        // The first entry with the name decides, even when its quality was not to be had.
        return;
    }
}
