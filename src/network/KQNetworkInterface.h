#pragma once

#include "network/NetworkInterface.h"
#include "property/Mirror.h"

#include <QTimer>

/// The connection by cable for QML. What is written counts after configureNetwork().
class KQNetworkInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQNetworkInterface, NetworkInterface)
    KQ_WATCH(isConnected, endWhenConnected)
    KQ_MIRROR(bool, isConnected, isConnected)
    KQ_MIRROR(bool, isDHCPEnabled, isDHCPEnabled)
    KQ_MIRROR(QString, ipAddress, ipAddress)
    KQ_MIRROR(QString, macAddress, macAddress)
    KQ_MIRROR(QString, subnetMask, subnetMask)
    KQ_MIRROR(QString, gateWay, gateway)
    KQ_MIRROR(uint, rawPort, rawPort)
    KQ_WATCH(submittedConfigStatus, endWhenRefused)
    KQ_WATCH(submittedWirelessConfigStatus, endWhenRefused)
    Q_PROPERTY(bool configInProgress READ configInProgress NOTIFY configInProgressChanged)

public:
    explicit KQNetworkInterface(QObject *parent = nullptr);

    bool configInProgress() const { return isConfiguring; }
    Q_INVOKABLE bool validIPAddress(const QString &addr) const;

signals:
    void configSubmitted();
    void configInProgressChanged();
    void configDone();

public slots:
    /// Makes the printer apply what was written, and waits for its report.
    void configureNetwork();
    void configTimerElapsed();
    void startConfigTimer();
    void stopConfigTimer();

private:
    void setConfigInProgress(bool isInProgress);
    // On the thread of the printer's reports.
    void endWhenConnected(bool isConnected);
    void endWhenRefused(bool isAccepted);

    bool isConfiguring = false;
    QTimer configTimer;
};
