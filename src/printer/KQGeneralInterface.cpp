#include "printer/KQGeneralInterface.h"

KQGeneralInterface::KQGeneralInterface(QObject *parent) : QObject(parent) {
    lines.Add([](const auto &facade, const auto &) { Q_EMIT facade->locksTold(); });
}

bool KQGeneralInterface::nimBitReadInProgress() const {
    const auto general = model.Get();
    return general && general->NimbitReadInProgress();
}

bool KQGeneralInterface::upgradeDetected() const {
    return Mirror::Read<bool>(model, &GeneralInterface::upgradeInProgress, false);
}

void KQGeneralInterface::setUpgradeDetected(bool detected) {
    Mirror::Write(model, &GeneralInterface::upgradeInProgress, detected);
}

bool KQGeneralInterface::runningOnDesktop() const {
    return !AppSettings::GetInstance()->RunningOnTarget();
}

void KQGeneralInterface::setAdminPassword(const QString &password) {
    if (Mirror::Write(model, &GeneralInterface::clearTextAdminPassword, password))
        Q_EMIT adminPasswordChanged();
}

bool KQGeneralInterface::verifyAdminPassword(const QString &entered) const {
    const auto general = model.Get();
    return general && general->clearTextAdminPassword->GetValue() == entered.toStdString();
}

bool KQGeneralInterface::isAdminPasswordSet() const {
    const auto general = model.Get();
    return general && !general->clearTextAdminPassword->GetValue().empty();
}

bool KQGeneralInterface::isAdminPasswordValid() const {
    const auto general = model.Get();
    return general &&
           isPasswordValid(QString::fromStdString(general->clearTextAdminPassword->GetValue()));
}

bool KQGeneralInterface::isPasswordValid(const QString &password) const {
    return GeneralInterface::IsPasswordValid(password);
}

#include "moc_KQGeneralInterface.cpp"
