#pragma once

#include "files/import/FileImporter.h"

/// Imports files that count only together: the copies lie beside the old files until the last one
/// is there.
class SupplyImporter : public FileImporter {
public:
    using FileImporter::FileImporter;

protected:
    bool ImportAll(const std::vector<ImportFileDetails> &files) override;
};
