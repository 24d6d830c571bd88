/*
 * Turns calls from QML into requests to the Wi-Fi model, and the end of those requests into
 * signals. Enabling, disabling and refreshing are turned away while isBusy is set, which lasts
 * until endRequests finds the model idle; connects do not look at that mark. The connects share
 * one helper that leaves the present network, marks the row, asks for station mode and hands over
 * what the user typed. The model may be missing, so methods that need it fetch it first and
 * otherwise do nothing or give a neutral value.
 */
#include "network/wireless/KQWirelessNetworkInterface.h"

#include <QStringList>

KQWirelessNetworkInterface::KQWirelessNetworkInterface() {
    // Tied to a slot of the same object, so that emitting the signal is all it takes to refresh
    // the list.
    connect(this, &KQWirelessNetworkInterface::networkRefreshRequested, this,
            &KQWirelessNetworkInterface::wirelessNetworkRefresh);
    // Queued from the worker's thread: a request that was made meanwhile keeps its marks.
    connect(this, &KQWirelessNetworkInterface::processingWifiRequestChanged, this,
            &KQWirelessNetworkInterface::endRequests);
}

bool KQWirelessNetworkInterface::getWirelessStationEnable() const {
    const auto wireless = model.Get();
    // Without a model the radio counts as off.
    return wireless && wireless->IsWirelessEnabled();
}

int KQWirelessNetworkInterface::getCurrentNetworkIndex() const {
    const auto wireless = model.Get();
    return wireless ? wireless->GetConnectedNetworkIndex() : NoNetwork;
}

// The pointer stays the same as long as there is a model. The rows behind it change, which QML
// learns from networkListChanged.
QObject *KQWirelessNetworkInterface::networksObject() { return model.Get() ? &networks : nullptr; }

void KQWirelessNetworkInterface::setCurrentConnectingNetwork(int index) {
    // The new row is stored before the signal goes out, so a handler reads the new one. Setting
    // the same row again stays silent.
    if (std::exchange(connectingNetwork, index) != index)
        emit connectingNetworkChanged();
}

QStringList KQWirelessNetworkInterface::availableCertificates() const {
    QStringList names;
    if (const auto wireless = model.Get())
        for (const std::wstring &name : wireless->AvailableCertificates())
            names += QString::fromStdWString(name);
    return names;
}

void KQWirelessNetworkInterface::tellConnectResult(bool isSuccess) {
    // Outside station mode the result of a connect is kept from QML.
    if (wifiMode() == KQNetworkConstants::STAMode)
        emit wifiNetworkConnectSuccessChanged(isSuccess);
}

void KQWirelessNetworkInterface::endRequests(bool isProcessing) {
    const auto wireless = model.Get();
    // The value may have been sent before a newer request was made, so the model itself is asked
    // too. If it has work again, the marks stay until that work ends.
    if (isProcessing || !wireless || !wireless->IsIdle())
        return;
    // Cleared before the signal below, else a handler that asks for a refresh would be turned
    // away. It is also cleared outside station mode, where the list and the connecting row are
    // left alone.
    isBusy = false;
    if (wifiMode() != KQNetworkConstants::STAMode)
        return;
    emit networkListChanged();
    setCurrentConnectingNetwork(NoNetwork);
}

// The radio

void KQWirelessNetworkInterface::setWirelessStationEnable(bool enable) {
    if (enable)
        EnableWirelessNetwork(KQNetworkConstants::STAMode);
    else
        DisableWirelessNetwork();
}

