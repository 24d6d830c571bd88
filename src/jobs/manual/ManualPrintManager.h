#pragma once

#include "core/ModelRows.h"
#include "jobs/manual/ManualPrintQueue.h"
#include "jobs/manual/ManualPrintRules.h"
#include "jobs/store/PrintJobListerFiles.h"
#include "properties/FirmwareDriver.h"

/// Prints on a printer without a spooler. It names the file of one label; the printer prints that
/// in a cycle and tells the end, then comes the next label.
class ManualPrintManager : public PrinterModel {
public:
    using Job = ManualPrintQueue::Job;
    /// Draws the current label of a job.
    using Regenerate = std::function<void(const std::shared_ptr<PrintJobInfo> &, bool)>;
    static constexpr std::uint32_t InvalidPageNumber = ManualPrintRules::NoPage;

    /// Opens the job that was current when the screen last ended, if the user wants that.
    static std::shared_ptr<ManualPrintManager> Create(const ModelSetup &setup);
    explicit ManualPrintManager(const ModelSetup &setup);

    /// The page of the current job that prints next. The user may change it.
    Bound<UInt32Property> nextPage =
        Bind(Application::ManualPrintQueue::NextPage, InvalidPageNumber);
    Bound<UInt32Property> cyclesCount = Bind(Application::ManualPrintQueue::PrintOrWrapCyclesCount);
    Bound<BoolProperty> wrapOnlyMode = Bind(Application::ManualPrintQueue::WrapOnlyMode);
    Bound<BoolProperty> testPrintMode = Bind(Application::ManualPrintQueue::TestPrintMode);
    Bound<BoolProperty> pauseQueue = Bind(Application::ManualPrintQueue::PauseQueue);
    Bound<BoolProperty> upgradeUIActive = Bind(Application::ManualPrintQueue::UpgradeUIActive);
    Bound<BoolProperty> launchingRunApp = Bind(Application::AppGeneral::LaunchingRunApp);
    Bound<BoolProperty> runAppActive = Bind(Application::AppGeneral::RunAppActive);
    Bound<BoolProperty> isCurrentJobDynamic =
        Bind(Application::ManualPrintQueue::IsCurrentJobDynamic);
    Bound<BoolProperty> donePrintingFlag = Bind(Application::ManualPrintQueue::DonePrintingFlag);
    Bound<StringProperty> currentPrintJobMediaName =
        Bind(Application::ManualPrintQueue::CurrentPrintJobMediaName);
    Bound<BoolProperty> currentPrintJobDisableMediaNameMatch =
        Bind(Application::ManualPrintQueue::CurrentPrintJobDisableMediaNameMatch);
    /// The current job's path.
    Bound<StringProperty> currentPrintJobID =
        Bind(Application::ManualPrintQueue::CurrentPrintJobID);
    Bound<BoolProperty> showWrongLabelWarning =
        Bind(Application::PrintOperations::ShowWrongLabelWarning);
    Bound<TriggerProperty> mediaMismatchCloseJob =
        Bind(Application::ManualPrintQueue::MediaMismatchCloseJob);
    /// Ask the user whether to delete a job, or all. The page takes them back. The queue tells
    /// which jobs are asked about.
    Bound<BoolProperty> promptJobDelete = Bind(Application::ManualPrintQueue::PromptJobDelete);
    Bound<BoolProperty> promptAllJobsDelete =
        Bind(Application::ManualPrintQueue::PromptAllJobsDelete);
    Bound<UInt32Property> printJobPages = Bind(Application::ManualPrintQueue::PrintJobPages);
    /// Whoever draws labels answers with UpdateCurrentJob.
    Bound<TriggerProperty> updateJobRequest = Bind(Application::PrintOperations::UpdateJobRequest);

