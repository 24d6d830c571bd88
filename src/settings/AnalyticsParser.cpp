/*
 * Collects the printer's error logs into one list and exports it as CSV. Reading tasks run on a
 * queue, parse files there and post each result back to the GUI thread, where it joins the list
 * only if the list number it started with is still current. Archived logs take a detour: the
 * printer is asked to unpack them, a watched property reports the end, and the unpacked files are
 * deleted after reading. Two counters and the wait for the archive decide isReading, and its end
 * releases an export that waits to delete the logs.
 */
#include "settings/AnalyticsParser.h"

#include "PropertyGroups.h"
#include "common/FileNames.h"
#include "common/OpenRegular.h"
#include "common/ReplaceFile.h"
#include "core/platform/MSDMonitor.h"
#include "engine/FileOperation.h"
#include "engine/StringOperation.h"
#include "engine/VOXLServerAgent.h"
#include "property/Watch.h"

#include <QCoreApplication>
#include <QFileInfo>
#include <QSet>

static constexpr char Archive[] = "/Archived";
// Limits both the wait for a property and each request for a group of errors.
static constexpr unsigned PatienceMs = 2000;

// The object must be owned by a shared_ptr before anything is posted, because Post goes through
// weak_from_this. The watch posts TakeArchive instead of calling it, so that it runs on the GUI
// thread wherever the change is noticed.
std::shared_ptr<AnalyticsParser>
AnalyticsParser::Create(const std::shared_ptr<PropertyManager> &manager,
                        const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = TaskQueue::Hold(new AnalyticsParser(manager, client));
    model->AskForErrorGroup();
    Watch(model, model->decompressionDone,
          [](AnalyticsParser &parser) { parser.Post(&AnalyticsParser::TakeArchive); });
    return model;
}

// Sends the request only when the flag is not already true; a value that cannot be read counts as
// false.
void AnalyticsParser::AskForErrorGroup() const {
    constexpr auto row = PrinterAnalytics::General::IsPrinterErrorGroupReady;
    VOXLGetSetHelper::WaitUntilPropertyAvailable(client, row.component, row.group, row.name,
                                                 PatienceMs);
    if (!Ask(row).value_or(false))
        Send(row, true);
}

// The weak pointer drops the call when the parser is gone by then. Calls posted from one thread
// run in their order, which ParseConfigFiles and ParseArchivedFiles need: the logs arrive before
// the counter goes down.
void AnalyticsParser::Post(std::function<void(AnalyticsParser &)> function) {
    QMetaObject::invokeMethod(
        qApp,
        [weak = weak_from_this(), function = std::move(function)] {
            if (const auto parser = weak.lock())
                function(*parser);
        },
        Qt::QueuedConnection);
}

void AnalyticsParser::ParseConfigFiles() {
    // Raised before the task is posted, so that isReading is true at once. The list number is
    // taken here too, not when the task runs.
    ++logReaders;
    TellReading();
    tasks.Post([this, list = currentList.load()] {
        const std::string folder = Folder();
        // Before they are read: what is logged meanwhile does not count as read.
        LogFiles files = FilesIn(folder, L"json");
        std::vector<std::string> paths;
        for (const auto &[path, size] : files)
            paths.push_back(path);
        ReadLogs(paths, false, list);
        Post([files = std::move(files), list](AnalyticsParser &parser) mutable {
            if (list == parser.currentList)
                parser.readFiles.merge(files);
            // Goes down for an outdated list as well, or isReading would stay true for good.
            --parser.logReaders;
            parser.TellReading();
        });
    });
}

