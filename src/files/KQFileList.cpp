#include "files/KQFileList.h"

FileList::Entries KQFileList::Shown() const {
    const auto list = List();
    return list ? list->Shown() : FileList::Entries();
}

void KQFileList::TellAll() {
    Q_EMIT fileListChanged();
    Q_EMIT sortByIndexChanged();
    Q_EMIT deleteProgressChanged();
}

uint KQFileList::sortByIndex() {
    const auto list = List();
    return list ? list->sortIndex->GetValue() : 0;
}

void KQFileList::setSortByIndex(uint index) {
    const auto list = List();
    if (!list || list->sortIndex->GetValue() == index)
        return;
    list->sortIndex->SetValue(index);
    Q_EMIT sortByIndexChanged();
}

void KQFileList::sortFiles(uint sortby) {
    const auto list = List();
    if (!list || sortby > FileListerFileEntry::DateDescending)
        return;
    list->SortFiles(FileListerFileEntry::CompareFunction(sortby));
    Q_EMIT fileListChanged();
}

void KQFileList::searchFiles(QString pattern) {
    if (const auto list = List()) {
        list->SearchFiles(pattern.toStdWString());
        list->UseSearchResults(true);
        Q_EMIT fileListChanged();
    }
}

void KQFileList::searchCleared() {
    if (const auto list = List()) {
        list->UseSearchResults(false);
        Q_EMIT fileListChanged();
    }
}

void KQFileList::selected(int i, bool value) {
    const auto list = List();
    if (const auto file = list && i >= 0 ? list->At(static_cast<std::size_t>(i)) : nullptr)
        file->selected = value;
    Q_EMIT fileListChanged();
}

void KQFileList::clearAllSelection() {
    for (const auto &file : Shown())
        file->selected = false;
    Q_EMIT fileListChanged();
}

std::shared_ptr<const FileListerFileEntry> KQFileRows::FileAt(int i) const {
    static const auto none = std::make_shared<FileListerFileEntry>();
    const auto list = facade.List();
    const auto file = list && i >= 0 ? list->At(static_cast<std::size_t>(i)) : nullptr;
    return file ? file : none;
}

QString KQFileRows::fileNameAt(int i) { return QString::fromStdWString(FileAt(i)->name); }

QString KQFileRows::creationDateAt(int i) {
    const auto file = FileAt(i);
    return file->path.empty() ? QString() : QString::fromStdString(file->CreationDateTimeString());
}

bool KQFileRows::selected(int i) { return FileAt(i)->selected; }

QString KQFileRows::thumbnailAt(int i) { return QString::fromStdWString(FileAt(i)->path); }

static bool IsChosen(const std::shared_ptr<FileListerFileEntry> &file) { return file->selected; }

uint KQFileRows::selectedItemsCount() {
    return static_cast<uint>(std::ranges::count_if(facade.Shown(), IsChosen));
}

int KQFileRows::fileIndexAtFirstSelection() {
    const auto files = facade.Shown();
    const auto first = std::ranges::find_if(files, IsChosen);
    return first == files.end() ? -1 : static_cast<int>(first - files.begin());
}
