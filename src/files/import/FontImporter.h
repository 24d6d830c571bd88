#pragma once

#include "files/import/FileImporter.h"

/// Keeps the font that a new one replaces until the next start: labels may be using it.
class FontImporter : public FileImporter {
public:
    using FileImporter::FileImporter;

protected:
    bool ImportFile(const ImportFileDetails &file) override;
};
