/*
 * Lists the fonts of the system's and the user's folder, one file for each family, and makes them
 * known to Qt and the print engine. UpdateFontsList does the work and gets each family's name from
 * FamilyOf, which registers the file with Qt on the way. It runs again after files are removed, so
 * that the published names follow the folders.
 */
#include "files/KQFonts.h"

#include "engine/UdfFont.h"
#include "engine/UdfSerializer.h"

#include <QFontDatabase>

KQFonts::KQFonts(QObject *parent) : KQFileManagerItems(parent) {
    lines.Add([](const auto &facade, const auto &) {
        KQFileManagerItems::ConnectModel(facade, facade->model.Get());
        facade->UpdateFontsList();
    });
}

void KQFonts::removeFiles() {
    KQFileManagerItems::removeFiles();
    UpdateFontsList();
}

// The key is path and modification time. An unchanged file is thus registered with Qt once, while
// a new file under an old path is registered again. An unreadable time gives an error code instead
// of an exception.
std::string KQFonts::FamilyOf(const std::wstring &path) {
    std::error_code error;
    const Version version(path, std::filesystem::last_write_time(FilePath(path).path, error));
    const std::lock_guard lock(mutex);
    const auto [known, isNew] = families.try_emplace(version);
    if (isNew) {
        const int font = QFontDatabase::addApplicationFont(QString::fromStdWString(path));
        // For a file that Qt can't load the list of families is empty, and so is the name. That
        // result is kept too, so the file isn't tried again until its time changes.
        const std::string family =
            QFontDatabase::applicationFontFamilies(font).value(0).toStdString();
        const auto &names = PrintEngine::UDF::UdfFont::GetFontMap();
        const auto name = names.find(family);
        known->second = name == names.end() ? family : name->second;
    }
    return known->second;
}

void KQFonts::UpdateFontsList() {
    const auto list = model.Get();
    if (!list)
        return;
    const auto before = list->All();
    std::map<std::string, std::wstring> fonts;
    // The printer's own come first: they take the place of the user's.
    for (const std::wstring &folder : {AppSettings::SystemFontsDir(), AppSettings::UserFontsDir()})
        for (const std::wstring &name :
             FileOperation::DirectoryListing(folder, AppSettings::ScriptingFontExtension())) {
            const std::wstring path = FileOperation::AppendFileName(folder, name);
            // The first file of a family takes the place in the map. If both folders hold a font
            // of one family, the system's is listed and the user's is marked for deletion. A file
            // without a family is neither listed nor marked.
            const std::string family = FamilyOf(path);
            if (!family.empty() && !fonts.emplace(family, path).second)
                list->MarkFileToDelete(path);
        }

    FileList::Entries found;
    std::vector<std::string> names;
    std::string text;
    for (const auto &[family, path] : fonts) {
        found.push_back(FontsInterface::FontFile(path, StringOperation::WStringFromUtf8(family)));
        names.push_back(family);
        text += (text.empty() ? "" : ",") + family;
    }
    list->Show(before, std::move(found));
    list->printerFonts->SetValue(text);
    PrintEngine::UDF::UdfSerializer::SetAvailableFonts(names);
    Q_EMIT fileListChanged();
}

#include "moc_KQFonts.cpp"
