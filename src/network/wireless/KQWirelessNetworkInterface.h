/*
 * Declares the object through which QML sees the Wi-Fi adapter: properties that mirror the model,
 * a list object for the networks, and slots that start radio changes and connects. The slots
 * return before the printer has done the work; the outcome comes back through property changes and
 * signals. Two marks, isBusy and connectingNetwork, bridge the time between a request and its end.
 */
#pragma once

#include "network/KQNetworkInterface.h"
#include "network/wireless/KQWirelessNetworksObject.h"

/// The Wi-Fi connection for QML, with the addresses of its adapter.
class KQWirelessNetworkInterface : public KQNetworkInterface {
    Q_OBJECT
    KQ_MODEL(KQWirelessNetworkInterface, WirelessNetworkInterface)
    const bool addresses = lines.Add([](const auto &facade, const auto &) {
        // Hooks up the base class's part with the same model. The bool exists so that its
        // initializer adds this step while the object is built.
        KQNetworkInterface::ConnectModel(facade, facade->model.Get());
    });
    KQ_MIRROR(bool, processingWifiRequest, processingWifiRequest)
    KQ_WRITABLE(bool, wifiNetworkConnectSuccess, wifiNetworkConnectSuccess)
    KQ_WATCH(wifiNetworkConnectSuccess, tellConnectResult)
    KQ_MIRROR(uint, wifiSignalStrength, wifiSignalStrength)
    KQ_WRITABLE(uint, wifiMode, wifiMode)
    KQ_WRITABLE(QString, wiFiModuleFwVersion, wirelessFwVersion, " ")
    KQ_FOLLOW(enableWirelessNetwork, enableWirelessChanged)
    KQ_WATCH(wifiMode, enableWirelessChanged)
    KQ_MIRROR(bool, hasWireless, hasWireless)
    Q_PROPERTY(
        bool wirelessStationEnable READ getWirelessStationEnable NOTIFY enableWirelessChanged)
    Q_PROPERTY(int currentNetwork READ getCurrentNetworkIndex NOTIFY networkListChanged)
    Q_PROPERTY(QObject *networksObject READ networksObject NOTIFY networkListChanged)
    Q_PROPERTY(int connectingNetwork READ getCurrentConnectingNetwork WRITE
                   setCurrentConnectingNetwork NOTIFY connectingNetworkChanged)

public:
    KQWirelessNetworkInterface();

    bool getWirelessStationEnable() const;
    int getCurrentNetworkIndex() const;
    // Null until there is a model.
    QObject *networksObject();
    int getCurrentConnectingNetwork() const { return connectingNetwork; }
    // Takes a row or NoNetwork.
    void setCurrentConnectingNetwork(int index);

    // Takes a WifiMode of KQNetworkConstants.
    void EnableWirelessNetwork(unsigned mode);
    void DisableWirelessNetwork();
    void DisconnectCurrentConnectedNetwork();

    Q_INVOKABLE QStringList availableCertificates() const;
    // Gives QML the number to compare currentNetwork and connectingNetwork with.
    Q_INVOKABLE int invalidNetworkIndex() const { return NoNetwork; }

signals:
    // Sent when the list is emptied and again when requests have ended in station mode;
    // currentNetwork and networksObject are then read anew.
    void networkListChanged();
    // Emitting it starts a refresh.
    void networkRefreshRequested();
    void connectingNetworkChanged();
    void enableWirelessChanged();
    void connectionChanged();

public slots:
    void setWirelessStationEnable(bool enable);
    void wirelessNetworkRefresh();
    void disconnectNetwork(uint index);

    // By row, or by name for a network that the list lacks.
    void connectToOpen(uint index);
    // The security is a code of WirelessNetworkSecurity. After a connect by name the model also
    // scans.
    void connectToOpen(const QString &ssidQ, int securityQ);
    // The key number counts from 1.
    void connectToWEP(uint index, int wepid, const QString &passwordQ);
    void connectToWEP(const QString &ssidQ, int securityQ, int wepid, const QString &passwordQ);
    void connectToWPAWPA2(uint index, const QString &passwordQ);
    void connectToWPAWPA2(const QString &ssidQ, int securityQ, const QString &passwordQ);
    void connectToEnterpriseTLS(uint index, const QString &caCertificateFileNameQ,
                                const QString &clientCertificateFileNameQ,
                                const QString &clientKeyFileNameQ);
    void connectToEnterpriseTLS(const QString &ssidQ, int securityQ,
                                const QString &caCertificateFileNameQ,
                                const QString &clientCertificateFileNameQ,
                                const QString &clientKeyFileNameQ);
    void connectToEnterprisePEAP(uint index, const QString &userNameQ, const QString &passwordQ);
    void connectToEnterprisePEAP(const QString &ssidQ, int securityQ, const QString &userNameQ,
                                 const QString &passwordQ);

private:
    // Must stay equal to the -1 of the model's GetConnectedNetworkIndex, which is passed on as it
    // is.
    static constexpr int NoNetwork = -1;

    void tellConnectResult(bool isSuccess);
    void endRequests(bool isProcessing);
    void EmptyList(WirelessNetworkInterface &wireless);
    /// Leaves the present network and queues the connect.
    void Connect(int row, const std::function<void(WirelessNetworkInterface &)> &connect);

    // Holds a reference to the model member above, so it sees a newly set model by itself but must
    // not outlive this object.
    KQWirelessNetworksObject networks{model};
    // Only the GUI thread touches these.
    bool isBusy = false;
    // The row that QML shows as being joined.
    int connectingNetwork = NoNetwork;
};
