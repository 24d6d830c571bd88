#pragma once

#include "ComponentIdentifiers.h"
#include "core/platform/TaskQueue.h"
#include "properties/Application.h"
#include "properties/PrinterAnalytics.h"
#include "property/PrinterModel.h"
#include "settings/ErrorLog.h"

#include <QByteArray>
#include <QList>

#include <atomic>
#include <cstdint>
#include <deque>

/// The errors that the printer has logged, the newest first. The printer keeps its logs in a folder
/// and packs older ones into an archive, which it unpacks on request.
///
/// The list belongs to the GUI thread. A queue reads the logs and hands them over there; what it
/// has read for an earlier list is dropped.
class AnalyticsParser : public PrinterModel, public std::enable_shared_from_this<AnalyticsParser> {
public:
    static std::shared_ptr<AnalyticsParser> Create(const std::shared_ptr<PropertyManager> &manager,
                                                   const std::shared_ptr<VOXLServerAgent> &client);

    /// Adds the current logs to the list.
    void ParseConfigFiles();
    /// Adds the archive, which the printer has unpacked.
    void ParseArchivedFiles();
    /// Asks the printer to unpack the archive. The list takes it as soon as that is done.
    void DecompressArchivedFiles();
    void DeleteDecompressedArchivedFiles() const;
    void DeleteAnalyticsLogFiles() const;
    void ClearErrorLogs();
    /// Reads current logs and archive into a new list.
    void ReadAllLogs();

    // Empty beyond the list.
    std::string ErrorName(unsigned index) const;
    std::string LogTime(unsigned index) const;

    /// Whether the list has read all logs as they are now: only then they may be deleted.
    bool HasReadAllLogs() const;
    /// Writes the list to the USB stick, and behind it what only an earlier file of this name has.
    /// That file stays when the export fails.
    bool ExportErrorLogsToCsv(const std::string &fileName) const;

    struct Export {
        std::string fileName;
        bool deletesLogs;
        std::function<void(bool isDone)> tell;
    };
    /// The same in the background: a stick may hang. Where the logs are to be deleted, it waits
    /// until all are read, and they stay when others came meanwhile. Fails while there is another
    /// export.
    void StartExport(Export order);
    std::wstring GetLogPath() const;

    Bound<StringProperty> logFileName =
        BindLate(PrinterAnalytics::General::AnalyticsLogFileName, std::chrono::seconds(2));
    Bound<UInt32Property> errorsLogged = Bind(Application::General::NumberOfErrorsLogged);
    Bound<BoolProperty> decompressionDone =
        Bind(PrinterAnalytics::General::DecompressingAnalyticsLogDone);
    /// Whether more errors may still enter the list.
    std::shared_ptr<BoolProperty> isReading =
        std::make_shared<BoolProperty>(false, "IsReading", "", "", "");
    std::shared_ptr<BoolProperty> isExporting =
        std::make_shared<BoolProperty>(false, "IsExporting", "", "", "");

private:
    using PrinterModel::PrinterModel;
    using Log = std::vector<LogDetails>;
    /// Log files and their sizes.
    using LogFiles = std::map<std::string, std::uintmax_t>;

    std::string Folder() const;
    static LogFiles FilesIn(const std::string &folder, const wchar_t *extension);
    void AskForErrorGroup() const;
    void TakeArchive();
    /// Lets go of the unpacked archive, unless somebody still wants it.
    void TidyArchive() const;
    void TellReading();
    void Empty();
    /// Writes the export that waits, unless it deletes logs that are still being read.
    void WriteExport();
    void EndExport(const Export &order, bool isDone);

    /// Runs the function on the GUI thread; there it may change the list.
    void Post(std::function<void(AnalyticsParser &)> function);
    void ReadLogs(const std::vector<std::string> &files, bool archived, unsigned list);
    void LearnErrorNames();
    const LogDetails *Find(unsigned index) const;
    QList<QByteArray> CsvLines() const;

    // Of the GUI thread:
    std::deque<Log> logs; ///< the newest first, each in the order in which it was written
    LogFiles readFiles;   ///< what the list holds, damaged logs included
    bool awaitsArchive = false;
    unsigned archiveReaders = 0, logReaders = 0;
    std::shared_ptr<const Export> waitingExport;

    std::atomic<unsigned> currentList = 0;

    // Of the queue:
    ErrorNames names; ///< it only grows, so that the list may point into it
    /// Components that have not told the names of their errors yet. Two may have an error of one
    /// name: the first one's text holds.
    std::vector<std::string> strangers{
        ComponentIdentifiers::UpgradeLauncher,      ComponentIdentifiers::SystemManager,
        ComponentIdentifiers::NetworkConfigManager, ComponentIdentifiers::BluetoothDriver,
        ComponentIdentifiers::PrintSpooler,         ComponentIdentifiers::PrinterAnalytics,
        ComponentIdentifiers::PropertyServer,       ComponentIdentifiers::JobHandler,
        ComponentIdentifiers::FirmwareDriver};

    TaskQueue exports{3}; ///< apart, since a stick that hangs must not hold up the reading

public:
    TaskQueue tasks{3};
};
