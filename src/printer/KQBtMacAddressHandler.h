#pragma once

#include "printer/BtMacAddressHandler.h"
#include "property/Mirror.h"

#include <QNetworkAccessManager>

/// Gets the Bluetooth address of a new printer from a web service. The application that makes
/// printers makes and binds it.
class KQBtMacAddressHandler : public QObject {
    Q_OBJECT
    Q_PROPERTY(int errorCode READ errorCode NOTIFY macAddressErrorOccurred)
    Q_PROPERTY(QString macAddress READ macAddress NOTIFY macAddressRetrieved)
    Q_PROPERTY(bool isInProduction MEMBER isInProduction NOTIFY isInProductionChanged)

public:
    struct Service {
        /// Ends in "/api/assignaddress?serialnumber=%2&printer=%3"; %1 becomes "prod" or "dev".
        QString url;
        QByteArray developmentKey;
        QString oui; ///< the maker's half of the address, "02:00:00"
    };

    explicit KQBtMacAddressHandler(QByteArray productionKey, QObject *parent = nullptr)
        : QObject(parent), productionKey(std::move(productionKey)) {}
    /// Comes before ConnectModel.
    void SetService(Service newService) { service = std::move(newService); }

    static void ConnectModel(const std::shared_ptr<KQBtMacAddressHandler> &facade,
                             const std::shared_ptr<BtMacAddressHandler> &model);

    /// A QNetworkReply::NetworkError.
    int errorCode() const { return lastError; }
    QString macAddress() const { return address; }

    /// Does nothing while the service has not answered the last call.
    Q_INVOKABLE void getMacAddress(const QString &serialNum, const QString &productName);

signals:
    void macAddressRetrieved();
    void macAddressErrorOccurred();
    void isInProductionChanged(bool newValue);

private:
    void UpdateMode();
    void HttpFinished();
    void ParseMacAddress(const QByteArray &data);

    Service service;
    const QByteArray productionKey;
    ModelRef<BtMacAddressHandler> model;
    QNetworkAccessManager network;
    QNetworkReply *reply = nullptr; ///< the one that is awaited
    bool isInProduction = false;    ///< pages may change it; mode and key follow the model alone
    QString mode;
    QByteArray key;
    QString address;
    int lastError = 0;
};