void AnalyticsParser::ParseArchivedFiles() {
    // The wait turns into a reader with no TellReading in between, so isReading does not drop to
    // false for a moment.
    awaitsArchive = false;
    ++archiveReaders;
    tasks.Post([this, list = currentList.load()] {
        const std::string folder = Folder() + Archive;
        // The packed files are what HasReadAllLogs compares, since the unpacked ones go away after
        // reading. One without its json is left out below, which keeps the logs from counting as
        // all read.
        LogFiles packed = FilesIn(folder, L"lz4");
        // A full disk has no room for what is unpacked.
        std::erase_if(packed, [](const auto &file) {
            return !FileOperation::Exists(
                std::filesystem::path(file.first).replace_extension("json").native());
        });
        // The newest first, by the time at which they were packed.
        std::multimap<std::filesystem::file_time_type, std::string, std::greater<>> byTime;
        for (const auto &[path, size] : FilesIn(folder, L"json")) {
            // With an error code, last_write_time does not throw but gives the smallest time, so a
            // json without its lz4 comes last. The multimap keeps files of equal time.
            std::error_code missing;
            byTime.emplace(std::filesystem::last_write_time(
                               std::filesystem::path(path).replace_extension("lz4"), missing),
                           path);
        }
        std::vector<std::string> paths;
        for (const auto &[time, path] : byTime)
            paths.push_back(path);
        ReadLogs(paths, true, list);
        Post([packed = std::move(packed), list](AnalyticsParser &parser) mutable {
            if (list == parser.currentList)
                parser.readFiles.merge(packed);
            --parser.archiveReaders;
            parser.TellReading();
            // Must follow the decrement, since TidyArchive deletes nothing while a reader is
            // counted.
            parser.TidyArchive();
        });
    });
}

// Posts each log on its own, so the list grows while later files are still being read. Archived
// logs go to the back and therefore must come newest first; current ones go to the front, so the
// last path ends up first.
void AnalyticsParser::ReadLogs(const std::vector<std::string> &files, bool archived,
                               unsigned list) {
    LearnErrorNames();
    for (const std::string &file : files) {
        // Asked before each file, so a cleared list or a stopping queue costs at most the file in
        // hand.
        if (list != currentList || tasks.Stopping().stop_requested())
            return;
        auto log = ReadErrorLog(file, names);
        if (!log || log->empty())
            continue;
        Post([log = std::move(*log), archived, list](AnalyticsParser &parser) mutable {
            // Asked again on the GUI thread, because the list may have been emptied since the log
            // was posted.
            if (list != parser.currentList)
                return;
            // Taken before the log is moved away.
            const auto count = static_cast<unsigned>(log.size());
            if (archived)
                parser.logs.push_back(std::move(log));
            else
                parser.logs.push_front(std::move(log));
            parser.errorsLogged->SetValue(parser.errorsLogged->GetValue() + count);
        });
    }
}

// Fills the names before logs are parsed, since ReadErrorLog leaves out errors it has no name for.
// A component that does not answer stays among the strangers and is asked again at the next
// reading.
void AnalyticsParser::LearnErrorNames() {
    const auto learn = [this](const std::string &component, const std::string &group) {
        std::deque<PropertyGetResponse> errors;
        if (!client || tasks.Stopping().stop_requested() ||
            !client->GetAllPropertiesInGroup(errors, component, group, PatienceMs))
            return false;
        for (const PropertyGetResponse &error : errors)
            names.emplace(error.GetName(), error.GetNameString());
        return true;
    };
    std::erase_if(strangers, [&](const std::string &component) {
        return learn(component, PropertyGroups::Error);
    });
    // The application may have told more of them.
    learn(ComponentIdentifiers::PerMainAndApps, PropertyGroups::PrinterError);
}

void AnalyticsParser::DecompressArchivedFiles() {
    // Left behind by an application that ended meanwhile, it would never change.
    if (decompressionDone->GetValue())
        decompressionDone->SetValue(false);
    // Set before TellReading, which otherwise would not count the archive as still to come.
    awaitsArchive = true;
    TellReading();
    Send(PrinterAnalytics::General::DecompressAnalyticsLog, true);
}

