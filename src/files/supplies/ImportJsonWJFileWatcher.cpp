#include "files/supplies/ImportJsonWJFileWatcher.h"

#include "FeatureNames.h"
#include "common/FileNames.h"
#include "media/WJJsonReader.h"

static std::wstring PathIn(const Bound<StringProperty> &property) {
    return StringOperation::WStringFromUtf8(property->GetValue());
}

ImportJsonWJFileWatcher::ImportJsonWJFileWatcher(const ModelSetup &setup)
    : ImportWJFileWatcher(setup),
      hasSecondary(Features::GetInstance()->Exists(FeatureNames::importAllJsonWJfiles)) {
    namespace General = Application::AppGeneral;
    importError = Bind(General::ErrorDuringImportJsonWJFile);
    percentDone = Bind(General::ImportJsonWJFilePercentDone);
    inProgress = Bind(General::ImportJsonWJFileInProgress);
    importComplete = Bind(General::ImportJsonWJFileComplete);
    filesAvailable = Bind(General::ImportJsonWJFilesAvailable);
    dataRevision = Bind(General::WJFileRevision);
    MakeImporter();
    const std::wstring folder = FileOperation::GetDirectory(PathIn(fileName));
    if (!folder.empty())
        FileOperation::MakeDirectory(folder);
}

bool ImportJsonWJFileWatcher::CheckWJFilesAvailable(const std::wstring &path,
                                                    std::uint32_t &revision, bool &available) {
    if (!FileOperation::Exists(path))
        return false;
    const WJJsonReader reader(path, WJJsonReader::HeaderOnly);
    if (!reader.IsLoaded() || (available && revision >= reader.GetFileVersion()))
        return false;
    revision = reader.GetFileVersion();
    available = true;
    return true;
}

std::optional<ImportWJFileWatcher::Source>
ImportJsonWJFileWatcher::FindNewer(const std::wstring &volume,
                                   const Bound<StringProperty> &installed, const Source &former) {
    const std::wstring name = FileOperation::GetFileName(PathIn(installed));
    Source source{FileOperation::AppendFileName(volume, name), former.revision};
    bool available = !former.path.empty();
    if (name.empty() || !CheckWJFilesAvailable(source.path, source.revision, available))
        return {};
    return source;
}

ImportWJFileWatcher::Source ImportJsonWJFileWatcher::FoundSecondary() const {
    const std::lock_guard lock(secondaryMutex);
    return secondary;
}

void ImportJsonWJFileWatcher::FindSecondary(Source newSource) {
    const std::lock_guard lock(secondaryMutex);
    secondary = std::move(newSource);
}

void ImportJsonWJFileWatcher::CheckWJFilesUSB(const std::wstring &volume) {
    // Whoever hears of the first file may import both at once.
    if (hasSecondary)
        if (auto newer = FindNewer(volume, secondaryFileName, FoundSecondary()))
            FindSecondary(std::move(*newer));
    if (auto newer = FindNewer(volume, fileName, Found()))
        Find(std::move(*newer));
}

void ImportJsonWJFileWatcher::RemoveWJFilesUSB(const std::wstring &volume) {
    if (IsOnVolume(FoundSecondary().path, volume))
        FindSecondary({});
    ImportWJFileWatcher::RemoveWJFilesUSB(volume);
}

std::vector<ImportFileDetails> ImportJsonWJFileWatcher::GetWJImportList() {
    std::vector<ImportFileDetails> files{Details(Found().path, PathIn(fileName))};
    if (const Source second = FoundSecondary(); !second.path.empty())
        files.push_back(Details(second.path, PathIn(secondaryFileName)));
    return files;
}
