#pragma once

#include "engine/FileOperation.h"
#include "engine/StringOperation.h"
#include "files/import/FileImporter.h"
#include "files/import/VolumeWatchers.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// Newer data about labels and ribbons on USB volumes, and their import over those of the printer.
class ImportWJFileWatcher : public PrinterModel {
public:
    /// Looks at the volumes that are there, and from then on at those that come and go.
    template <typename Watcher> static std::shared_ptr<Watcher> Create(const ModelSetup &setup) {
        auto watcher = std::make_shared<Watcher>(setup);
        for (const std::wstring &volume : AppSettings::GetAllUsbVolumes())
            watcher->CheckWJFilesUSB(volume);
        FollowVolumes(setup, watcher);
        return watcher;
    }
    virtual ~ImportWJFileWatcher() = default;

    // Bound by the derived class.
    Bound<BoolProperty> importError;
    Bound<UInt32Property> percentDone;
    Bound<BoolProperty> inProgress;
    Bound<BoolProperty> importComplete; ///< stays until a page takes it back
    Bound<BoolProperty> filesAvailable;
    Bound<UInt32Property> dataRevision; ///< of the files found; 0: none

    void MSDNotificationCallback(const std::wstring &volume, MSDMonitor::MSDStatus status);
    void StartImporting();

    virtual std::vector<ImportFileDetails> GetWJImportList() = 0;
    virtual void CheckWJFilesUSB(const std::wstring &volume) = 0;
    virtual void RemoveWJFilesUSB(const std::wstring &volume);

protected:
    /// A file on a volume with its revision.
    struct Source {
        std::wstring path; ///< empty: none
        std::uint32_t revision = 0;
    };

    explicit ImportWJFileWatcher(const ModelSetup &setup)
        : PrinterModel(setup.manager, setup.client), anyImport(setup.importFilesInProgress) {}

    /// After the properties are bound.
    void MakeImporter();
    Source Found() const;
    /// Tells the pages too.
    void Find(Source newSource);

    static ImportFileDetails Details(const std::wstring &source, const std::wstring &destination);

private:
    const std::shared_ptr<ReadOnlyAggregateBoolProperty> anyImport;
    /// Lets the printer read its files again.
    Bound<BoolProperty> fileUpdate = Bind(FirmwareDriver::SubstratePrinterProperties::FileUpdateWj);
    mutable std::mutex mutex; ///< guards the source
    Source source;
    std::shared_ptr<FileImporter> importer;
};