// Resetting the flag may bring the watch here again; the first test ends that call. When the list
// was cleared during the unpacking, nobody waits any more and the files are only tidied away.
void AnalyticsParser::TakeArchive() {
    if (!decompressionDone->GetValue())
        return;
    decompressionDone->SetValue(false);
    if (awaitsArchive)
        ParseArchivedFiles();
    else
        TidyArchive();
}

void AnalyticsParser::TellReading() {
    // A printer that is gone unpacks nothing.
    const bool archiveComes = awaitsArchive && client && client->HasTransport();
    isReading->SetValue(logReaders || archiveReaders || archiveComes);
    // Every change of the reading state passes here, so a waiting export starts as soon as the
    // last reader is done.
    WriteExport();
}

void AnalyticsParser::TidyArchive() const {
    if (!awaitsArchive && !archiveReaders)
        DeleteDecompressedArchivedFiles();
}

void AnalyticsParser::DeleteDecompressedArchivedFiles() const {
    Send(PrinterAnalytics::General::DeleteDecompressedAnalyticsLog, true);
}

void AnalyticsParser::DeleteAnalyticsLogFiles() const {
    Send(PrinterAnalytics::General::DeleteAnalyticsInfo, true);
}

// The new number makes results still on their way outdated. The reader counters stay, because
// those tasks still report their end and lower them.
void AnalyticsParser::Empty() {
    ++currentList;
    awaitsArchive = false;
    logs.clear();
    readFiles.clear();
    errorsLogged->SetValue(0);
}

void AnalyticsParser::ClearErrorLogs() {
    // Taken out first, so that TellReading below cannot start it. An export already being written
    // goes on, but the changed list number keeps it from deleting logs.
    if (const auto order = std::exchange(waitingExport, nullptr))
        EndExport(*order, false);
    Empty();
    TellReading();
}

void AnalyticsParser::ReadAllLogs() {
    // Comes first, so that both readings belong to the new list number.
    Empty();
    ParseConfigFiles();
    DecompressArchivedFiles();
}

// Walks the logs from the newest and counts each from its end. With logs of 3 and 5 errors, index
// 4 passes the first, leaves place 1 and gives element 5 - 1 - 1 = 3 of the second.
const LogDetails *AnalyticsParser::Find(unsigned index) const {
    std::size_t place = index;
    for (const Log &log : logs) {
        if (place < log.size())
            return &log[log.size() - 1 - place];
        place -= log.size();
    }
    return nullptr;
}

std::string AnalyticsParser::ErrorName(unsigned index) const {
    const LogDetails *error = Find(index);
    return error ? *error->errorName : std::string();
}

std::string AnalyticsParser::LogTime(unsigned index) const {
    const LogDetails *error = Find(index);
    return error ? error->ReadableTime() : std::string();
}

std::wstring AnalyticsParser::GetLogPath() const {
    return StringOperation::WStringFromUtf8(logFileName->GetValue());
}

std::string AnalyticsParser::Folder() const {
    return FileOperation::GetDirectory(logFileName->GetValue());
}

AnalyticsParser::LogFiles AnalyticsParser::FilesIn(const std::string &folder,
                                                   const wchar_t *extension) {
    LogFiles files;
    for (const std::wstring &name : FileOperation::DirectoryListing(folder, extension)) {
        const std::string path = folder + "/" + StringOperation::WStringToUtf8(name);
        // A file that vanishes after the listing raises no exception; its size is then the largest
        // uintmax_t.
        std::error_code gone;
        if (name != L"analyticslog.json") // Counts what the printer does.
            files[path] = std::filesystem::file_size(path, gone);
    }
    return files;
}

// Compares paths and sizes, so a file that is new, gone or has grown makes it false: read at 4000
// bytes and now 4200 is not read.
bool AnalyticsParser::HasReadAllLogs() const {
    LogFiles present = FilesIn(Folder(), L"json");
    present.merge(FilesIn(Folder() + Archive, L"lz4"));
    return present == readFiles;
}

