#pragma once

#include "files/import/ImportFileWatcher.h"

/// Pictures on USB volumes.
class ImportGraphicWatcher : public ImportFileWatcher {
public:
    explicit ImportGraphicWatcher(const ModelSetup &setup)
        : ImportFileWatcher(setup, AppSettings::ScriptingGraphicFilesExtension(),
                            AppSettings::UserGraphicsDir()) {
        namespace General = Application::AppGeneral;
        importError = Bind(Application::AppMessaging::ErrorDuringImportGraphics);
        percentDone = Bind(General::ImportGraphicFilesPercentDone);
        inProgress = Bind(General::ImportGraphicFilesInProgress);
        filesAvailable = Bind(General::ImportGraphicFilesAvailable);
        sortIndex = Bind(General::ImportGraphicFilesSortIndex);
        ImportWith<FileImporter>();
        FileOperation::MakeDirectory(AppSettings::UserGraphicsDir());
    }

    /// How pages show them; only pages know what the values mean.
    Bound<UInt32Property> view = Bind(Application::AppGeneral::ImportGraphicsView);
};
