#pragma once

#include "property/Mirror.h"
#include "settings/AnalyticsParser.h"

/// The printer's log of errors for QML.
class KQAnalyticsParser : public QObject {
    Q_OBJECT
    KQ_MODEL(KQAnalyticsParser, AnalyticsParser)
    KQ_MIRROR(uint, totalErrorEntries, errorsLogged)
    KQ_MIRROR_READ(bool, isReading, isReading, true) // true also before there is a printer
    KQ_MIRROR_READ(bool, isExporting, isExporting)
    KQ_COMMAND(readCurrentLog, ParseConfigFiles)
    KQ_COMMAND(readArchivedLogs, DecompressArchivedFiles)
    KQ_COMMAND(clear, ClearErrorLogs)
    KQ_COMMAND(readAllLogs, ReadAllLogs)

public:
    enum DeleteLogFilesOption { KeepLogFiles = 0, DeleteLogFiles = 1 };
    Q_ENUM(DeleteLogFilesOption)

    using QObject::QObject;

    /// Writes the list to the USB stick. The printer's logs are deleted only when the file holds
    /// all of them.
    Q_INVOKABLE bool exportToCsv(const QString &fileName, DeleteLogFilesOption deleteOption);
    /// The same in the background. Before it deletes the logs, it reads them all.
    Q_INVOKABLE void startExport(const QString &fileName, DeleteLogFilesOption deleteOption);
    Q_SIGNAL void exportEnded(const QString &fileName, bool isDone);

    Q_INVOKABLE QString logTime(uint index) const;
    Q_INVOKABLE QString errorName(uint index) const;
};
