#pragma once

#include "files/FileList.h"
#include "files/KQFileListerFileEntry.h"
#include "files/KQFileListerFilesContainer.h"

/// What all facades of a FileList do alike.
class KQFileList : public KQFileListerFilesContainer {
public:
    using KQFileListerFilesContainer::KQFileListerFilesContainer;

    /// Null until the facade is bound.
    virtual std::shared_ptr<FileList> List() const = 0;
    /// What its rows show; empty until it is bound.
    FileList::Entries Shown() const;

    uint numFiles() override { return static_cast<uint>(Shown().size()); }
    uint sortByIndex() override;
    void setSortByIndex(uint index) override;
    /// Sorts once; sortByIndex stays.
    void sortFiles(uint sortby) override;
    void searchFiles(QString pattern) override;
    void searchCleared() override;
    void selected(int i, bool value) override;
    void clearAllSelection() override;

protected:
    /// For the moment at which it is bound: a page may be open already.
    void TellAll();
};

/// The rows of such a facade.
class KQFileRows : public KQFileListerFileEntry {
public:
    explicit KQFileRows(KQFileList *facade) : KQFileListerFileEntry(facade), facade(*facade) {}

    QString fileNameAt(int i) override;
    QString creationDateAt(int i) override;
    bool selected(int i) override;
    /// The file itself.
    QString thumbnailAt(int i) override;
    uint selectedItemsCount() override;
    QString fileNameAtFirstSelection() override { return fileNameAt(fileIndexAtFirstSelection()); }
    int fileIndexAtFirstSelection() override;

private:
    /// An empty one outside the list.
    std::shared_ptr<const FileListerFileEntry> FileAt(int i) const;

    const KQFileList &facade;
};
