#include "files/supplies/ImportLegacyWJFileWatcher.h"

#include "media/JFileReader.h"
#include "media/WFileReader.h"

static constexpr wchar_t WFile[] = L"/VK455-W.bin", JFile[] = L"/VK455-J.csv";

ImportLegacyWJFileWatcher::ImportLegacyWJFileWatcher(const ModelSetup &setup)
    : ImportWJFileWatcher(setup) {
    namespace General = Application::AppGeneral;
    importError = Bind(General::ErrorDuringImportWJFiles);
    percentDone = Bind(General::ImportWJFilesPercentDone);
    inProgress = Bind(General::ImportWJFilesInProgress);
    importComplete = Bind(General::ImportWJFilesComplete);
    filesAvailable = Bind(General::ImportWJFilesAvailable);
    dataRevision = Bind(General::FileRevisionW);
    MakeImporter();
}

void ImportLegacyWJFileWatcher::CheckWJFilesUSB(const std::wstring &volume) {
    if (!FileOperation::Exists(volume + WFile) || !FileOperation::Exists(volume + JFile))
        return;
    const WFileReader media(volume + WFile);
    const JFileReader energies(volume + JFile);
    const Source former = Found();
    if (media.ReadSuccess() && energies.ReadSuccess() &&
        media.DataRevision() == energies.DataRevision() &&
        (former.path.empty() || media.DataRevision() > former.revision))
        Find({volume + WFile, media.DataRevision()});
}

std::vector<ImportFileDetails> ImportLegacyWJFileWatcher::GetWJImportList() {
    const std::wstring volume = FileOperation::GetDirectory(Found().path);
    const std::wstring folder = RootPath(std::wstring(L"/Store/Config"));
    return {Details(volume + WFile, folder + WFile), Details(volume + JFile, folder + JFile)};
}
