#pragma once

#include "files/supplies/ImportWJFileWatcher.h"

/// Supply data in the older form: a W file and a J file of the same revision.
class ImportLegacyWJFileWatcher : public ImportWJFileWatcher {
public:
    explicit ImportLegacyWJFileWatcher(const ModelSetup &setup);

    std::vector<ImportFileDetails> GetWJImportList() override;
    void CheckWJFilesUSB(const std::wstring &volume) override;
};
