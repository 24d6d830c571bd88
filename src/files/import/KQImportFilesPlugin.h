#pragma once

#include "files/KQFileList.h"
#include "files/import/ImportFileWatcher.h"
#include "property/Mirror.h"

/// The rows of a list of files on USB volumes.
class KQImportFilesObject : public KQFileRows {
    Q_OBJECT

public:
    using KQFileRows::KQFileRows;
};

/// The files of one kind on USB volumes, for QML. An import goes this way: choose files, ask
/// isImportFileExisting, and the user when that is true, then doImport.
class KQImportFilesPlugin : public KQFileList {
    Q_OBJECT
    KQ_MODEL(KQImportFilesPlugin, ImportFileWatcher)
    Q_PROPERTY(QString argsForPlugin MEMBER argsForPlugin NOTIFY argsForPluginChanged)
    Q_PROPERTY(bool filesAvailable READ AreFilesAvailable NOTIFY filesAvailableChanged)
    KQ_MIRROR(bool, importing, inProgress)
    KQ_MIRROR(int, percentDone, percentDone)

public:
    explicit KQImportFilesPlugin(QObject *parent = nullptr);

    std::shared_ptr<FileList> List() const override { return model.Get(); }
    QObject *object() override { return model.Get() ? &rows : nullptr; }
    bool AreFilesAvailable() { return numFiles() != 0; }
    void selectAllFiles() override;
    bool allFilesSelected() override { return rows.selectedItemsCount() == numFiles(); }
    bool hasImportError() override {
        return Mirror::Read(model, &ImportFileWatcher::importError, false);
    }

    Q_INVOKABLE bool isImportFileExisting();
    Q_INVOKABLE void doImport(bool overwriteFiles);

Q_SIGNALS:
    void argsForPluginChanged(QString argsForPlugin);
    void filesAvailableChanged(bool value);

public Q_SLOTS:
    void importComplete();
    /// Looks through all volumes.
    void refresh();

private:
    void FollowList();
    KQ_WATCH(filesAvailable, FollowList)

    QString argsForPlugin; ///< pages leave notes here for each other
    KQImportFilesObject rows{this};
};
