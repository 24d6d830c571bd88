/*
 * Imports a set of files in two stages: the base class copies each to its destination with ".new"
 * added, and once all copies are there, they are renamed and the volume is synced. If a step
 * fails, the remaining copies are deleted and the result is false.
 */
#include "files/supplies/SupplyImporter.h"

#include "common/ReplaceFile.h"
#include "engine/FileOperation.h"

bool SupplyImporter::ImportAll(const std::vector<ImportFileDetails> &files) {
    const auto copyOf = [](const ImportFileDetails &file) { return file.destination + L".new"; };
    std::vector<ImportFileDetails> copies = files;
    for (ImportFileDetails &file : copies)
        file.destination = copyOf(file);
    // Each step runs only when the one before succeeded. The list must hold at least one file, as
    // the first names the volume to sync.
    const bool areInstalled =
        FileImporter::ImportAll(copies) &&
        std::ranges::all_of(files,
                            [&](const ImportFileDetails &file) {
                                return FileOperation::RenameFile(copyOf(file), file.destination);
                            }) &&
        // Once, so that a power cut finds all of them or none.
        SyncVolume(FilePath(files.front().destination).path);
    if (!areInstalled)
        for (const ImportFileDetails &file : copies)
            FileOperation::DeleteFile(file.destination);
    return areInstalled;
}
