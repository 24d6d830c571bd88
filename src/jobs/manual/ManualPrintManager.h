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
    /// The user is asked whether the current job may print on the loaded labels. It waits for the
    /// answer, or for its own labels.
    Bound<BoolProperty> asksForOtherLabels =
        Bind(Application::PrintOperations::MediaMismatchWaitingForACK);
    Bound<TriggerProperty> mediaMismatchContinueJob =
        Bind(Application::ManualPrintQueue::MediaMismatchContinueJob);
    /// Closes the current job; as the answer it cancels it.
    Bound<TriggerProperty> mediaMismatchCloseJob =
        Bind(Application::ManualPrintQueue::MediaMismatchCloseJob);
    /// The user is asked whether to delete a closed job, or all. The page takes them back behind
    /// the answer. Until then no job prints.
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
    Bound<StringProperty> substratePartNumber =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstratePartNumber);
    Bound<UInt32Property> substrateMode =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateMode);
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
    /// The place of the job that promptJobDelete means, which may have moved since; -1 once it has
    /// left the queue.
    int PlaceToDelete() const;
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
    };

    void LoadLastJob();

    // These follow the properties and the queue.
    void DoPrintingComplete();
    void DoCurrentPageChanged();
    void DoPauseQueueChanged();
    void DoUpgradeUIChanged();
    void DoCurrentJobChanged();
    void CheckLabels();
    void DoLabelsApproved();
    void DoLabelsRefused();
    void DoPageRegenerationRequested();
    void OnNewPrintJobReceived();

    void QueueArrival(const std::shared_ptr<PrintJobInfo> &job);
    /// And whether the user is asked first: nothing but the loaded labels holds the current job.
    std::pair<std::wstring, bool> PageToPrint() const;
    void SetCurrentPrintPage();
    bool IsAskingToDelete() const {
        return promptJobDelete->GetValue() || promptAllJobsDelete->GetValue();
    }
    bool NeedsApproval(const Job &job) const;
    void ShowCurrentJob();
    void Advance(const Label &printed);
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

    mutable std::mutex mutex;
    Label printing; ///< in the present cycle; guarded by the mutex
    Job toDelete;   ///< the user is asked; guarded by the mutex
    /// A job that may print on labels of this part number; guarded by the mutex
    std::pair<Job, std::string> approved;
};
