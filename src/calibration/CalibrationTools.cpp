#include "calibration/CalibrationTools.h"

#include "common/OpenRegular.h"
#include "common/RootPath.h"
#include "core/sockets/IPAddress.h"
#include "engine/FileOperation.h"
#include "property/AppSettings.h"

#include <QDeadlineTimer>
#include <QFile>
#include <QHostAddress>
#include <QNetworkProxy>
#include <QRegularExpression>
#include <QTcpSocket>
#include <QTextStream>
#include <QtEndian>

QByteArray CalibrationTools::CommandRequest(const QString &command) {
    const QByteArray text = command.toUtf8();
    const qsizetype length = command.size() + 3;
    if (text.size() >= length)
        return {};
    return text + QByteArray(length - text.size(), '\0');
}

bool CalibrationTools::Execute(const QString &command, const QString &address,
                               const CommandLink &link) {
    // "Success" in UTF-16, little-endian
    static const QByteArray success("S\0u\0c\0c\0e\0s\0s\0", 14);

    const QByteArray request = CommandRequest(command);
    const IPAddress server(address.toStdString());
    if (request.isEmpty() || !server.IsValid())
        return false;
    QTcpSocket socket;
    socket.setProxy(QNetworkProxy::NoProxy);
    socket.setReadBufferSize(success.size());
    socket.connectToHost(QHostAddress(qFromBigEndian(server.ToUInt32())), link.port);
    if (!socket.waitForConnected(static_cast<int>(link.toConnect.count())))
        return false;
    socket.write(request);
    const QDeadlineTimer deadline(link.toAnswer);
    while (socket.bytesAvailable() < success.size())
        if (!socket.waitForReadyRead(static_cast<int>(deadline.remainingTime())))
            return false;
    return socket.read(success.size()) == success;
}

QStringList CalibrationTools::PrintFilePaths(const QString &fileName) {
    const QString data = "/ManufacturingDiagnostics/ManufacturingData/PrnFiles/";
    for (const char *apps : {"/boot/ZEKOApps", "/Store/ZEKOApps"}) {
        const QString folder = QString::fromStdString(RootPath(std::string(apps))) + data;
        if (QFile::exists(folder))
            return {folder + fileName};
    }
    QStringList paths;
    for (const std::wstring &volume : AppSettings::GetAllUsbVolumes())
        paths +=
            QString::fromStdWString(volume + AppSettings::GetExternalAppFolder()) + data + fileName;
    return paths;
}

bool CalibrationTools::MatchesLine(const QString &fileName, const QString &text) {
    QFile file(fileName);
    if (!OpenRegular(file))
        return false;
    QTextStream lines(&file);
    QString line;
    while (lines.readLineInto(&line)) {
        const QRegularExpression pattern(line, QRegularExpression::CaseInsensitiveOption);
        if (pattern.isValid() && pattern.match(text).hasMatch())
            return true;
    }
    return false;
}
