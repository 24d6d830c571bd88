/*
 * Gives a font that is about to be replaced a second name, then lets FileImporter copy the new one
 * into its place. The old file lives on under that name, and if the import fails, the name is
 * removed again.
 */
#include "files/import/FontImporter.h"

#include "engine/FileOperation.h"
#include "files/DeletedFiles.h"

#include <filesystem>

bool FontImporter::ImportFile(const ImportFileDetails &file) {
    const std::wstring former =
        DeletedFiles::NameFor(file.destination, FileOperation::GetDirectory(file.destination));
    const bool replaces = FileOperation::Exists(file.destination);
    // A second name for it, so that there is a font at each moment.
    std::error_code error;
    if (replaces)
        std::filesystem::create_hard_link(FilePath(file.destination).path, FilePath(former).path,
                                          error);
    // Also passed when nothing is replaced, as the error is then still clear.
    if (error)
        return false;
    const bool isImported = FileImporter::ImportFile(file);
    if (replaces && !isImported)
        FileOperation::DeleteFile(former);
    return isImported;
}
