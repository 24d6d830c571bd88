#include "printer/KQBtMacAddressHandler.h"

#include "property/Watch.h"

#include <QJsonDocument>
#include <QJsonObject>
#include <QNetworkReply>

void KQBtMacAddressHandler::ConnectModel(const std::shared_ptr<KQBtMacAddressHandler> &facade,
                                         const std::shared_ptr<BtMacAddressHandler> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    // Requests are made on the GUI thread, so their key changes there too.
    const auto update = [](KQBtMacAddressHandler &handler) {
        QMetaObject::invokeMethod(&handler, &KQBtMacAddressHandler::UpdateMode);
    };
    Watch(facade, model->isInProduction, update);
    update(*facade);
}

void KQBtMacAddressHandler::UpdateMode() {
    const bool production = Mirror::Read<bool>(model, &BtMacAddressHandler::isInProduction, false);
    setProperty("isInProduction", production);
    mode = production ? "prod" : "dev";
    key = production ? productionKey : service.developmentKey;
}

void KQBtMacAddressHandler::getMacAddress(const QString &serialNum, const QString &productName) {
    if (reply)
        return;
    const auto encode = [](const QString &text) {
        return QString::fromLatin1(QUrl::toPercentEncoding(text));
    };
    QNetworkRequest request(
        QUrl::fromUserInput(service.url.arg(mode, encode(serialNum), encode(productName))));
    request.setRawHeader("x-functions-key", key);
    request.setRawHeader("Connection", "keep-alive");
    request.setHeader(QNetworkRequest::ContentTypeHeader, "application/x-www-form-urlencoded");
    reply = network.post(request, QByteArray());
    connect(reply, &QNetworkReply::finished, this, &KQBtMacAddressHandler::HttpFinished);
}

void KQBtMacAddressHandler::HttpFinished() {
    if (reply->error() == QNetworkReply::NoError) {
        ParseMacAddress(reply->readAll());
    } else {
        lastError = reply->error();
        emit macAddressErrorOccurred();
    }
    reply->deleteLater();
    reply = nullptr;
}

void KQBtMacAddressHandler::ParseMacAddress(const QByteArray &data) {
    const QJsonValue value = QJsonDocument::fromJson(data)["macAddress"];
    bool isNumber = false;
    const uint number = value.toVariant().toString().right(6).toUInt(&isNumber, 16);
    if (!isNumber)
        return;
    address = service.oui + QString::asprintf(":%02X:%02X:%02X", number >> 16 & 0xff,
                                              number >> 8 & 0xff, number & 0xff);
    emit macAddressRetrieved();
}

#include "moc_KQBtMacAddressHandler.cpp"
