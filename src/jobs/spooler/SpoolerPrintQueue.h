#pragma once

#include "core/platform/TaskQueue.h"
#include "jobs/spooler/SpoolerPrintJob.h"
#include "jobs/store/PrintJobsDeleteHandler.h"
#include "properties/FirmwareDriver.h"
#include "properties/JobHandler.h"
#include "properties/PrintSpooler.h"

#include <condition_variable>
#include <optional>

/// The jobs in the printer's spooler: a copy of its list, read anew whenever that changes, and
/// commands to it. It also keeps the jobs that the spooler is still to get.
class SpoolerPrintQueue : public PrintQueue {
public:
    static std::shared_ptr<SpoolerPrintQueue>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client,
           const std::shared_ptr<PrintJobsDeleteHandler> &deleteHandler);
    SpoolerPrintQueue(const std::shared_ptr<PropertyManager> &manager,
                      const std::shared_ptr<VOXLServerAgent> &client,
                      std::shared_ptr<PrintJobsDeleteHandler> deleteHandler)
        : PrintQueue(manager, client), deleteHandler(std::move(deleteHandler)) {}

    /// Fired for each job that is to go to the spooler.
    Bound<TriggerProperty> jobsPendingToBeSentToSpooler =
        Bind(Application::ManualPrintQueue::JobsPendingToBeSentToSpooler);

    Bound<UInt32Property> totalJobsQueued = Bind(PrintSpooler::General::TotalJobsQueued);
    Bound<UInt32Property> numberOfJobsToPrint =
        Bind(PrintSpooler::PrintOperations::NumberOfJobsToPrint);
    Bound<BoolProperty> printQueueReordered =
        Bind(PrintSpooler::PrintOperations::PrintQueueReordered);
    // Commands: the spooler's name of the job.
    Bound<StringProperty> printQueueMoveJobUp =
        Bind(PrintSpooler::PrintOperations::PrintQueueMoveJobUp);
    Bound<StringProperty> printQueueMoveJobDown =
        Bind(PrintSpooler::PrintOperations::PrintQueueMoveJobDown);
    Bound<StringProperty> cancelPrintJob = Bind(PrintSpooler::PrintOperations::CancelPrintJob);
    Bound<BoolProperty> cancelAllPrintJobs =
        Bind(PrintSpooler::PrintOperations::CancelAllPrintJobs);
    Bound<BoolProperty> zplCancelAllJobs = Bind(Application::PrintOperations::ZPLCancelAllJobs);
    Bound<StringProperty> pathToStoredJobs =
        Bind(JobHandler::PrintOperations::PathToStoredJobs, "");
    Bound<UInt32Property> dotsPerInch = Bind(FirmwareDriver::General::DotsPerInch, 300);

    // The current job; empty without one.
    Bound<StringProperty> currentPrintJobMediaName =
        Bind(Application::ManualPrintQueue::CurrentPrintJobMediaName);
    Bound<StringProperty> currentPrintJobID = BindCurrentJob(); ///< its path
    Bound<BoolProperty> currentPrintJobDisableMediaNameMatch =
        Bind(Application::ManualPrintQueue::CurrentPrintJobDisableMediaNameMatch);
    Bound<StringProperty> printJobStatus = Bind(FirmwareDriver::PrintOperations::PrintJobStatus);

    std::size_t NumJobs() const override;
    QueuedJob JobAt(std::size_t place) const override;
    std::uint32_t GetNumOfLabelsAt(std::size_t place) const override;
    std::wstring GetFolderAt(std::size_t place) const override { return FolderOf(GetJobAt(place)); }
    std::wstring GetThumbnailAt(std::uint32_t page) const override;
    std::wstring GetUDFFileAt(std::size_t place) const override;
    void CancelJob(std::size_t place) override;
    void CancelAllJobs() override;
    bool MoveJobDown(std::size_t place) override;
    /// Always false, also when the spooler was asked.
    bool MoveJobUp(std::size_t place) override;
    void AddJob(const std::shared_ptr<PrintJobInfo> &job) override;
    /// Nothing passes the jobs that the spooler has.
    void AddJobFront(const std::shared_ptr<PrintJobInfo> &job) override { AddJob(job); }
    /// Also before the spooler lists the job.
    bool IsInQueueByPath(const std::wstring &path) const override;
    bool IsInQueueByName(const std::wstring &name) const override;
    void RefreshJobsInQueue() override;

    enum ListResult : unsigned { ListRead, NoJobListed };
    /// Asks the spooler for its list. Jobs that are done, or not told completely, are left out.
    virtual unsigned GetPrintJobsList(std::vector<SpoolerPrintJob> &jobs);

    /// The whole record; empty outside the queue.
    SpoolerPrintJob GetJobAt(std::size_t place) const;
    std::string GetJobInternalNameAt(std::size_t place) const {
        return GetJobAt(place).internalName;
    }
    /// As the spooler says now: the list may be older than what the printer tells of itself. The
    /// spooler says nothing about a job that has gone.
    std::optional<std::string> AskForStatus(const SpoolerPrintJob &job) const;
    /// Takes the job that waits longest for the spooler.
    std::shared_ptr<PrintJobInfo> GetJobForPrinting();
    /// The job did not reach the spooler, which will never list it.
    void DropSentJob(const std::wstring &path);

    std::wstring GetCurrentJobPath() const { return GetFolderAt(0); }
    /// The printer is done with its job: what was unpacked for it goes.
    void JobComplete();
    /// The size of a label of the current job becomes that of all.
    void ReadCurrentPageData(std::uint32_t page);
    /// The page of the current job that a label shows.
    std::uint32_t GetOriginalPageNumber(std::uint32_t page) const {
        return GetJobAt(0).OriginalPageOf(page);
    }

    /// Between two looks at a list that has become empty: it may be so for a moment only.
    std::chrono::milliseconds pause = std::chrono::seconds(1);

private:
    /// A job that the spooler is about to list.
    struct SentJob {
        std::wstring path;
        std::chrono::steady_clock::time_point time;
    };

    Bound<StringProperty> BindCurrentJob() const;
    std::wstring FolderOf(const SpoolerPrintJob &job) const;
    void DeleteUnpacked(const std::vector<SpoolerPrintJob> &ended) const;
    /// Whether the spooler is still to list the job. Used under the lock.
    bool IsOnItsWay(const std::wstring &path) const;
    void RefreshPrintJobs();
    void Publish(std::vector<SpoolerPrintJob> found);
    void OnPrintJobStatusChanged();
    /// The jobs of the last list that are not in a new one.
    std::vector<SpoolerPrintJob> JobsThatLeft(const std::vector<SpoolerPrintJob> &found) const;

    const std::shared_ptr<PrintJobsDeleteHandler> deleteHandler;
    std::atomic<std::uint32_t> labelWidth = 0, labelHeight = 0; ///< mils
    std::vector<SpoolerPrintJob> ended; ///< what they have unpacked can go; of the tasks

    mutable std::mutex mutex; ///< guards all that follows
    mutable std::vector<SpoolerPrintJob> jobs;
    std::deque<std::shared_ptr<PrintJobInfo>> pending;
    std::vector<SentJob> sent;
    bool isRefreshWanted = false;
    std::condition_variable_any refreshWanted;

public:
    TaskQueue tasks{16};
};
