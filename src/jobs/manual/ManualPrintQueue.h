#pragma once

#include "jobs/queue/PrintQueue.h"

#include <vector>

/// The queue of a printer without a spooler. The job at place 0 is the current one, which prints
/// label by label. A job may be queued twice.
class ManualPrintQueue : public PrintQueue {
public:
    using Job = std::shared_ptr<PrintJobInfo>;

    ManualPrintQueue(const std::shared_ptr<PropertyManager> &manager,
                     Bound<BoolProperty> resumeAtLastLabel);

    std::size_t NumJobs() const override;
    QueuedJob JobAt(std::size_t place) const override;
    std::uint32_t GetNumOfLabelsAt(std::size_t place) const override;
    std::wstring GetThumbnailAt(std::uint32_t page) const override;
    std::wstring GetUDFFileAt(std::size_t place) const override;
    bool IsInQueueByPath(const std::wstring &path) const override;
    bool IsInQueueByName(const std::wstring &name) const override;
    /// Empty outside the queue.
    Job GetJob(std::size_t place) const;

    void AddJob(const Job &job) override;
    /// A queued job of the same name goes.
    void AddJobFront(const Job &job) override;
    bool MoveJobDown(std::size_t place) override { return MoveJobUp(place + 1); }
    bool MoveJobUp(std::size_t place) override;
    void CancelJob(std::size_t place) override;
    void CancelAllJobs() override;
    void CancelAllExternalJobs() override;
    /// Removes the job that was at the place, wherever it is by now.
    void Remove(std::size_t place, const Job &job);
    /// It is always up to date.
    void RefreshJobsInQueue() override {}

    /// Moves the job to its first label, unless the user wants it to go on where it stopped.
    void ResetCurrentPage(const Job &job) const;

private:
    using Jobs = std::vector<Job>;

    void Tell(bool isCurrentChanged);

    const Bound<BoolProperty> resumeAtLastLabel;
    mutable std::mutex mutex; ///< guards the jobs
    Jobs jobs;
};
