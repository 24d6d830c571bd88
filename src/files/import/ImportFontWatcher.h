/*
 * Sets up the import of fonts: which files to look for, where they go, and which properties tell
 * of the progress. The constructor binds the properties before it makes the importer.
 */
#pragma once

#include "files/import/FontImporter.h"
#include "files/import/ImportFileWatcher.h"

/// Fonts on USB volumes.
class ImportFontWatcher : public ImportFileWatcher {
public:
    explicit ImportFontWatcher(const ModelSetup &setup)
        : ImportFileWatcher(setup, {AppSettings::ScriptingFontExtension()},
                            AppSettings::UserFontsDir()) {
        namespace General = Application::AppGeneral;
        importError = Bind(Application::AppMessaging::ErrorDuringImportFonts);
        percentDone = Bind(General::ImportFontFilesPercentDone);
        inProgress = Bind(General::ImportFontFilesInProgress);
        filesAvailable = Bind(General::ImportFontFilesAvailable);
        sortIndex = Bind(General::ImportFontFilesSortIndex);
        // Reads the three properties bound above, so it can't come earlier.
        ImportWith<FontImporter>();
        // The importer writes its copies straight into this folder, so it must be there before the
        // first import.
        FileOperation::MakeDirectory(AppSettings::UserFontsDir());
    }
};
