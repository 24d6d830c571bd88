#pragma once

#include "files/FileList.h"
#include "files/import/FileImporter.h"
#include "files/import/VolumeWatchers.h"
#include "properties/Application.h"

/// The files of one kind on the USB volumes, and their import into the printer.
class ImportFileWatcher : public FileList {
public:
    /// Lists what is there, and from then on what comes and goes.
    template <typename Watcher> static std::shared_ptr<Watcher> Create(const ModelSetup &setup) {
        auto watcher = std::make_shared<Watcher>(setup);
        watcher->UpdateFileList();
        FollowVolumes(setup, watcher);
        return watcher;
    }
    virtual ~ImportFileWatcher() = default;

    // Bound by the derived class.
    Bound<BoolProperty> importError;
    Bound<UInt32Property> percentDone;
    Bound<BoolProperty> inProgress;
    Bound<TriggerProperty> filesAvailable; ///< fires after each change of the list

    void MSDNotificationCallback(const std::wstring &volume, MSDMonitor::MSDStatus status);
    /// Looks through all volumes.
    void UpdateFileList();
    void RemoveFileList(const std::wstring &volume);

    /// Chooses all files of the view.
    void SelectAll();
    /// Sorts the view; 0 to 3.
    void SortPathFileNames(unsigned char index);

    /// Whether a chosen file would take the place of another one, on the printer or among those
    /// chosen before it. Comes before StartImporting.
    bool IsImportFileExisting();
    /// Imports the chosen files; those that take another one's place only when that is wanted.
    void StartImporting(bool overwriteFiles);
    virtual void ImportComplete() {}

    virtual std::wstring GetDestinationFileName(const std::wstring &source) const;
    virtual bool IsFileInDestinationPath(const std::wstring &path) const;

protected:
    ImportFileWatcher(const ModelSetup &setup, FileOperation::Names extensions,
                      std::wstring destination)
        : FileList(setup.manager, setup.client), anyImport(setup.importFilesInProgress),
          extensions(std::move(extensions)), destination(std::move(destination)) {}

    /// After the properties are bound.
    template <typename Importer> void ImportWith() {
        importer = TaskQueue::Hold(new Importer(percentDone->WorkingProperty(),
                                                inProgress->WorkingProperty(),
                                                importError->WorkingProperty(), anyImport));
    }

private:
    const std::shared_ptr<ReadOnlyAggregateBoolProperty> anyImport;
    const FileOperation::Names extensions;
    const std::wstring destination;
    std::shared_ptr<FileImporter> importer;
    std::vector<ImportFileDetails> newFiles;      ///< what was chosen
    std::vector<ImportFileDetails> clashingFiles; ///< those in whose place there is one
};