void KQWirelessNetworkInterface::EnableWirelessNetwork(unsigned mode) {
    const auto wireless = model.Get();
    // While a former change is under way the call is dropped, not kept for later.
    if (!wireless || isBusy)
        return;
    // Read once at the start, as the steps below compare with the mode before the change.
    const unsigned present = wireless->GetWifiMode();
    if (!wireless->IsWirelessEnabled()) {
        isBusy = true;
        wireless->EnableWireless();
    }
    // From UnknownMode (0) to STAMode (1) nothing is disconnected or emptied, as both need station
    // mode as the present one; only the new mode is requested. With the radio on and the mode
    // unchanged this block is skipped, isBusy stays false and only the scan below is queued.
    if (mode != present) {
        isBusy = true;
        DisconnectCurrentConnectedNetwork();
        if (present == KQNetworkConstants::STAMode)
            EmptyList(*wireless);
        if (mode == KQNetworkConstants::STAMode)
            wireless->SetWifiMode(mode);
    }
    // Asked for last, after the requests for the radio and the mode.
    if (mode == KQNetworkConstants::STAMode)
        wireless->RefreshConnectableNetworks();
}

void KQWirelessNetworkInterface::DisableWirelessNetwork() {
    const auto wireless = model.Get();
    // With the radio already off no request is made, so isBusy must not be set: only the end of a
    // request clears it.
    if (!wireless || isBusy || !wireless->IsWirelessEnabled())
        return;
    isBusy = true;
    wireless->DisableWireless();
}

void KQWirelessNetworkInterface::wirelessNetworkRefresh() {
    const auto wireless = model.Get();
    if (!wireless || isBusy || !wireless->IsWirelessEnabled())
        return;
    isBusy = true;
    // Empties the list at once, so QML does not offer rows of the former scan while the new one
    // runs.
    EmptyList(*wireless);
    // Makes no request when station mode is already set.
    wireless->SetWifiMode(KQNetworkConstants::STAMode);
    wireless->RefreshConnectableNetworks();
}

void KQWirelessNetworkInterface::EmptyList(WirelessNetworkInterface &wireless) {
    // The signal must follow the clearing, since QML asks for the rows again when it comes.
    wireless.ClearNetworks();
    emit networkListChanged();
}

// Networks

void KQWirelessNetworkInterface::disconnectNetwork(uint index) {
    const auto wireless = model.Get();
    if (!wireless)
        return;
    // The model looks up the network behind the row during this call, so the refresh that follows
    // may empty the list before the disconnect has run.
    wireless->DisconnectNetwork(index);
    emit networkRefreshRequested();
}

void KQWirelessNetworkInterface::DisconnectCurrentConnectedNetwork() {
    const auto wireless = model.Get();
    // The model gives -1 when no row is connected, the same number as NoNetwork, so one test
    // covers both cases.
    const int index = wireless && wireless->GetWifiMode() == KQNetworkConstants::STAMode
                          ? wireless->GetConnectedNetworkIndex()
                          : NoNetwork;
    if (index == NoNetwork)
        return;
    wireless->DisconnectNetwork(static_cast<unsigned>(index));
    // Takes away the mark of any row; a caller that wants to mark one must do it afterwards.
    setCurrentConnectingNetwork(NoNetwork);
}

void KQWirelessNetworkInterface::Connect(
    int row, const std::function<void(WirelessNetworkInterface &)> &connect) {
    const auto wireless = model.Get();
    if (!wireless)
        return;
    // Comes before the marking, because it resets connectingNetwork when it leaves a network.
    DisconnectCurrentConnectedNetwork();
    if (row != NoNetwork)
        setCurrentConnectingNetwork(row);
    wireless->SetWifiMode(KQNetworkConstants::STAMode);
    // Runs here and now, not on the worker, which is why the callers' lambdas may capture their
    // arguments by reference. A row that is gone, say row 3 of a list with three networks, queues
    // nothing, and if the model is idle the test below takes the mark off again.
    connect(*wireless);
    // No request, no end of it.
    if (wireless->IsIdle())
        setCurrentConnectingNetwork(NoNetwork);
}

void KQWirelessNetworkInterface::connectToOpen(uint index) {
    // The index serves twice: as the row to mark and as the network that the model looks up.
    Connect(static_cast<int>(index), [&](auto &wireless) { wireless.ConnectToOpen(index); });
}

