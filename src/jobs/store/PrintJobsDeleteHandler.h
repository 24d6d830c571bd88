#pragma once

#include "core/platform/FileDeleteHandler.h"
#include "property/NumberProperty.h"

#include <deque>
#include <mutex>
#include <unordered_set>

/// Deletes jobs without making anybody wait. A folder loses its marker first, so that it is no job
/// any more, then moves into the folder "DeletedJobs" of its volume, where it is deleted. It is
/// made with TaskQueue::Hold.
class PrintJobsDeleteHandler {
public:
    static inline const std::wstring DeletedJobsDirectory = L"DeletedJobs";

    /// The progress in percent is that of the last call for several paths.
    PrintJobsDeleteHandler(ThreadFactory &threadFactory, std::shared_ptr<UInt32Property> progress);

    /// Deletes in the background.
    void MovePathToDelete(const std::vector<std::wstring> &paths);
    /// Returns when the file is deleted or the folder has moved away.
    void MovePathToDelete(const std::wstring &path);
    /// The same for a job that was unpacked or made for one print. Any other stays.
    void DeleteUnpacked(const std::wstring &folder);
    static bool IsUnpacked(const std::wstring &folder);
    /// What was handed over for deletion and is still in its place. A scan passes over it.
    std::unordered_set<std::wstring> GetWaitingPaths() const;

    /// Deletes a folder where it lies, in the background.
    void AddDirectory(const std::wstring &folder);
    /// The same with each folder in it.
    void ScanDirectory(const std::wstring &folder);

    /// Where the folder of deleted jobs lies on the volume of a path.
    static std::wstring GetDeletedJobsPath(const std::wstring &path);

private:
    void MoveAll(const std::vector<std::wstring> &paths);
    void Move(const std::wstring &path);

    const std::shared_ptr<UInt32Property> progress;
    mutable std::mutex mutex;
    std::deque<std::wstring> waiting; ///< in their order; guarded by the mutex

    FileDeleteHandler deletions;

public:
    TaskQueue tasks{5};
};
