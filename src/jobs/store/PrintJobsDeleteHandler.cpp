#include "jobs/store/PrintJobsDeleteHandler.h"

#include "common/FileNames.h"
#include "common/ReplaceFile.h"
#include "core/PrinterIF.h"
#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/StringOperation.h"

#include <filesystem>
#include <set>

PrintJobsDeleteHandler::PrintJobsDeleteHandler(ThreadFactory &threadFactory,
                                               std::shared_ptr<UInt32Property> progress)
    : progress(std::move(progress)), deletions(threadFactory) {}

void PrintJobsDeleteHandler::MovePathToDelete(const std::vector<std::wstring> &paths) {
    {
        const std::lock_guard lock(mutex);
        waiting.insert(waiting.end(), paths.begin(), paths.end());
    }
    progress->SetValue(0);
    tasks.Post([this, paths] { MoveAll(paths); });
}

std::unordered_set<std::wstring> PrintJobsDeleteHandler::GetWaitingPaths() const {
    const std::lock_guard lock(mutex);
    return {waiting.begin(), waiting.end()};
}

void PrintJobsDeleteHandler::MoveAll(const std::vector<std::wstring> &paths) {
    const std::size_t steps = 2 * paths.size();
    std::size_t done = 0;
    const auto tell = [&] { progress->SetValue(static_cast<std::uint32_t>(100 * done / steps)); };
    for (const std::wstring &path : paths) {
        if (!FileOperation::IsDirectory(path) ||
            FileOperation::DeleteFile(path + JobFileSystemStrings::TransferDonePathName))
            ++done;
        tell();
    }
    for (const std::wstring &path : paths) {
        Move(path);
        {
            const std::lock_guard lock(mutex);
            waiting.pop_front();
        }
        if (++done < steps)
            tell();
    }
    // A power cut, or a stick that is pulled out, would bring them back.
    std::set<std::wstring> stores;
    for (const std::wstring &path : paths)
        stores.insert(FileOperation::GetDirectory(path));
    for (const std::wstring &store : stores)
        SyncFile(FilePath(store).path);
    progress->SetValue(100);
}

void PrintJobsDeleteHandler::MovePathToDelete(const std::wstring &path) {
    Move(path);
    // As for several: else a power cut would bring it back.
    tasks.Post([path] { SyncFile(FilePath(FileOperation::GetDirectory(path)).path); });
}

void PrintJobsDeleteHandler::Move(const std::wstring &path) {
    if (!FileOperation::IsDirectory(path)) {
        FileOperation::DeleteFile(path);
        return;
    }
    // The folder's name may be as long as names can be.
    static constexpr std::size_t KeptName = 50;
    const std::wstring name = FileOperation::GetFileName(path).substr(0, KeptName);
    const std::wstring deleted = GetDeletedJobsPath(path);
    const std::wstring destination =
        FileOperation::AppendFileName(deleted, name + PrinterIF::GetCurrentTimeString());
    // Alone: with the folder above it a volume would seem to be there that has just gone.
    std::error_code error;
    std::filesystem::create_directory(FilePath(deleted).path, error);
    if (FileOperation::MoveDirectory(path, destination))
        return AddDirectory(destination);
    // On a full disk there may be no room for the folder of deleted jobs.
    FileOperation::DeleteFile(path + JobFileSystemStrings::TransferDonePathName);
    AddDirectory(path);
}

bool PrintJobsDeleteHandler::IsUnpacked(const std::wstring &folder) {
    const std::wstring unpacked =
        StringOperation::WStringFromUtf8(JobFileSystemStrings::InternalJobProcessingTempFolder);
    return FileOperation::GetDirectory(folder) == unpacked &&
           IsPlainFileName(FileOperation::GetFileName(folder));
}

void PrintJobsDeleteHandler::DeleteUnpacked(const std::wstring &folder) {
    if (IsUnpacked(folder))
        Move(folder);
}

void PrintJobsDeleteHandler::AddDirectory(const std::wstring &folder) {
    deletions.AddDirectory(folder);
}

void PrintJobsDeleteHandler::ScanDirectory(const std::wstring &folder) {
    for (const std::wstring &path : FileOperation::EnumerateDirectories(folder))
        AddDirectory(path);
}

std::wstring PrintJobsDeleteHandler::GetDeletedJobsPath(const std::wstring &path) {
    return L"/" + FileOperation::GetMountPoint(path) + L"/" + DeletedJobsDirectory;
}
