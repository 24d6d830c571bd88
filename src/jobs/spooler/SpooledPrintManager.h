#pragma once

#include "FeatureNames.h"
#include "jobs/queue/PrintingPreferences.h"
#include "jobs/spooler/JobGatekeeperMediaMismatch.h"
#include "jobs/spooler/JobGatekeeperRfidUndetected.h"
#include "jobs/spooler/PageTracker.h"

/// Prints through the printer's spooler: hands the queued jobs over, tells how and from which label
/// they print, and follows the current one. Labels are counted from 0.
class SpooledPrintManager : public PrinterModel {
public:
    using PrintStyle = PrintingPreferences::PrintStyle;

    static std::shared_ptr<SpooledPrintManager>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client,
           const std::shared_ptr<PrintingPreferences> &preferences,
           const std::shared_ptr<SpoolerPrintQueue> &queue);
    SpooledPrintManager(const std::shared_ptr<PropertyManager> &manager,
                        const std::shared_ptr<VOXLServerAgent> &client,
                        std::shared_ptr<PrintingPreferences> preferences,
                        std::shared_ptr<SpoolerPrintQueue> queue);
    /// Hands over what was queued in the last moment.
    virtual ~SpooledPrintManager();

    const std::shared_ptr<PrintingPreferences> preferences;
    const std::shared_ptr<SpoolerPrintQueue> queue;

    // The current job.
    Bound<UInt32Property> nextPage = Bind(Application::ManualPrintQueue::NextPage);
    /// 0xFFFFFFFF without one.
    Bound<UInt32Property> resumePage = Bind(Application::ManualPrintQueue::ResumePage);
    /// 0x7FFFFFFF while it is not known.
    Bound<UInt32Property> printJobPages = Bind(Application::ManualPrintQueue::PrintJobPages);
    Bound<BoolProperty> promptJobDelete = Bind(Application::ManualPrintQueue::PromptJobDelete);
    Bound<UInt32Property> currentJobPrintStyle =
        Bind(Application::ManualPrintQueue::CurrentJobPrintStyle);
    Bound<StringProperty> currentPrintJobID = queue->currentPrintJobID;
    Bound<BoolProperty> labelInPreviewPrinted =
        Bind(Application::ManualPrintQueue::LabelInPreviewPrinted);

    // The spooler wants the printing application in front when a job comes.
    Bound<TriggerProperty> launchRunAppOnJobReceived =
        Bind(Application::PrintOperations::LaunchRunAppOnJobReceived);
    Bound<BoolProperty> launchingRunApp = Bind(Application::AppGeneral::LaunchingRunApp);
    Bound<BoolProperty> runAppActive = Bind(Application::AppGeneral::RunAppActive);
    Bound<BoolProperty> showingHomeScreen = Bind(Application::AppGeneral::ShowingHomeScreen, false);

    /// Waits for the pause that it needs.
    Bound<BoolProperty> switchingPrintStyleToPrintAll =
        Bind(Application::PrintOperations::SwitchingPrintStyleToPrintAll);
    Bound<BoolProperty> showWrongLabelWarning =
        Bind(Application::PrintOperations::ShowWrongLabelWarning);
    /// A job waits to be drawn anew.
    Bound<TriggerProperty> updateJobRequest = Bind(Application::PrintOperations::UpdateJobRequest);
    /// The label that prints next is to be shown, and drawn anew if its job wants that.
    Bound<TriggerProperty> updatePageRequest =
        Bind(Application::PrintOperations::UpdatePageRequest);
    Bound<UInt32Property> printingUnPaused = Bind(Application::PrintOperations::PrintingUnPaused);
    Bound<BoolProperty> zplRenderingJob = Bind(Application::PrintOperations::ZPLRenderingJob);
    Bound<TriggerProperty> refreshPrintAppView =
        Bind(Application::PrintOperations::RefreshPrintAppView);
    /// A further page of a design is ready; goes on to the spooler.
    Bound<UInt32Property> twxNextPageUpdated =
        Bind(Application::PrintOperations::TWXNextPageUpdated);
    /// The place of a job that is to be canceled.
    Bound<UInt32Property> cancelPrintJobByIndex =
        Bind(Application::PrintOperations::CancelPrintJobByIndex);

    // Questions of the gatekeepers, and the answers to them.
    Bound<BoolProperty> asksForOtherLabels =
        Bind(Application::PrintOperations::MediaMismatchWaitingForACK);
    Bound<BoolProperty> asksForMissingTags =
        Bind(Application::Error::ReceivedPrintJobHasRfidActionsButNoInlaysFound);
    Bound<BoolProperty> asksForUnusedTags =
        Bind(Application::Error::ReceivedPrintJobHasNoRfidActionsButInlaysFound);
    Bound<TriggerProperty> mediaMismatchContinueJob =
        Bind(Application::ManualPrintQueue::MediaMismatchContinueJob);
    Bound<TriggerProperty> mediaMismatchCloseJob =
        Bind(Application::ManualPrintQueue::MediaMismatchCloseJob);
    Bound<TriggerProperty> rfidUndetectedContinueJob =
        Bind(Application::RfidEncoderOperations::RfidUndetectedContinueJob);
    Bound<TriggerProperty> rfidUndetectedCloseJob =
        Bind(Application::RfidEncoderOperations::RfidUndetectedCloseJob);

    Bound<StringProperty> pathToSpooledJobs = Bind(JobHandler::PrintOperations::PathToSpooledJobs);
    /// The text of a PrintStatus; empty while nothing prints.
    Bound<StringProperty> printJobStatus = Bind(FirmwareDriver::PrintOperations::PrintJobStatus);
    Bound<BoolProperty> fatalError = Bind(FirmwareDriver::Error::FatalError);
    Bound<BoolProperty> rotatePage =
        Bind(FirmwareDriver::PrintOperations::RotatePage.Needs(FeatureNames::corvanMediaSupport));
    Bound<BoolProperty> mediaIsInvalid = Bind(FirmwareDriver::Error::MediaIsInvalid);
    Bound<StringProperty> printJobPrintSidesOption =
        Bind(FirmwareDriver::PrintOperations::PrintJobPrintSidesOption,
             JobMetaDataContainer::PrintSidesSimplex);
    Bound<UInt32Property> printJobSideOnPrinting =
        Bind(FirmwareDriver::PrintOperations::PrintJobSideOnPrinting);
    Bound<BoolProperty> printJobEndOfSide1 =
        Bind(FirmwareDriver::PrintOperations::PrintJobEndOfSide1);
    Bound<BoolProperty> hasProcessingJob = Bind(FirmwareDriver::PrintOperations::HasProcessingJob);
    Bound<UInt32Property> addPageToPrint = Bind(PrintSpooler::PrintOperations::AddPageToPrint);
    /// "2:9", or "2" for one label.
    Bound<StringProperty> resumePrintingPageRange =
        Bind(PrintSpooler::PrintOperations::ResumePrintingPageRange);
    Bound<UInt32Property> currentPrintingPageNumber =
        Bind(FirmwareDriver::PrintOperations::CurrentPrintingPageNumber);
    Bound<BoolProperty> currentPagePrinted =
        Bind(FirmwareDriver::PrintOperations::CurrentPagePrinted);
    Bound<StringProperty> fileNameOfScriptToPrint =
        Bind(JobHandler::PrintOperations::FileNameOfScriptToPrint);
    Bound<UInt32Property> substrateMode =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateMode.Needs(
            FeatureNames::haldenMediaSupport));
    Bound<BoolProperty> lowPowerError = Bind(FirmwareDriver::Error::LowPowerError);

    /// Prints one label, or goes on with a job that prints label by label.
    virtual void Print(std::uint32_t page);
    /// Prints all labels from this one on.
    virtual void PrintAll(std::uint32_t page);
    /// Behind the present label.
    virtual void PausePrinting();
    virtual void PausePrintingNow();
    virtual void CancelJob(std::uint32_t place);
    virtual void CancelAllJobs();
    void CloseCurrentJob();
    /// Makes the job known to the spooler. A folder's pages stay where they are.
    virtual void SendJobForPrinting(const std::shared_ptr<PrintJobInfo> &job);

    /// The user is asked whether the current job may print.
    bool IsAsking() const {
        return asksForOtherLabels->GetValue() || asksForMissingTags->GetValue() ||
               asksForUnusedTags->GetValue();
    }

    void AdvanceToNextPage();
    void MoveToCutPositionAndCut();
    /// Then the queue tells the size of the label that prints next.
    void ReadCurrentPageData() { queue->ReadCurrentPageData(nextPage->GetValue()); }
    void NotifySpoolerRunAppLaunched();

    bool IsCurrentPrintStyleOnDemand() const {
        return currentJobPrintStyle->GetValue() == PrintStyle::PrintOnDemand;
    }
    bool IsCurrentPrintStylePrintAll() const {
        return currentJobPrintStyle->GetValue() == PrintStyle::PrintAll;
    }

    // For an application that draws designs anew before they print.
    using Regenerate = std::function<void(const std::shared_ptr<PrintJobInfo> &)>;
    void AddJobToRegenerate(const std::shared_ptr<PrintJobInfo> &job);
    std::shared_ptr<PrintJobInfo> GetNextJobToRegenerate();
    /// Draws the job that waits longest and sends it to the spooler once more.
    void RegenerateJob(const Regenerate &regenerate);
    bool RegenerationNeeded(const std::shared_ptr<PrintJobInfo> &job) const;
    std::shared_ptr<PrintJobInfo> GetCurrentJobToRegenerate() const;

