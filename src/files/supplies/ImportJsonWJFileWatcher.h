#pragma once

#include "files/supplies/ImportWJFileWatcher.h"

/// Supply data in one file. Some printers have a second one for another resolution.
class ImportJsonWJFileWatcher : public ImportWJFileWatcher {
public:
    explicit ImportJsonWJFileWatcher(const ModelSetup &setup);

    std::vector<ImportFileDetails> GetWJImportList() override;
    void CheckWJFilesUSB(const std::wstring &volume) override;
    void RemoveWJFilesUSB(const std::wstring &volume) override;

    /// Whether the file is newer than the revision that is available; then both become its own.
    static bool CheckWJFilesAvailable(const std::wstring &path, std::uint32_t &revision,
                                      bool &available);

private:
    /// The file of the same name on the volume when it is newer.
    static std::optional<Source> FindNewer(const std::wstring &volume,
                                           const Bound<StringProperty> &installed,
                                           const Source &former);
    Source FoundSecondary() const;
    void FindSecondary(Source newSource);

    // The printer's own files.
    Bound<StringProperty> fileName = Bind(FirmwareDriver::General::WJFileName);
    Bound<StringProperty> secondaryFileName = Bind(FirmwareDriver::General::SecondaryWJFileName);
    const bool hasSecondary;
    mutable std::mutex secondaryMutex; ///< guards the source below
    Source secondary;
};
