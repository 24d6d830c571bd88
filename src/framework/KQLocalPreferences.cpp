#include "framework/KQLocalPreferences.h"

#include <QNetworkInterface>

KQLocalPreferences::KQLocalPreferences(const std::shared_ptr<PropertyManager> &manager,
                                       QObject *parent)
    : QObject(parent) {
    model.Set(std::make_shared<LocalPreferences>(manager));
}

QString KQLocalPreferences::localIPAddress() const {
    for (const QHostAddress &address : QNetworkInterface::allAddresses())
        if (address.protocol() == QAbstractSocket::IPv4Protocol &&
            address != QHostAddress(QHostAddress::LocalHost))
            return address.toString();
    return {};
}

QString KQLocalPreferences::mfgReportStoragePath() const {
    return QString::fromStdString(model.Get()->mfgReportStoragePath->GetValue());
}

void KQLocalPreferences::setMfgReportStoragePath(QString value) {
    model.Get()->mfgReportStoragePath->SetValue(value.replace('\\', '/').toStdString());
    emit mfgReportStoragePathChanged();
}

#include "moc_KQLocalPreferences.cpp"