private:
    void AddPropertyCallbacks(const std::shared_ptr<SpooledPrintManager> &self);
    void AddGatekeepers(const std::shared_ptr<SpooledPrintManager> &self);
    void HandOverJobs();
    std::wstring GetDestinationPath(const std::wstring &source) const;

    void OnCurrentPrintJobIDChanged();
    void OnPrintJobStatusChanged();
    void OnCurrentPrintJobCompleted();
    void OnCurrentPrintJobPaused();
    void OnCurrentPrintJobStopped();
    void OnCurrentPrintingPageNumberUpdated();
    void OnCurrentPagePrintedChanged();
    void OnCancelPrintJobByIndexChanged();
    void OnSubstrateModeChanged();
    void OnJobReceived();
    void OnRunAppActiveChanged();
    void OnTwxNextPageUpdated();
    void OnTotalJobsQueuedChanged();

    bool IsStatus(PrintStatus status) const;
    bool IsPeeledByHand() const;
    PageTracker::Situation Situation() const;
    /// Tells the tracker what happened and shows what follows.
    template <typename Event> void Track(const Event &event);
    void UpdatePageNumbers();
    void HidePageNumbers();

    void SetCurrentJobPrintStyle(std::uint32_t style);
    void ShowPrintStyle();
    void SwitchToPrintOnDemand(std::uint32_t page);
    void SwitchToPrintAll(std::uint32_t page);
    void UpdateCurrentMetaDataFile(PrintStyle style, std::uint32_t page) const;
    void DropJobToRegenerate();

    const Bound<Int32Property> jobError =
        Bind(JobHandler::PrintOperations::TWXJobProcessingUserError);
    std::vector<std::shared_ptr<JobGatekeeper>> gatekeepers;
    std::shared_ptr<JobGatekeeperMediaMismatch> mediaGatekeeper; ///< one of them, or empty
    std::atomic<bool> isRunAppLaunchPending = false;

    std::mutex trackerMutex;
    PageTracker tracker; ///< guarded by the mutex above

    mutable std::mutex regenerationMutex; ///< guards the two below
    std::shared_ptr<PrintJobInfo> currentJobToRegenerate;
    std::deque<std::shared_ptr<PrintJobInfo>> jobsToRegenerate;

public:
    TaskQueue tasks{4};
};
