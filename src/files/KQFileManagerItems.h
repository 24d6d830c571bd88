/*
 * Joins a list of files with its rows: calls go to the model's list, while rows answers which
 * files are locked, selected or selectable. The rows keep a reference to the model of this object,
 * so both must live equally long.
 */
#pragma once

#include "files/KQFileObject.h"

/// The user's files of one kind on the printer, for QML.
class KQFileManagerItems : public KQFileList {
    Q_OBJECT
    KQ_MODEL(KQFileManagerItems, FileObjectInterface)

public:
    explicit KQFileManagerItems(QObject *parent = nullptr);

    std::shared_ptr<FileList> List() const override { return model.Get(); }
    QObject *object() override { return model.Get() ? &rows : nullptr; }
    uint deleteProgress() override;
    void removeFiles() override;
    void selectAllFiles() override;
    /// All that may be deleted.
    bool allFilesSelected() override { return rows.selectedItemsCount() == numSelectableFiles(); }

    Q_INVOKABLE uint maxDeleteProgress() const { return FileObjectInterface::DeleteProgressFinal; }
    // Counts only shown files that may be deleted: with five shown and two of them locked,
    // allFilesSelected is true at three selected.
    Q_INVOKABLE uint numSelectableFiles() const { return rows.numSelectableItems(); }

private:
    void FollowDeletion() { Q_EMIT deleteProgressChanged(); }
    KQ_WATCH(deleteProgress, FollowDeletion)

    KQFileObject rows{model, this};
};
