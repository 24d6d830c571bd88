/*
 * Passes deletion and selection on to the list that the model holds, and sends fileListChanged
 * after each of the two. Without a list they do nothing and send no signal.
 */
#include "files/KQFileManagerItems.h"

KQFileManagerItems::KQFileManagerItems(QObject *parent) : KQFileList(parent) {
    lines.Add([](const auto &facade, const auto &) { facade->TellAll(); });
}

uint KQFileManagerItems::deleteProgress() {
    return Mirror::Read(model, &FileObjectInterface::deleteProgress, maxDeleteProgress());
}

void KQFileManagerItems::removeFiles() {
    if (const auto list = model.Get()) {
        list->DeleteFiles();
        Q_EMIT fileListChanged();
    }
}

void KQFileManagerItems::selectAllFiles() {
    if (const auto list = model.Get()) {
        list->SelectAllFiles();
        Q_EMIT fileListChanged();
    }
}

#include "moc_KQFileManagerItems.cpp"
