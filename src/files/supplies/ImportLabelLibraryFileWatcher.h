#pragma once

#include "files/supplies/ImportWJFileWatcher.h"

/// Label libraries: archives with supply data and further files about labels. The one with the
/// highest number in its name is unpacked as soon as its volume is there.
class ImportLabelLibraryFileWatcher : public ImportWJFileWatcher {
public:
    explicit ImportLabelLibraryFileWatcher(const ModelSetup &setup);

    std::vector<ImportFileDetails> GetWJImportList() override;
    void CheckWJFilesUSB(const std::wstring &volume) override;
    void RemoveWJFilesUSB(const std::wstring &volume) override;

private:
    std::wstring InstalledFile() const;

    Bound<StringProperty> fileName = Bind(FirmwareDriver::General::WJFileName);
};
