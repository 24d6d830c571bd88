#pragma once

#include <QObject>

/// A list of files for QML. Indices count in the view that is shown.
class KQFileListerFilesContainer : public QObject {
    Q_OBJECT
    Q_PROPERTY(uint numFiles READ numFiles NOTIFY fileListChanged)
    Q_PROPERTY(QObject *object READ object NOTIFY fileListChanged)
    Q_PROPERTY(uint sortByIndex READ sortByIndex WRITE setSortByIndex NOTIFY sortByIndexChanged)
    Q_PROPERTY(uint deleteProgress READ deleteProgress NOTIFY deleteProgressChanged)

public:
    using QObject::QObject;

    virtual uint numFiles() = 0;
    /// Tells about each row, a KQFileListerFileEntry.
    virtual QObject *object() = 0;
    virtual uint sortByIndex() = 0;
    /// The list is sorted by sortFiles alone.
    virtual void setSortByIndex(uint index) = 0;
    /// Percent; 100 while nothing is deleted.
    virtual uint deleteProgress() { return 100; }
    Q_INVOKABLE virtual bool allFilesSelected() = 0;

Q_SIGNALS:
    void fileListChanged();
    void sortByIndexChanged();
    void deleteProgressChanged();

public Q_SLOTS:
    virtual void sortFiles(uint sortby) = 0;
    virtual void searchFiles(QString pattern) = 0;
    virtual void removeFiles() {}
    virtual void searchCleared() = 0;
    virtual void selected(int i, bool value) = 0;
    virtual void clearAllSelection() = 0;
    virtual void selectAllFiles() = 0;
    virtual bool hasImportError() { return false; }
};
