/*
 * Writes job folders to disk for a store to find, and offers a print queue that keeps its jobs in
 * memory. The queue's questions go through GetJobs, which copies the list under the mutex, so they
 * work on a snapshot and hold no lock while they search it. Jobs stay in the order in which they
 * were added, and requests to move one are refused.
 */
#pragma once

#include "common/RootPath.h"
#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "engine/StringOperation.h"
#include "jobs/queue/PrintQueue.h"

#include <algorithm>
#include <fstream>

/// Writes a job's folder into a store. Its marker comes last.
inline std::wstring MakeJob(const std::string &store, const std::string &folder,
                            const JobMetaDataContainer &data, bool isComplete = true) {
    // With the store "/Store/JobStore" and the folder "A" this is "/Store/JobStore/A" within the
    // test's root.
    const std::string path = RootPath(store + "/" + folder);
    FileOperation::MakeDirectory(path);
    JSONJobMetaData::WriteMetaData(path, data);
    // The stream is a temporary that closes at the end of the statement, so the page is written
    // out before the marker appears.
    std::ofstream(path + "/0") << "page";
    // Without the marker the folder looks like a job whose transfer is still going on.
    if (isComplete)
        std::ofstream(path + "/TransferDone");
    return StringOperation::WStringFromUtf8(path);
}

/// The same for a job of which only the name counts.
inline std::wstring MakeJob(const std::string &store, const std::string &folder,
                            const std::string &name, bool isComplete = true) {
    JobMetaDataContainer data;
    data.JobName = name;
    // One page, to go with the single file "0" that the other overload writes.
    data.NumberOfPages = 1;
    return MakeJob(store, folder, data, isComplete);
}

/// A queue that only takes jobs in.
class TestQueue : public PrintQueue {
public:
    using PrintQueue::PrintQueue;
    using Jobs = std::vector<std::shared_ptr<PrintJobInfo>>;

    Jobs GetJobs() const {
        const std::lock_guard lock(mutex);
        return jobs;
    }

    std::size_t NumJobs() const override { return GetJobs().size(); }
    QueuedJob JobAt(std::size_t place) const override {
        // One copy serves both the check of the size and the access, so a CancelAllJobs in between
        // does no harm. A place past the end gives a QueuedJob with nothing filled in.
        const Jobs all = GetJobs();
        QueuedJob job;
        if (place < all.size()) {
            job.name = all[place]->name;
            job.path = all[place]->path;
        }
        return job;
    }
    std::uint32_t GetNumOfLabelsAt(std::size_t) const override { return 0; }
    std::wstring GetThumbnailAt(std::uint32_t) const override { return {}; }
    std::wstring GetUDFFileAt(std::size_t) const override { return {}; }
    void CancelJob(std::size_t) override {}
    void CancelAllJobs() override {
        const std::lock_guard lock(mutex);
        jobs.clear();
    }
    bool MoveJobDown(std::size_t) override { return false; }
    bool MoveJobUp(std::size_t) override { return false; }
    // The job must not be null, since JobAt and the searches read through the pointer. A job added
    // twice is held twice.
    void AddJob(const std::shared_ptr<PrintJobInfo> &job) override {
        const std::lock_guard lock(mutex);
        jobs.push_back(job);
    }
    // Goes to the end as well. It takes no lock itself, because AddJob does and a std::mutex
    // cannot be locked twice by one thread.
    void AddJobFront(const std::shared_ptr<PrintJobInfo> &job) override { AddJob(job); }
    bool IsInQueueByPath(const std::wstring &path) const override {
        return std::ranges::any_of(GetJobs(), [&](const auto &job) { return job->path == path; });
    }
    bool IsInQueueByName(const std::wstring &name) const override {
        return std::ranges::any_of(GetJobs(), [&](const auto &job) { return job->name == name; });
    }
    void RefreshJobsInQueue() override {}

private:
    // Mutable, since the const questions lock it too.
    mutable std::mutex mutex;
    Jobs jobs;
};
