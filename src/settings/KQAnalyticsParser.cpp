/*
 * Passes calls from QML to the AnalyticsParser behind the model and converts the texts. Without a
 * parser, exports fail and the texts are empty.
 */
#include "settings/KQAnalyticsParser.h"

#include <QPointer>

bool KQAnalyticsParser::exportToCsv(const QString &fileName, DeleteLogFilesOption deleteOption) {
    const auto parser = model.Get();
    const bool deletes = deleteOption == DeleteLogFiles;
    // Unlike startExport, this does not read missing logs first: asked to delete while some are
    // unread, it fails before writing anything.
    if (!parser || (deletes && !parser->HasReadAllLogs()) ||
        !parser->ExportErrorLogsToCsv(fileName.toStdString()))
        return false;
    if (deletes) {
        parser->DeleteAnalyticsLogFiles();
        parser->ClearErrorLogs();
    }
    return true;
}

void KQAnalyticsParser::startExport(const QString &fileName, DeleteLogFilesOption deleteOption) {
    // The export may outlast this object; QPointer turns null then and no signal is sent.
    const auto tell = [facade = QPointer(this), fileName](bool isDone) {
        if (facade)
            Q_EMIT facade->exportEnded(fileName, isDone);
    };
    if (const auto parser = model.Get())
        parser->StartExport({fileName.toStdString(), deleteOption == DeleteLogFiles, tell});
    else
        tell(false);
}

QString KQAnalyticsParser::logTime(uint index) const {
    const auto parser = model.Get();
    return parser ? QString::fromStdString(parser->LogTime(index)) : QString();
}

QString KQAnalyticsParser::errorName(uint index) const {
    const auto parser = model.Get();
    return parser ? QString::fromStdString(parser->ErrorName(index)) : QString();
}

#include "moc_KQAnalyticsParser.cpp"
