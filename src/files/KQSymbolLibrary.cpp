/*
 * Answers questions about the user's graphics folder by listing it anew at each call; nothing is
 * kept in between. An index is a place in that listing, so it holds only as long as the folder
 * doesn't change.
 */
#include "files/KQSymbolLibrary.h"

#include "engine/FileOperation.h"
#include "property/AppSettings.h"

// An empty category gives the graphics folder itself, whose entries are the categories.
static QString FolderOf(const QString &category) {
    return QString::fromStdWString(AppSettings::UserGraphicsDir()) + "/" + category;
}

// With three names the indexes 0 to 2 give a name; -1 and 3 give an empty text.
static QString NameIn(const QString &folder, int index) {
    const auto names = FileOperation::DirectoryListing(folder.toStdWString());
    return index >= 0 && static_cast<std::size_t>(index) < names.size()
               ? QString::fromStdWString(names[static_cast<std::size_t>(index)])
               : QString();
}

static uint CountIn(const QString &folder) {
    return static_cast<uint>(FileOperation::DirectoryListing(folder.toStdWString()).size());
}

uint KQSymbolLibrary::NumCategories() const { return CountIn(FolderOf("")); }

QString KQSymbolLibrary::getCategoryName(int categoryIndex) const {
    return NameIn(FolderOf(""), categoryIndex);
}

uint KQSymbolLibrary::getNumberOfSymbolsInCategory(const QString &categoryName) const {
    return CountIn(FolderOf(categoryName));
}

QString KQSymbolLibrary::getSymbolName(const QString &categoryName, int symbolIndex) const {
    return NameIn(FolderOf(categoryName), symbolIndex);
}

QString KQSymbolLibrary::getSymbolFullPath(const QString &categoryName, int symbolIndex) const {
    const QString name = getSymbolName(categoryName, symbolIndex);
    // An empty name is handed on as it is, or else the path of the folder would pass for that of a
    // symbol.
    return name.isEmpty() ? name : FolderOf(categoryName) + "/" + name;
}

bool KQSymbolLibrary::isUserGraphic(const QString &categoryName, int symbolIndex) const {
    return FileOperation::GetFileExtension(
               getSymbolName(categoryName, symbolIndex).toStdWString()) != L"smb";
}

#include "moc_KQSymbolLibrary.cpp"
