#pragma once

#include "files/import/ImportGraphicWatcher.h"
#include "files/import/KQImportFilesPlugin.h"

/// The pictures on USB volumes for QML.
class KQImportGraphicsPlugin : public KQImportFilesPlugin {
    Q_OBJECT
    KQ_MODEL(KQImportGraphicsPlugin, ImportGraphicWatcher)
    KQ_MIRROR(uint, view, view)

public:
    explicit KQImportGraphicsPlugin(QObject *parent = nullptr) : KQImportFilesPlugin(parent) {
        lines.Add([](const auto &facade, const auto &) {
            KQImportFilesPlugin::ConnectModel(facade, facade->model.Get());
        });
    }
};
