#pragma once

#include "files/import/ImportFileDetails.h"

#include <vector>

/// Files that count only together: the copies lie beside the old files until the last one is there.
class InstallTogether : public ImportFileStrategy {
public:
    /// Lets the files come in this way.
    static void Prepare(std::vector<ImportFileDetails> &files);
    /// Copies that were not needed go.
    ~InstallTogether() override;

    bool Process(bool &addedToQueue) override;

private:
    std::vector<std::wstring> destinations;
};
