/*
 * Shows the encoder's log as a list of at most one file, turns its text into a table and copies it
 * to a USB volume. The table and the copy are made from the file itself, not from the list, so
 * they need no model.
 */
#include "files/KQLogs.h"

#include "common/ReplaceFile.h"
#include "core/platform/MSDMonitor.h"
#include "rfid/RfidEncoderCommon.h"

#include <QFile>
#include <QTextStream>

static std::wstring LogPath() {
    using namespace rfid_encoder_common;
    return StringOperation::WStringFromUtf8(
        RootPath(RfidLogFilePath + RfidLogFileName + RfidLogFileExtn));
}

KQLogs::KQLogs(QObject *parent) : KQFileManagerItems(parent) {
    lines.Add([](const auto &facade, const auto &) {
        KQFileManagerItems::ConnectModel(facade, facade->model.Get());
        facade->refresh();
    });
}

void KQLogs::refresh() {
    if (const auto list = model.Get()) {
        FileList::Entries found;
        // Without a log file an empty list is shown, which takes a former entry away.
        if (FileOperation::Exists(LogPath()))
            found.push_back(LogFileInterface::LogFile(LogPath()));
        list->Show(list->All(), std::move(found));
        Q_EMIT fileListChanged();
    }
}

QVariantList KQLogs::getLogData() const {
    QFile log(QString::fromStdWString(LogPath()));
    if (!log.open(QIODevice::ReadOnly | QIODevice::Text))
        return {};
    QVariantList rows;
    QList<qsizetype> widths;
    QTextStream text(&log);
    while (!text.atEnd()) {
        // Up to two columns are cut from the end: "a,bbb,c,d" becomes "a,bbb", and "a,b" becomes
        // "a".
        QString row = text.readLine();
        // The last two columns are of no use to the reader.
        for (int column = 0; column < 2 && row.contains(','); ++column)
            row.truncate(row.lastIndexOf(','));
        // The first row sets the number of widths; further fields of a longer row are not
        // measured. After "a,bbb" and "cccc,d" the widths are 4 and 3, and the table begins with
        // "4,3".
        const QStringList fields = row.split(',');
        if (rows.isEmpty())
            widths.resize(fields.size());
        for (qsizetype i = 0; i < std::min(widths.size(), fields.size()); ++i)
            widths[i] = std::max(widths[i], fields[i].size());
        rows.append(row);
    }
    if (rows.isEmpty())
        return {};
    QStringList texts;
    for (const qsizetype width : widths)
        texts.append(QString::number(width));
    rows.prepend(texts.join(','));
    return rows;
}

bool KQLogs::exportLogData() const {
    const std::wstring volume = AppSettings::USBVolume1();
    const std::string log = StringOperation::WStringToUtf8(LogPath());
    const std::string path =
        StringOperation::WStringToUtf8(volume) + "/" + FileOperation::GetFileName(log);
    // The order matters: nothing is written unless the volume is there, and only a finished copy
    // is synced. True needs all three.
    return MSDMonitor::IsThere(volume) &&
           ReplaceFile(path, [&log](QFileDevice &copy) { return WriteCopy(copy, log); }) &&
           SyncFile(path);
}

#include "moc_KQLogs.cpp"
