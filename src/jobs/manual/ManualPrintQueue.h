#pragma once

#include "jobs/queue/PrintQueue.h"
#include "jobs/store/PrintJobsDeleteHandler.h"

#include <vector>

/// The queue of a printer without a spooler. The job at place 0 is the current one, which prints
/// label by label. Each order is a copy of its job, with a label of its own that prints next.
class ManualPrintQueue : public PrintQueue {
public:
    using Job = std::shared_ptr<PrintJobInfo>;
    using Jobs = std::vector<Job>;

    ManualPrintQueue(const std::shared_ptr<PropertyManager> &manager,
                     Bound<BoolProperty> resumeAtLastLabel,
                     std::shared_ptr<PrintJobsDeleteHandler> deleteHandler);

    std::size_t NumJobs() const override;
    QueuedJob JobAt(std::size_t place) const override;
    std::uint32_t GetNumOfLabelsAt(std::size_t place) const override;
    std::wstring GetThumbnailAt(std::uint32_t page) const override;
    std::wstring GetUDFFileAt(std::size_t place) const override;
    bool IsInQueueByPath(const std::wstring &path) const override;
    bool IsInQueueByName(const std::wstring &name) const override;
    /// Empty outside the queue.
    Job GetJob(std::size_t place) const;
    bool Contains(const Job &job) const;
    Jobs GetJobs() const;

    void AddJob(const Job &job) override;
    /// In place of a job of the same name.
    void AddJobFront(const Job &job) override;
    bool MoveJobDown(std::size_t place) override { return MoveJobUp(place + 1); }
    bool MoveJobUp(std::size_t place) override;
    void CancelJob(std::size_t place) override { Remove(GetJob(place)); }
    void CancelAllJobs() override;
    void CancelAllExternalJobs() override;
    void Remove(const Job &job);
    /// It is always up to date.
    void RefreshJobsInQueue() override {}

    /// Moves the job to its first label, or to the one that its folder names if the user wants it
    /// to go on where it stopped.
    void ResetCurrentPage(const Job &job) const;

private:
    /// Changes the jobs, then tells what has become of them.
    void Change(const std::function<void()> &change, bool tellsCurrent = false);
    Job MakeOrder(const PrintJobInfo &job) const;

    const Bound<BoolProperty> resumeAtLastLabel;
    const std::shared_ptr<PrintJobsDeleteHandler> deleteHandler;
    mutable std::mutex mutex; ///< guards the jobs
    Jobs jobs;
};
