/*
 * Shows the user's pictures to QML. Once a model is there, the constructor's function hands it to
 * the base class and then calls refresh, which reads the folder anew.
 */
#pragma once

#include "files/GraphicFileInterface.h"
#include "files/KQFileManagerItems.h"

/// The user's pictures for QML.
class KQGraphics : public KQFileManagerItems {
    Q_OBJECT
    KQ_MODEL(KQGraphics, GraphicFileInterface)
    KQ_MIRROR(uint, viewMode, viewMode)

public:
    explicit KQGraphics(QObject *parent = nullptr) : KQFileManagerItems(parent) {
        lines.Add([](const auto &facade, const auto &) {
            // Comes before refresh: the base class has a model of its own, and its removeFiles and
            // selectAllFiles work on that one.
            KQFileManagerItems::ConnectModel(facade, facade->model.Get());
            facade->refresh();
        });
    }

public Q_SLOTS:
    void refresh() {
        if (const auto list = model.Get()) {
            list->Show(list->All(),
                       FileList::FindFiles(list->GetFileDirectory(),
                                           AppSettings::ScriptingGraphicFilesExtension(), true));
            Q_EMIT fileListChanged();
        }
    }
};
