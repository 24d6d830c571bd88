#include "printer/KQGeneralInterface.h"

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

void KQGeneralInterface::restartSystem() {
    if (const auto general = model.Get())
        general->RestartSystem();
}

#include "moc_KQGeneralInterface.cpp"
