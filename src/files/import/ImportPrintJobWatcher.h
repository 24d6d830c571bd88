#pragma once

#include "engine/PlatformStrings.h"
#include "files/import/ImportFileWatcher.h"

/// Print files on USB volumes. The printer itself makes stored jobs of them.
class ImportPrintJobWatcher : public ImportFileWatcher {
public:
    explicit ImportPrintJobWatcher(const ModelSetup &setup)
        : ImportFileWatcher(setup, {AppSettings::PrnExtension()},
                            PlatformStrings::ComponentPaths::JobHandler) {
        namespace General = Application::AppGeneral;
        importError = Bind(Application::AppMessaging::PrintJobImportError);
        percentDone = Bind(General::ImportPrintJobFilesPercentDone);
        inProgress = Bind(General::ImportPrintJobFilesInProgress);
        filesAvailable = Bind(General::ImportPrintJobFilesAvailable);
        sortIndex = Bind(General::ImportPrintJobFilesSortIndex);
        ImportWith<FileImporter>();
    }

    std::wstring GetDestinationFileName(const std::wstring &) const override {
        return PlatformStrings::ComponentPaths::JobHandler;
    }
    bool IsFileInDestinationPath(const std::wstring &) const override { return false; }
};
