#include "files/import/KQImportFilesPlugin.h"

KQImportFilesPlugin::KQImportFilesPlugin(QObject *parent) : KQFileList(parent) {
    lines.Add([](const auto &facade, const auto &) {
        facade->TellAll();
        Q_EMIT facade->filesAvailableChanged(facade->AreFilesAvailable());
    });
}

void KQImportFilesPlugin::FollowList() {
    Q_EMIT filesAvailableChanged(AreFilesAvailable());
    Q_EMIT fileListChanged();
}

void KQImportFilesPlugin::selectAllFiles() {
    if (const auto watcher = model.Get()) {
        watcher->SelectAll();
        Q_EMIT fileListChanged();
    }
}

bool KQImportFilesPlugin::isImportFileExisting() {
    const auto watcher = model.Get();
    return watcher && watcher->IsImportFileExisting();
}

void KQImportFilesPlugin::doImport(bool overwriteFiles) {
    if (const auto watcher = model.Get())
        watcher->StartImporting(overwriteFiles);
}

void KQImportFilesPlugin::importComplete() {
    if (const auto watcher = model.Get())
        watcher->ImportComplete();
}

void KQImportFilesPlugin::refresh() {
    if (const auto watcher = model.Get())
        watcher->UpdateFileList();
}

#include "moc_KQImportFilesPlugin.cpp"
