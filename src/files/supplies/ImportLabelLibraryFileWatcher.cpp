#include "files/supplies/ImportLabelLibraryFileWatcher.h"

#include "common/FileNames.h"
#include "core/platform/TarOperations.h"
#include "engine/JobFileSystemStrings.h"
#include "media/WJJsonReader.h"

#include <QRegularExpression>

static constexpr wchar_t LabelLibraryFileExt[] = L"pll";
static constexpr wchar_t LabelData[] = L"IppData";

/// Nothing for other files.
static std::optional<std::uint32_t> NumberOf(const std::wstring &archive) {
    static const QRegularExpression pattern(R"(^R6150-(\d+)\.pll\z)");
    bool isNumber = false;
    const std::uint32_t number =
        pattern.match(QString::fromStdWString(archive)).captured(1).toUInt(&isNumber);
    return isNumber ? std::optional(number) : std::nullopt;
}

/// Where an archive is unpacked.
static std::wstring FolderOf(const std::wstring &archive) {
    return FileOperation::AppendFileName(
        StringOperation::WStringFromUtf8(JobFileSystemStrings::Temp),
        FileOperation::GetFileNameWithoutExtension(FileOperation::GetFileName(archive)));
}
static std::wstring PackageOf(const std::wstring &archive) {
    return FileOperation::AppendFileName(FolderOf(archive), L"WJPackage");
}

/// An earlier run may have ended before its volume was gone.
static void DeleteUnpacked() {
    for (const std::wstring &folder :
         FileOperation::EnumerateDirectories(JobFileSystemStrings::Temp))
        if (NumberOf(FileOperation::GetFileName(folder) + L"." + LabelLibraryFileExt))
            FileOperation::DeleteDirectory(folder, true, {});
}

ImportLabelLibraryFileWatcher::ImportLabelLibraryFileWatcher(const ModelSetup &setup)
    : ImportWJFileWatcher(setup) {
    namespace General = Application::AppGeneral;
    importError = Bind(General::ErrorDuringImportLabelLibraryFile);
    percentDone = Bind(General::ImportLabelLibraryFilePercentDone);
    inProgress = Bind(General::ImportLabelLibraryFileInProgress);
    importComplete = Bind(General::ImportLabelLibraryFileComplete);
    filesAvailable = Bind(General::ImportLabelLibraryFilesAvailable);
    dataRevision = Bind(General::LabelLibraryFileRevision);
    MakeImporter();
    DeleteUnpacked();
    const std::wstring folder = FileOperation::GetDirectory(InstalledFile());
    if (!folder.empty())
        FileOperation::MakeDirectory(FileOperation::AppendFileName(folder, LabelData));
}

std::wstring ImportLabelLibraryFileWatcher::InstalledFile() const {
    return StringOperation::WStringFromUtf8(fileName->GetValue());
}

void ImportLabelLibraryFileWatcher::CheckWJFilesUSB(const std::wstring &volume) {
    const Source former = Found();
    std::uint32_t highest = former.revision;
    std::wstring best;
    for (const std::wstring &name : FileOperation::DirectoryListing(volume, LabelLibraryFileExt))
        if (const auto number = NumberOf(name); number && *number > highest) {
            highest = *number;
            best = name;
        }
    if (best.empty())
        return;

    static constexpr unsigned Patience = 20'000;
    const std::wstring archive = FileOperation::AppendFileName(volume, best);
    const std::wstring folder = FolderOf(archive);
    FileOperation::DeleteDirectory(folder, true, {}); // from an archive of the same name
    if (TarOperations::TarExtract(StringOperation::WStringToUtf8(archive),
                                  StringOperation::WStringToUtf8(folder), Patience)) {
        const WJJsonReader reader(
            FileOperation::AppendFileName(PackageOf(archive),
                                          FileOperation::GetFileName(InstalledFile())),
            WJJsonReader::HeaderOnly);
        if (reader.IsLoaded()) {
            Find({archive, reader.GetFileVersion()});
            if (!former.path.empty() && FolderOf(former.path) != folder)
                FileOperation::DeleteDirectory(FolderOf(former.path), true, {});
            return;
        }
    }
    FileOperation::DeleteDirectory(folder, true, {});
}

void ImportLabelLibraryFileWatcher::RemoveWJFilesUSB(const std::wstring &volume) {
    const std::wstring archive = Found().path;
    ImportWJFileWatcher::RemoveWJFilesUSB(volume);
    if (IsOnVolume(archive, volume))
        FileOperation::DeleteDirectory(FolderOf(archive), true, {});
}

std::vector<ImportFileDetails> ImportLabelLibraryFileWatcher::GetWJImportList() {
    const std::wstring package = PackageOf(Found().path), installed = InstalledFile();
    std::vector<ImportFileDetails> files{Details(
        FileOperation::AppendFileName(package, FileOperation::GetFileName(installed)), installed)};
    const std::wstring from = FileOperation::AppendFileName(package, LabelData),
                       to = FileOperation::AppendFileName(FileOperation::GetDirectory(installed),
                                                          LabelData);
    for (const std::wstring &name : FileOperation::DirectoryListing(from))
        if (const std::wstring file = FileOperation::AppendFileName(from, name);
            !FileOperation::IsDirectory(file))
            files.push_back(Details(file, FileOperation::AppendFileName(to, name)));
    return files;
}
