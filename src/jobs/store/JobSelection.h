#pragma once

#include "jobs/store/PrintJobInfo.h"

#include <unordered_set>
#include <vector>

/// The jobs that the user has chosen, in that order. Any thread may use it.
class JobSelection {
public:
    using Jobs = std::vector<std::shared_ptr<PrintJobInfo>>;

    Jobs Get() const;
    /// A job that is chosen twice stands in it twice.
    void Add(const std::shared_ptr<PrintJobInfo> &job);
    void Remove(const std::shared_ptr<PrintJobInfo> &job);
    void Clear();
    /// Puts the jobs of a new list in the place of those with the same paths.
    void Renew(const Jobs &jobs);

    // Keep what is chosen of a list until it was made anew.
    void Save(const Jobs &jobs);
    void Restore(const Jobs &jobs);

private:
    mutable std::mutex mutex;
    // Guarded by the mutex.
    Jobs chosen;
    std::unordered_set<std::wstring> saved; ///< paths
};