    Bound<StringProperty> pageToPrintPathName =
        Bind(FirmwareDriver::PrintOperations::PageToPrintPathName);
    Bound<BoolProperty> remoteReady = Bind(FirmwareDriver::Gpio::RemoteReady);
    Bound<BoolProperty> isPrinting = Bind(FirmwareDriver::PrintOperations::IsPrinting);
    /// False while a cycle runs.
    Bound<BoolProperty> remoteAlmostReady = Bind(FirmwareDriver::General::RemoteAlmostReady);
    Bound<BoolProperty> rotatePage = Bind(FirmwareDriver::PrintOperations::RotatePage);
    Bound<BoolProperty> regeneratePageOnTrigger =
        Bind(FirmwareDriver::PrintOperations::RegeneratePageOnTrigger);
    Bound<UInt32Property> pageRegenerationRequest =
        Bind(FirmwareDriver::PrintOperations::PageRegenerationRequest);
    Bound<UInt32Property> pageRegenerationResponse =
        Bind(FirmwareDriver::PrintOperations::PageRegenerationResponse);
    Bound<BoolProperty> lowPowerError = Bind(FirmwareDriver::Error::LowPowerError);
    Bound<BoolProperty> isJobAdded = Bind(Application::PrintOperations::IsJobAdded);

    /// The job at the head of the queue.
    Job CurrentJob() const { return queue->GetJob(0); }
    void AddJobFront(const std::shared_ptr<PrintJobInfo> &job) { queue->AddJobFront(job); }

    /// Take a job, or all, out of the queue; they begin anew when they are opened again.
    void CancelJob(std::size_t place);
    void CancelAllJobs();
    /// The user's preferences tell what becomes of a closed job.
    void CloseJob(std::size_t place);
    void CloseCurrentJob() { CloseJob(0); }
    void CloseAllJobs();
    void DeleteJob(std::size_t place);
    void DeleteAllJobs();
    /// For a job that is closed and kept.
    void RemoveJobFromQueue(std::size_t place);
    void RemoveAllJobsFromQueue();

    /// Brings the current label up to date. Without a function nothing is drawn.
    void UpdateCurrentJob(const Regenerate &regenerate);
    bool RegenerationNeeded(const std::shared_ptr<PrintJobInfo> &job) const;

private:
    /// What a cycle prints; without a job it prints no label of one.
    struct Label {
        Job job;
        std::uint32_t page = InvalidPageNumber;
        bool operator==(const Label &) const = default;
    };

    void LoadLastJob();
    /// The printer still has the page, and maybe the cycle, of a screen that ended in a print.
    void TakeOverCycle();

    // These follow the properties and the queue.
    void DoPrintingComplete();
    void DoCurrentPageChanged();
    void DoPauseQueueChanged();
    void DoUpgradeUIChanged();
    void DoCurrentJobChanged();
    void DoPageRegenerationRequested();
    void OnNewPrintJobReceived();

    void QueueArrival(const std::shared_ptr<PrintJobInfo> &job);
    /// Of the current job the one that prints next.
    Label NextLabel() const;
    std::wstring PageOf(const Label &label);
    void SetCurrentPrintPage();
    void ShowCurrentJob();
    void MoveTo(const Job &job, std::uint32_t page);
    void Advance(const Label &printed);
    void Close(const Job &job);
    void End(const Job &job, ManualPrintRules::Closing closing);
    void DeleteStored(const PrintJobInfo &job) const;

    const std::shared_ptr<PrintingPreferences> preferences;
    const std::shared_ptr<ManualPrintQueue> queue;
    const std::shared_ptr<PrintJobListerFiles> storedJobs;
    const std::shared_ptr<UInt32Property> addNextNewJobToQueue;
    const std::shared_ptr<StringProperty> newPrintJobReceived;
    const std::shared_ptr<BoolProperty> emulatingPrintJobs;
    std::atomic<bool> pausedBeforeUpgrade = true;
    std::atomic<bool> wrapOnlyBeforeUpgrade = false;
    std::atomic<bool> printerWaits = false; ///< for a label to be drawn
    std::atomic<unsigned> questions = 0;

    std::mutex mutex; ///< guards those below
    Label published;  ///< the last label that the printer was given
    Label awaited;    ///< the one for which it waits: it prints also after a pause
    std::optional<Label> printing;
};
