/*
 * Keeps the list of importable files on the USB volumes up to date and hands the chosen ones to
 * the importer. Mounting a volume leads to a new search, any other status takes its files off the
 * list. An import takes two calls: IsImportFileExisting sorts the chosen files into new and
 * clashing ones, and StartImporting uses these two lists.
 */
#include "files/import/ImportFileWatcher.h"

#include "common/FileNames.h"

#include <set>

void ImportFileWatcher::MSDNotificationCallback(const std::wstring &volume,
                                                MSDMonitor::MSDStatus status) {
    if (status != MSDMonitor::Mounted)
        RemoveFileList(volume);
    else if (!anyImport->GetValue())
        UpdateFileList();
}

void ImportFileWatcher::UpdateFileList() {
    const Entries before = All();
    Entries found;
    for (const std::wstring &volume : AppSettings::GetAllUsbVolumes())
        std::ranges::remove_copy_if(
            FindFiles(volume, extensions, true), std::back_inserter(found),
            [&](const auto &file) { return IsHiddenOnVolume(file->path, volume); });
    Show(before, std::move(found));
    filesAvailable->SetValue(true);
}

void ImportFileWatcher::RemoveFileList(const std::wstring &volume) {
    const auto isGone = [&](const auto &file) { return IsOnVolume(file->path, volume); };
    {
        const std::lock_guard lock(mutex);
        std::erase_if(files, isGone);
        std::erase_if(searchResults, isGone);
    }
    // Fires after the lock is released, so that whoever follows it can read the list.
    filesAvailable->SetValue(true);
}

void ImportFileWatcher::SelectAll() {
    for (const auto &file : Shown())
        file->selected = true;
}

void ImportFileWatcher::SortPathFileNames(unsigned char index) {
    SortFiles(FileListerFileEntry::CompareFunction(index));
}

std::wstring ImportFileWatcher::GetDestinationFileName(const std::wstring &source) const {
    return FileOperation::AppendFileName(destination, FileOperation::GetFileName(source));
}

// Takes the full path that GetDestinationFileName made, not that of the source.
bool ImportFileWatcher::IsFileInDestinationPath(const std::wstring &path) const {
    return FileOperation::Exists(path);
}

bool ImportFileWatcher::IsImportFileExisting() {
    newFiles.clear();
    clashingFiles.clear();
    std::set<std::wstring> names;
    for (const auto &file : Shown()) {
        if (!file->selected)
            continue;
        const std::wstring copy = GetDestinationFileName(file->path);
        // Two chosen files of one name clash even if the printer has neither: the first counts as
        // new, the second as clashing.
        const bool isTaken = IsFileInDestinationPath(copy) || !names.insert(file->name).second;
        (isTaken ? clashingFiles : newFiles).push_back({file->path, copy, file->size});
    }
    return !clashingFiles.empty();
}

void ImportFileWatcher::StartImporting(bool overwriteFiles) {
    // The clashing files come last, so of two with one name the later one stays when overwriting
    // is wanted.
    std::vector<ImportFileDetails> chosen = newFiles;
    if (overwriteFiles)
        chosen.insert(chosen.end(), clashingFiles.begin(), clashingFiles.end());
    importer->ImportFiles(std::move(chosen));
}