void KQWirelessNetworkInterface::connectToOpen(const QString &ssidQ, int securityQ) {
    // A network given by name has no row to mark, hence NoNetwork.
    Connect(NoNetwork, [&](auto &wireless) {
        wireless.ConnectToOpen(ssidQ.toStdString(), static_cast<unsigned>(securityQ));
    });
}

void KQWirelessNetworkInterface::connectToWEP(uint index, int wepid, const QString &passwordQ) {
    Connect(static_cast<int>(index), [&](auto &wireless) {
        wireless.ConnectToWEP(index, static_cast<unsigned>(wepid), passwordQ.toStdString());
    });
}

void KQWirelessNetworkInterface::connectToWEP(const QString &ssidQ, int securityQ, int wepid,
                                              const QString &passwordQ) {
    Connect(NoNetwork, [&](auto &wireless) {
        wireless.ConnectToWEP(ssidQ.toStdString(), static_cast<unsigned>(securityQ),
                              static_cast<unsigned>(wepid), passwordQ.toStdString());
    });
}

void KQWirelessNetworkInterface::connectToWPAWPA2(uint index, const QString &passwordQ) {
    Connect(static_cast<int>(index),
            [&](auto &wireless) { wireless.ConnectToWPAWPA2(index, passwordQ.toStdString()); });
}

void KQWirelessNetworkInterface::connectToWPAWPA2(const QString &ssidQ, int securityQ,
                                                  const QString &passwordQ) {
    Connect(NoNetwork, [&](auto &wireless) {
        wireless.ConnectToWPAWPA2(ssidQ.toStdString(), static_cast<unsigned>(securityQ),
                                  passwordQ.toStdString());
    });
}

// With certificates the server knows the user without a name.

void KQWirelessNetworkInterface::connectToEnterpriseTLS(uint index,
                                                        const QString &caCertificateFileNameQ,
                                                        const QString &clientCertificateFileNameQ,
                                                        const QString &clientKeyFileNameQ) {
    Connect(static_cast<int>(index), [&](auto &wireless) {
        wireless.ConnectToEnterpriseTLS(index, caCertificateFileNameQ.toStdWString(),
                                        clientCertificateFileNameQ.toStdWString(),
                                        clientKeyFileNameQ.toStdWString(), "");
    });
}

void KQWirelessNetworkInterface::connectToEnterpriseTLS(const QString &ssidQ, int securityQ,
                                                        const QString &caCertificateFileNameQ,
                                                        const QString &clientCertificateFileNameQ,
                                                        const QString &clientKeyFileNameQ) {
    Connect(NoNetwork, [&](auto &wireless) {
        wireless.ConnectToEnterpriseTLS(ssidQ.toStdString(), static_cast<unsigned>(securityQ),
                                        caCertificateFileNameQ.toStdWString(),
                                        clientCertificateFileNameQ.toStdWString(),
                                        clientKeyFileNameQ.toStdWString(), "");
    });
}

void KQWirelessNetworkInterface::connectToEnterprisePEAP(uint index, const QString &userNameQ,
                                                         const QString &passwordQ) {
    Connect(static_cast<int>(index), [&](auto &wireless) {
        wireless.ConnectToEnterprisePEAP(index, userNameQ.toStdString(), passwordQ.toStdString());
    });
}

void KQWirelessNetworkInterface::connectToEnterprisePEAP(const QString &ssidQ, int securityQ,
                                                         const QString &userNameQ,
                                                         const QString &passwordQ) {
    Connect(NoNetwork, [&](auto &wireless) {
        wireless.ConnectToEnterprisePEAP(ssidQ.toStdString(), static_cast<unsigned>(securityQ),
                                         userNameQ.toStdString(), passwordQ.toStdString());
    });
}

#include "moc_KQWirelessNetworkInterface.cpp"
