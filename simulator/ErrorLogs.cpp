/*
 * Makes, extends, unpacks and deletes error logs, which are JSON texts of one fixed shape: a
 * beginning, entries with commas between them, and an ending. LogErrors extends a log in place by
 * stepping back over that ending, so a log has to end exactly as MakeLog writes it. Archived logs
 * are LZ4 frames; unpacking puts a .json beside each .lz4, and these copies can be deleted without
 * touching the packed ones.
 */
#include "simulator/ErrorLogs.h"

#include "PropertyNames.h"
#include "common/ReplaceFile.h"
#include "engine/FileOperation.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"
#include "simulator/Json.h"
#include "simulator/Log.h"
#include "simulator/PrinterFiles.h"

#include <QFile>

#include <lz4frame.h>

#include <memory>
#include <vector>

static constexpr char Archive[] = "/Archived";

// The ending has 3 characters with its newline, and LogErrors counts on this length.
static constexpr char Begin[] = "{\"properties\":[", End[] = "]}\n";

/// With a comma in front, if there is anything before it.
static void AddEntry(std::string &json, const std::string &error, const std::string &time) {
    // The text may be a whole log so far or, from LogErrors, just the last character before the
    // ending: "[" means there is no entry yet, "}" that a comma is due.
    json += json.empty() || json.back() == '[' ? "{" : ",{";
    json += JsonMembers({{"name", error}});
    json += "\"time\":";
    AppendQuoted(json, time);
    json += '}';
}

/// One error each two hours of that day.
static std::string MakeLog(const std::string &day, const std::vector<std::string> &errors) {
    // Entry i gets the hour 10 + 2 * i: for the day 20260228 the third one reads 20260228143000.
    // Seven errors fit, as the eighth would get hour 24.
    std::string json = Begin;
    for (std::size_t i = 0; i < errors.size(); ++i)
        AddEntry(json, errors[i], day + std::to_string(10 + 2 * i) + "3000");
    return json + End;
}

void LogErrors(const std::string &log, const std::string &error, unsigned count) {
    const QDateTime last = TimeUtilities::Now();
    static constexpr qint64 EndLength = sizeof End - 1;
    QFile file(QString::fromStdString(log));
    if (!file.exists() && !WritePrinterFile(log, MakeLog({}, {})))
        return;
    // Written in place: a log may have a million errors.
    std::string json;
    // Goes to the character before the ending, which is "[" in a log without entries and the "}"
    // of the last entry otherwise.
    if (!file.open(QIODevice::ReadWrite) || !file.seek(file.size() - EndLength - 1))
        return Log("cannot write " + log);
    json = file.read(1).toStdString();
    // With a count of 3 the body sees 2, 1 and 0, so the entries lie two minutes, one minute and
    // no time before now, the oldest first.
    while (count--)
        AddEntry(json, error, last.addSecs(-60LL * count).toString("yyyyMMddHHmmss").toStdString());
    // Back to the character that was read, which is written again in front of the new entries. The
    // new text is at least as long as what it covers, so nothing old stays behind it.
    file.seek(file.size() - EndLength - 1);
    file.write((json + End).c_str());
}

static std::string Pack(const std::string &text) {
    std::string packed(LZ4F_compressFrameBound(text.size(), nullptr), '\0');
    // The bound is the most a frame can need; this cuts the string to the size it has.
    packed.resize(
        LZ4F_compressFrame(packed.data(), packed.size(), text.data(), text.size(), nullptr));
    return packed;
}

void MakeErrorLogs(const std::string &folder) {
    using namespace PropertyNames;
    // A folder that exists is left alone, so logs that have grown since stay.
    if (FileOperation::IsDirectory(folder))
        return;
    WritePrinterFile(folder + "/log.json", MakeLog("20260302", {HeadOpenError, RibbonStallError}));
    WritePrinterFile(folder + "/log-2.json", MakeLog("20260301", {MediaNotLoadedError}));
    WritePrinterFile(folder + "/log-1.json",
                     MakeLog("20260228", {SubstrateOutError, HeadOpenError, LowPowerError}));
    WritePrinterFile(folder + Archive + "/log-00.lz4",
                     Pack(MakeLog("20260131", {FatalError, PrintJobError})));
    WritePrinterFile(folder + Archive + "/log-0.lz4",
                     Pack(MakeLog("20260214", {RibbonIsInvalid, DoorOpenError})));
}

static bool Unpack(const std::string &source, QFileDevice &target) {
    QFile packed(QString::fromStdString(source));
    if (!packed.open(QIODevice::ReadOnly))
        return false;
    LZ4F_dctx *created = nullptr;
    if (LZ4F_isError(LZ4F_createDecompressionContext(&created, LZ4F_VERSION)))
        return false;
    const std::unique_ptr<LZ4F_dctx, decltype(&LZ4F_freeDecompressionContext)> context(
        created, LZ4F_freeDecompressionContext);

    const QByteArray input = packed.readAll();
    std::vector<char> text(64 << 10);
    std::size_t used = 0, missing = 0, written = 0, taken = 0;
    do {
        // Both sizes go in as the room and the input left, and come back as the bytes put out and
        // consumed. The result is 0 once the frame is complete, else a hint of how much input is
        // still expected.
        written = text.size();
        taken = static_cast<std::size_t>(input.size()) - used;
        missing = LZ4F_decompress(context.get(), text.data(), &written, input.data() + used, &taken,
                                  nullptr);
        if (LZ4F_isError(missing) ||
            target.write(text.data(), static_cast<qint64>(written)) != static_cast<qint64>(written))
            return false;
        used += taken;
    } while (missing && (written || taken));
    // If the input ends before its frame does, a round neither takes nor writes anything; the loop
    // stops and this returns false.
    return !missing;
}

static std::vector<std::string> FilesIn(const std::string &folder, const wchar_t *extension) {
    std::vector<std::string> files;
    for (const std::wstring &name : FileOperation::DirectoryListing(folder, extension))
        files.push_back(folder + "/" + StringOperation::WStringToUtf8(name));
    return files;
}

void UnpackErrorLogs(const std::string &folder) {
    // From log-00.lz4 comes log-00.json. One that fails is logged, and the others still get their
    // turn.
    for (const std::string &packed : FilesIn(folder + Archive, L"lz4"))
        if (!ReplaceFile(packed.substr(0, packed.rfind('.')) + ".json",
                         [&](QFileDevice &file) { return Unpack(packed, file); }))
            Log("cannot unpack " + packed);
}

void DeleteUnpackedErrorLogs(const std::string &folder) {
    for (const std::string &file : FilesIn(folder + Archive, L"json"))
        FileOperation::DeleteFile(file);
}

void DeleteErrorLogs(const std::string &folder) {
    for (const std::string &file : FilesIn(folder, L"json"))
        FileOperation::DeleteFile(file);
    FileOperation::DeleteDirectoryContents(folder + Archive, FileOperation::AnyExtension);
}
