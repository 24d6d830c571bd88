#include "network/KQNetworkInterface.h"

#include "core/PrinterIF.h"
#include "network/NetworkStatusChecker.h"

static constexpr int LongestConfiguration = 120'000;

KQNetworkInterface::KQNetworkInterface(QObject *parent) : QObject(parent) {
    configTimer.setSingleShot(true);
    connect(this, &KQNetworkInterface::configSubmitted, this,
            &KQNetworkInterface::startConfigTimer);
    connect(this, &KQNetworkInterface::configDone, this, &KQNetworkInterface::stopConfigTimer);
    connect(&configTimer, &QTimer::timeout, this, &KQNetworkInterface::configTimerElapsed);
}

bool KQNetworkInterface::validIPAddress(const QString &addr) const {
    return PrinterIF::validIPAddress(addr.toStdString());
}

void KQNetworkInterface::configureNetwork() {
    const auto network = model.Get();
    if (!network)
        return;
    network->configError->SetValue(false);
    network->submitConfig->SetValue(true);
    emit configSubmitted();
}

void KQNetworkInterface::startConfigTimer() {
    setConfigInProgress(true);
    configTimer.start(static_cast<int>(LongestConfiguration * NetworkStatusChecker::pace));
}

void KQNetworkInterface::stopConfigTimer() {
    if (!configTimer.isActive())
        return;
    configTimer.stop();
    setConfigInProgress(false);
}

void KQNetworkInterface::configTimerElapsed() {
    setConfigInProgress(false);
    const auto network = model.Get();
    if (network && !network->isConnected->GetValue())
        network->configError->SetValue(true);
}

void KQNetworkInterface::setConfigInProgress(bool isInProgress) {
    isConfiguring = isInProgress;
    emit configInProgressChanged();
}

void KQNetworkInterface::endWhenConnected(bool isConnected) {
    const auto network = model.Get();
    if (!network || !isConnected)
        return;
    network->configError->SetValue(false);
    emit configDone();
}

void KQNetworkInterface::endWhenRefused(bool isAccepted) {
    const auto network = model.Get();
    if (!network || isAccepted)
        return;
    network->configError->SetValue(true);
    emit configDone();
}

#include "moc_KQNetworkInterface.cpp"