static std::string CsvField(std::string text) {
    if (text.find_first_of(",\"\r\n") == std::string::npos)
        return text;
    // Steps by two, over the added quote and the original: a "b" becomes a ""b"", and the outer
    // quotes follow below.
    for (std::size_t i = 0; (i = text.find('"', i)) != std::string::npos; i += 2)
        text.insert(i, 1, '"');
    return '"' + text + '"';
}

/// A line for each error, without its end, behind the names of the columns.
QList<QByteArray> AnalyticsParser::CsvLines() const {
    QList<QByteArray> lines{"Error Name,DateTime"};
    for (const Log &log : logs)
        for (auto error = log.rbegin(); error != log.rend(); ++error)
            lines += QByteArray::fromStdString(CsvField(*error->errorName) + "," +
                                               error->ReadableTime());
    return lines;
}

static bool WriteCsv(const std::string &fileName, QList<QByteArray> lines) {
    if (!IsPlainFileName(fileName))
        return false;
    const std::wstring volume = AppSettings::USBVolume1();
    const std::string path = StringOperation::WStringToUtf8(volume) + "/" + fileName;
    if (!MSDMonitor::IsThere(volume)) {
        qWarning("Cannot write %s: there is no stick", path.c_str());
        return false;
    }
    // The earlier file may be all that is left of errors that the printer has deleted since. What a
    // link leads to is none. A spreadsheet has its own ends of lines.
    const QSet<QByteArray> known(lines.begin(), lines.end());
    QFile earlier(QString::fromStdString(path));
    if (!QFileInfo(earlier).isSymLink() &&
        OpenRegular(earlier, QIODevice::ReadOnly | QIODevice::Text))
        for (const QByteArray &line : earlier.readAll().split('\n'))
            if (!line.isEmpty() && !known.contains(line))
                lines += line;
    // True needs both steps to succeed, because logs may be deleted on the strength of this
    // answer.
    return ReplaceFile(path, (lines.join('\n') + '\n').toStdString()) && SyncFile(path);
}

bool AnalyticsParser::ExportErrorLogsToCsv(const std::string &fileName) const {
    return WriteCsv(fileName, CsvLines());
}

// Only one export runs at a time: isExporting stays true until EndExport, and a second order is
// told false at once. An order that deletes logs starts a full reading if any is unread; if a
// reading is already under way, WriteExport returns and TellReading calls it later.
void AnalyticsParser::StartExport(Export order) {
    if (isExporting->GetValue())
        return order.tell(false);
    isExporting->SetValue(true);
    waitingExport = std::make_shared<Export>(std::move(order));
    if (waitingExport->deletesLogs && !isReading->GetValue() && !HasReadAllLogs())
        ReadAllLogs();
    else
        WriteExport();
}

void AnalyticsParser::WriteExport() {
    if (!waitingExport || (waitingExport->deletesLogs && isReading->GetValue()))
        return;
    // Taking the order out keeps a later TellReading from writing it twice. The lines are made
    // here on the GUI thread, so the queue does not touch the list.
    exports.Post([this, order = std::exchange(waitingExport, nullptr), lines = CsvLines(),
                  list = currentList.load()] {
        const bool isDone = WriteCsv(order->fileName, lines);
        Post([order, isDone, list](AnalyticsParser &parser) {
            // Checked after writing, since the printer may have logged more in the meantime; the
            // logs then stay, though the export still counts as done.
            if (isDone && order->deletesLogs && list == parser.currentList &&
                parser.HasReadAllLogs()) {
                parser.DeleteAnalyticsLogFiles();
                parser.ClearErrorLogs();
            }
            parser.EndExport(*order, isDone);
        });
    });
}

void AnalyticsParser::EndExport(const Export &order, bool isDone) {
    // Cleared before the answer, so that the receiver can start the next export right away.
    isExporting->SetValue(false);
    order.tell(isDone);
}
