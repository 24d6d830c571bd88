/*
 * Sends queued jobs to the spooler as folders with a metadata record, and turns the printer's
 * property changes into label numbers, print style and errors. Create builds the object and then
 * registers its callbacks; later work begins in one of those or in a command such as Print. Events
 * about labels go through Track, which runs them on the one tracker under a mutex and writes
 * changed numbers back to the properties. Sending new and redrawn jobs is posted to tasks, while
 * commands read and update the current job's record directly.
 */
#include "jobs/spooler/SpooledPrintManager.h"

#include "accessories/AccessoryRules.h"
#include "common/ReplaceFile.h"
#include "core/PrinterIF.h"
#include "engine/FileOperation.h"
#include "engine/JobMetaData.h"
#include "engine/OpenErrorTypes.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"
#include "jobs/queue/NeedsDrawing.h"
#include "properties/ZplHost.h"

static constexpr std::uint32_t NoPage = PageTracker::NoPage;

SpooledPrintManager::SpooledPrintManager(const std::shared_ptr<PropertyManager> &manager,
                                         const std::shared_ptr<VOXLServerAgent> &client,
                                         std::shared_ptr<PrintingPreferences> itsPreferences,
                                         std::shared_ptr<SpoolerPrintQueue> itsQueue)
    : PrinterModel(manager, client), preferences(std::move(itsPreferences)),
      queue(std::move(itsQueue)) {
    // Mode 0 is what OnCurrentPagePrintedChanged takes for the normal mode, in which labels
    // printed on demand are counted.
    preferences->printMode->SetValue(0);
    SetCurrentJobPrintStyle(preferences->printStyle->GetValue());
}

std::shared_ptr<SpooledPrintManager>
SpooledPrintManager::Create(const std::shared_ptr<PropertyManager> &manager,
                            const std::shared_ptr<VOXLServerAgent> &client,
                            const std::shared_ptr<PrintingPreferences> &preferences,
                            const std::shared_ptr<SpoolerPrintQueue> &queue) {
    // Callbacks need a shared pointer to the object, which does not exist inside the constructor,
    // so they are added in a second step. The gatekeepers come first because AddPropertyCallbacks
    // looks at mediaGatekeeper.
    auto self = TaskQueue::Hold(new SpooledPrintManager(manager, client, preferences, queue));
    self->AddGatekeepers(self);
    self->AddPropertyCallbacks(self);
    if (Features::GetInstance()->Exists(FeatureNames::plugAndPlayAccessory))
        self->Send(PrintSpooler::PrintOperations::CheckPrinterModeMismatchBeforePrint, true);
    // Sent after the callbacks are in place, so that a job announced in answer finds OnJobReceived
    // registered.
    self->Send(PrintSpooler::PrintOperations::LaunchRunAppOnJobReceived, true);
    return self;
}

void SpooledPrintManager::AddGatekeepers(const std::shared_ptr<SpooledPrintManager> &self) {
    if (Features::GetInstance()->Exists(FeatureNames::detectMediaMismatch)) {
        // Kept in a member of its own besides the list, because the callbacks for the warning
        // setting and the media mode call it directly. It stays empty without the feature.
        mediaGatekeeper =
            JobGatekeeperMediaMismatch::Create(manager, client, queue, cancelPrintJobByIndex);
        gatekeepers.push_back(mediaGatekeeper);
    }
    if (Features::GetInstance()->Exists(FeatureNames::rfidEncoderSupport))
        gatekeepers.push_back(JobGatekeeperRfidUndetected::Create(manager, client));
    // Both answer through one property: an open question about an earlier job must not get the
    // answer to the next one's.
    for (const auto &asked : gatekeepers)
        for (const auto &other : gatekeepers)
            if (other != asked)
                Watch(other, asked->canSendJob, &JobGatekeeper::TakeQuestionBack);
    Watch(self, queue->totalJobsQueued, &SpooledPrintManager::OnTotalJobsQueuedChanged);
}

void SpooledPrintManager::AddPropertyCallbacks(const std::shared_ptr<SpooledPrintManager> &self) {
    using This = SpooledPrintManager;
    Watch(self, currentPrintJobID, &This::OnCurrentPrintJobIDChanged);
    Watch(self, queue->jobsPendingToBeSentToSpooler, &This::HandOverJobs);
    Watch(self, launchRunAppOnJobReceived, &This::OnJobReceived);
    Watch(self, runAppActive, &This::OnRunAppActiveChanged);
    Watch(self, printJobStatus, &This::OnPrintJobStatusChanged);
    Watch(self, currentPrintingPageNumber, &This::OnCurrentPrintingPageNumberUpdated);
    Watch(self, currentPagePrinted, &This::OnCurrentPagePrintedChanged);
    Watch(self, cancelPrintJobByIndex, &This::OnCancelPrintJobByIndexChanged);
    Watch(self, preferences->printStyle, &This::ShowPrintStyle);
    Watch(self, nextPage, [](This &self) { self.updatePageRequest->SetValue(true); });
    Watch(self, twxNextPageUpdated, &This::OnTwxNextPageUpdated);
    // The remaining callbacks use mediaGatekeeper without a check, so they are registered only if
    // there is one.
    if (!mediaGatekeeper)
        return;
    const auto followSetting = [](This &self) {
        self.mediaGatekeeper->OnShowWrongLabelWarningChanged(
            self.showWrongLabelWarning->GetValue());
    };
    Watch(self, showWrongLabelWarning, followSetting);
    Watch(self, substrateMode, &This::OnSubstrateModeChanged);
    // Sets the starting state. The order matters: manual media mode switches the warning off, and
    // applying the setting afterwards would switch it on again.
    followSetting(*this);
    OnSubstrateModeChanged();
}

// Smart mode follows the user's setting and manual mode turns the warning off. Any other mode
// leaves the gatekeeper as it was.
void SpooledPrintManager::OnSubstrateModeChanged() {
    const std::uint32_t mode = substrateMode->GetValue();
    if (mode == PrinterIF::MediaModeSmart())
        mediaGatekeeper->OnShowWrongLabelWarningChanged(showWrongLabelWarning->GetValue());
    else if (mode == PrinterIF::MediaModeManual())
        mediaGatekeeper->OnShowWrongLabelWarningChanged(false);
}

void SpooledPrintManager::OnTotalJobsQueuedChanged() {
    // With no job left in the queue, an open question has nothing to be about.
    if (queue->totalJobsQueued->GetValue() == 0)
        for (const auto &gatekeeper : gatekeepers)
            gatekeeper->TakeQuestionBack();
}

// Jobs on their way to the spooler

SpooledPrintManager::~SpooledPrintManager() {
    // Jobs are sent directly here instead of through tasks. Parts of a derived class are already
    // destroyed at this point, so the call names this class's own version, which is the one that
    // would run anyway.
    while (const auto job = queue->GetJobForPrinting())
        SpooledPrintManager::SendJobForPrinting(job);
}

void SpooledPrintManager::HandOverJobs() {
    // One change of the property may stand for several jobs, so the task goes on until the queue
    // gives none.
    tasks.Post([this] {
        while (const auto job = queue->GetJobForPrinting())
            SendJobForPrinting(job);
    });
}

/// A folder for each time that a job is sent: a time stamp takes the place of the one at the end of
/// the job's own name.
std::wstring SpooledPrintManager::GetDestinationPath(const std::wstring &source) const {
    std::wstring name = FileOperation::GetFileName(source);
    const std::wstring stamp = TimeUtilities::GetCurrentTimeStampWString(1);
    // With a stamp of 17 characters, a name of 25 keeps its first 8 and gets the new stamp behind
    // them. A name of 17 or fewer is replaced by the stamp alone, since the subtraction would wrap
    // below zero.
    name.resize(name.size() > stamp.size() ? name.size() - stamp.size() : 0);
    return StringOperation::WStringFromUtf8(pathToSpooledJobs->GetValue()) +
           FileOperation::DirForwardSlash + name + stamp;
}

void SpooledPrintManager::SendJobForPrinting(const std::shared_ptr<PrintJobInfo> &job) {
    const std::wstring &source = job->GetPathName();
    // A plain file is a script: only its path is handed on, and no folder or record is made for
    // it.
    if (FileOperation::Exists(source) && !FileOperation::IsDirectory(source)) {
        fileNameOfScriptToPrint->SetValue(StringOperation::WStringToUtf8(source));
        return;
    }
    std::wstring destination;
    // Two sends of the same job can get the same stamp, so the name is built anew until no such
    // path exists.
    do {
        destination = GetDestinationPath(source);
    } while (FileOperation::Exists(destination));
    JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(source);
    // The style is the one set at the time of sending, not the one in the source's record. JobPath
    // leads back to the source, whose pages are not copied.
    data.PrintStyle = preferences->printStyle->GetValue();
    data.JobPath = StringOperation::WStringToUtf8(source);
    // What is in the queue prints, also after a power cut.
    if (SyncVolume(data.JobPath) && FileOperation::MakeDirectory(destination) &&
        JSONJobMetaData::WriteMetaData(destination, data)) {
        // The spooler may be done with a short job already.
        if (FileOperation::Exists(destination))
            SyncFile(FilePath(destination).path);
        return;
    }
    // Reached as soon as the sync, the folder or the record fails. What was made of the folder is
    // removed and the job is dropped from the queue, so that it does not wait there for a spooler
    // that was not told of it.
    FileOperation::DeleteDirectory(destination, true, {});
    queue->DropSentJob(source);
    jobError->SetValue(static_cast<int>(PrintEngine::UDF::OpenErrorTypes::NotStored));
}

void SpooledPrintManager::NotifySpoolerRunAppLaunched() {
    Send(PrintSpooler::PrintOperations::RunAppLaunched, true);
}

void SpooledPrintManager::OnJobReceived() {
    // The application counts as in front when it is neither being launched nor covered by the home
    // screen. Otherwise the answer to the spooler waits in isRunAppLaunchPending for
    // OnRunAppActiveChanged.
    const bool isAppInFront = !launchingRunApp->GetValue() && !showingHomeScreen->GetValue();
    if (isAppInFront || runAppActive->GetValue())
        NotifySpoolerRunAppLaunched();
    else
        isRunAppLaunchPending = true;
}

void SpooledPrintManager::OnRunAppActiveChanged() {
    if (!runAppActive->GetValue())
        return;
    // The exchange reads and clears the flag in one step, so two callbacks at the same time cannot
    // both send the answer.
    if (isRunAppLaunchPending.exchange(false))
        NotifySpoolerRunAppLaunched();
    launchingRunApp->SetValue(false);
}

void SpooledPrintManager::OnTwxNextPageUpdated() {
    addPageToPrint->SetValue(twxNextPageUpdated->GetValue());
    // So that the same page counts again.
    twxNextPageUpdated->SetValue(NoPage);
}

// Commands

/// Whether the printer prints a script, which its host for such scripts resumes.
static bool IsZplJob(const std::wstring &folder) {
    // The test for an empty path covers the case of no current job, which then counts as not ZPL
    // and has no record to read.
    return !folder.empty() &&
           JSONJobMetaData::ReadMetaData(folder).JobSource == JobMetaDataContainer::ZPLSourceName;
}

bool SpooledPrintManager::IsStatus(PrintStatus status) const {
    return printJobStatus->GetValue() == PrintStatusToString(status);
}

void SpooledPrintManager::Print(std::uint32_t page) {
    // After a stop the job has to be resumed with a page range, so it is switched to on demand and
    // only this label is asked for. The ways below merely release a job that is waiting.
    if (HasStopped(printJobStatus->GetValue()))
        return SwitchToPrintOnDemand(page);
    if (IsZplJob(queue->GetJobPathAt(0)))
        return Send(ZplHost::PrintOperations::ZplUnPause, page);
    // The new drawing is requested before the label is released on the next step.
    if (RegenerationNeeded(GetCurrentJobToRegenerate()))
        updatePageRequest->SetValue(true);
    printingUnPaused->SetValue(page);
}

void SpooledPrintManager::PrintAll(std::uint32_t page) {
    // A job that streams on demand has to pause before its style can change. The flag makes
    // OnCurrentPrintJobPaused call this method again; by then the status is PrintPaused, so this
    // branch is skipped and the switch takes place.
    if (IsStatus(PrintStatus::Streaming) && IsCurrentPrintStyleOnDemand()) {
        // The pause calls again.
        switchingPrintStyleToPrintAll->SetValue(true);
        return PausePrinting();
    }
    const bool isZpl = IsZplJob(queue->GetJobPathAt(0));
    // A ZPL job changes its style only when it is paused on demand; otherwise its host just
    // resumes it. Other jobs are switched each time.
    if (!isZpl || (IsStatus(PrintStatus::PrintPaused) && IsCurrentPrintStyleOnDemand()))
        SwitchToPrintAll(page);
    if (isZpl)
        Send(ZplHost::PrintOperations::ZplUnPause, page);
}

void SpooledPrintManager::SetCurrentJobPrintStyle(std::uint32_t style) {
    currentJobPrintStyle->SetValue(style);
    preferences->printOnDemandToggle->SetValue(style == PrintStyle::PrintOnDemand);
}

/// As the current job's own record says, since the printer goes by that. Without a job the setting
/// shows.
void SpooledPrintManager::ShowPrintStyle() {
    const std::wstring folder = queue->GetJobPathAt(0);
    SetCurrentJobPrintStyle(folder.empty() ? preferences->printStyle->GetValue()
                                           : JSONJobMetaData::ReadMetaData(folder).PrintStyle);
}

void SpooledPrintManager::SwitchToPrintOnDemand(std::uint32_t page) {
    // The record has to be written before the range is set, because the range makes the spooler go
    // on and it reads the record to do so. For page 2 the range is just "2".
    UpdateCurrentMetaDataFile(PrintStyle::PrintOnDemand, page);
    SetCurrentJobPrintStyle(PrintStyle::PrintOnDemand);
    updatePageRequest->SetValue(true);
    resumePrintingPageRange->SetValue(std::to_string(page));
}

void SpooledPrintManager::SwitchToPrintAll(std::uint32_t page) {
    UpdateCurrentMetaDataFile(PrintStyle::PrintAll, page);
    SetCurrentJobPrintStyle(PrintStyle::PrintAll);
    const std::uint32_t labels = queue->GetNumOfLabelsAt(0);
    printingUnPaused->SetValue(page);
    // Both ends of the range count from 0 and are included: page 2 of 10 labels gives "2:9". A
    // count of 0 gives the end 0, since 0 - 1 would wrap to 4294967295.
    resumePrintingPageRange->SetValue(std::to_string(page) + ":" +
                                      std::to_string(labels > 0 ? labels - 1 : 0));
}

/// The spooler looks there how to go on.
void SpooledPrintManager::UpdateCurrentMetaDataFile(PrintStyle style, std::uint32_t page) const {
    const std::wstring folder = queue->GetJobPathAt(0);
    if (folder.empty())
        return;
    // The record holds the page number that the queue gives as the original one, which need not
    // equal the label's place in the current job.
    const std::uint32_t originalPage = queue->GetOriginalPageNumber(page);
    JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(folder);
    // Nothing is written if the record already says the same.
    if (data.PrintStyle == style && data.ResumePage == originalPage)
        return;
    data.PrintStyle = style;
    data.ResumePage = originalPage;
    JSONJobMetaData::UpdateMetaData(folder, data);
}

void SpooledPrintManager::PausePrinting() {
    Send(FirmwareDriver::PrintOperations::PausePrinting, true);
}

void SpooledPrintManager::PausePrintingNow() {
    Send(FirmwareDriver::PrintOperations::PausePrintingNow, true);
}

void SpooledPrintManager::MoveToCutPositionAndCut() {
    Send(FirmwareDriver::PrintOperations::MoveToCutPositionAndCut, true);
}

void SpooledPrintManager::CancelJob(std::uint32_t place) {
    queue->CancelJob(place);
    // Place 0 is the current job, the only one whose label numbers are shown. Canceling a job
    // further back leaves them alone.
    if (place == 0)
        HidePageNumbers();
}

void SpooledPrintManager::CancelAllJobs() {
    DropJobToRegenerate();
    queue->CancelAllJobs();
    HidePageNumbers();
}

void SpooledPrintManager::CloseCurrentJob() {
    DropJobToRegenerate();
    CancelJob(0);
}

void SpooledPrintManager::OnCancelPrintJobByIndexChanged() {
    const std::uint32_t place = cancelPrintJobByIndex->GetValue();
    // NoPage is the resting value and means that no cancellation is asked for.
    if (place != NoPage)
        CancelJob(place);
    // Reset without an event, since an event would call this method again. Afterwards a request
    // for the same place, such as 0 twice in a row, differs from the stored value once more.
    cancelPrintJobByIndex->WorkingProperty()->SetValueFromStringNoEvent(std::to_string(NoPage));
}

// The current job's labels

template <typename Event> void SpooledPrintManager::Track(const Event &event) {
    // The properties, not the tracker, hold the numbers between events, because the user may
    // change them. They are read in the order of the fields of Pages.
    const PageTracker::Pages before{nextPage->GetValue(), resumePage->GetValue(),
                                    printJobPages->GetValue(), labelInPreviewPrinted->GetValue()};
    PageTracker::Pages after;
    {
        // The lock covers only the event itself. Setting a property below can run callbacks, and
        // one that came back to Track on this thread would deadlock on the mutex if it were still
        // held. For the same reason an event must not call Track.
        const std::lock_guard lock(trackerMutex);
        tracker.pages = before;
        event(tracker);
        after = tracker.pages;
    }
    // What did not change here may have changed elsewhere meanwhile.
    if (after.total != before.total)
        printJobPages->SetValue(after.total);
    if (after.next != before.next)
        nextPage->SetValue(after.next);
    if (after.isPreviewPrinted != before.isPreviewPrinted)
        labelInPreviewPrinted->SetValue(after.isPreviewPrinted);
    if (after.resume != before.resume)
        resumePage->SetValue(after.resume);
}

PageTracker::Situation SpooledPrintManager::Situation() const {
    // Filled by position in the order of the struct's fields. Three of them in a row are bools, so
    // swapping two would still compile.
    return {queue->GetNumOfLabelsAt(0), IsCurrentPrintStylePrintAll(),
            IsCurrentPrintStyleOnDemand(), currentPagePrinted->GetValue(),
            printJobStatus->GetValue()};
}

void SpooledPrintManager::OnCurrentPrintJobIDChanged() {
    if (currentPrintJobID->GetValue().empty())
        return OnCurrentPrintJobCompleted();
    const std::uint32_t labels = queue->GetNumOfLabelsAt(0);
    // The printer may be at work on this job already, or still on the one before. What it reported
    // before this job began cannot be about this job.
    const bool isAtWork = !printJobStatus->GetValue().empty();
    const SpoolerPrintJob job = queue->GetJobAt(0);
    // The spooler's own answer goes before the status in the queue's copy. If the printer is at
    // work while this job is still PrintPending, it must be printing the former one, and StartJob
    // is told of an overlap.
    const bool hasBegun = isAtWork && queue->AskForStatus(job).value_or(job.status) !=
                                          PrintStatusToString(PrintStatus::PrintPending);
    Track([&](PageTracker &tracker) { tracker.StartJob(labels, isAtWork && !hasBegun); });
    ShowPrintStyle();
    // The printer may have reported its page before this job became the current one, so that
    // report is taken up now. ShowPrintStyle has to come first, because the style decides whether
    // the resume page follows too.
    if (hasBegun)
        OnCurrentPrintingPageNumberUpdated();
}

void SpooledPrintManager::OnPrintJobStatusChanged() {
    // An empty status ends the job just as an empty job ID does, so OnCurrentPrintJobCompleted can
    // run for both. PrintPaused is tested before HasStopped because a pause may be the one that a
    // switch to print all waits for.
    if (printJobStatus->GetValue().empty())
        OnCurrentPrintJobCompleted();
    else if (IsStatus(PrintStatus::Printing))
        labelInPreviewPrinted->SetValue(true);
    else if (IsStatus(PrintStatus::PrintPaused))
        OnCurrentPrintJobPaused();
    else if (HasStopped(printJobStatus->GetValue()))
        OnCurrentPrintJobStopped();
}

void SpooledPrintManager::OnCurrentPrintJobStopped() {
    UpdatePageNumbers();
    // All other obstacles are told by the printer.
    SpoolerPrintJob job = queue->GetJobAt(0);
    // Goes on only if the job has a folder inside the printer and that folder is gone.
    if (job.storedJobInternalPath.empty() || FileOperation::Exists(job.storedJobInternalPath))
        return;
    // What was unpacked for a job goes as soon as the user ends it. One on a stick goes on once
    // that is plugged in again.
    job.status = queue->AskForStatus(job).value_or(PrintStatusToString(PrintStatus::PrintComplete));
    if (!job.IsPrinted())
        jobError->SetValue(static_cast<int>(PrintEngine::UDF::OpenErrorTypes::NotStored));
}

void SpooledPrintManager::OnCurrentPrintJobPaused() {
    if (!switchingPrintStyleToPrintAll->GetValue())
        return UpdatePageNumbers();
    // This pause was requested by PrintAll, so the label numbers are not moved as for a stop. The
    // flag is cleared only after the second call has made the switch.
    PrintAll(nextPage->GetValue());
    switchingPrintStyleToPrintAll->SetValue(false);
}

void SpooledPrintManager::OnCurrentPrintJobCompleted() {
    DropJobToRegenerate();
    // Else a pause of the next job would be taken for the one that the switch waits for.
    switchingPrintStyleToPrintAll->SetValue(false);
    // If the next job has already started, this ends the overlap and keeps the new job's total and
    // resume page.
    Track([](PageTracker &tracker) { tracker.EndJob(); });
    ShowPrintStyle();
}

void SpooledPrintManager::OnCurrentPrintingPageNumberUpdated() {
    Track([&](PageTracker &tracker) {
        // On demand only the next page moves to the one being printed; the resume page stays where
        // it was.
        tracker.FollowPage(currentPrintingPageNumber->GetValue(), IsCurrentPrintStylePrintAll());
    });
}

bool SpooledPrintManager::IsPeeledByHand() const {
    namespace Operations = Application::PrinterAccessoryOperations;
    // The feature is tested first, so the accessory's properties are not looked up on a printer
    // without it.
    return Features::GetInstance()->Exists(FeatureNames::plugAndPlayAccessory) &&
           Held(Operations::PrinterAccessoryMode, Accessory::NoMode) == Accessory::Peel &&
           Held(Operations::PeelAndPresentMode, NoPage) == Accessory::ManualNext;
}

void SpooledPrintManager::OnCurrentPagePrintedChanged() {
    // The report was taken back, so the next one may move the page again.
    if (!currentPagePrinted->GetValue())
        return Track([](PageTracker &tracker) { tracker.ForgetPrinted(); });
    const auto now = Situation();
    const bool isPeeled = IsPeeledByHand(), isNormalMode = preferences->printMode->GetValue() == 0;
    auto peeling = PageTracker::Peeling::Count;
    Track([&](PageTracker &tracker) {
        // Must come before CountPrinted, which may move the page that this decision rests on.
        // Without peeling by hand the report goes straight to counting.
        if (isPeeled)
            peeling = tracker.AfterPeeling(now.labels);
        if (peeling == PageTracker::Peeling::Count)
            tracker.CountPrinted(now, isNormalMode);
    });
    // Done after Track has returned, because CloseCurrentJob hides the page numbers through Track
    // and would wait forever for the mutex inside the event.
    if (peeling == PageTracker::Peeling::CloseJob)
        CloseCurrentJob();
}

void SpooledPrintManager::AdvanceToNextPage() {
    Track([now = Situation()](PageTracker &tracker) { tracker.Advance(now); });
}

void SpooledPrintManager::UpdatePageNumbers() {
    const bool isZpl = IsZplJob(queue->GetJobPathAt(0));
    // The situation is captured when the lambda is made, before Track takes its lock, so no
    // property is read for it under the mutex. The job's record is read beforehand as well.
    Track([now = Situation(), isZpl](PageTracker &tracker) { tracker.Stop(now, isZpl); });
}

void SpooledPrintManager::HidePageNumbers() {
    Track([](PageTracker &tracker) { tracker.Hide(); });
}

// Designs that are drawn anew

void SpooledPrintManager::AddJobToRegenerate(const std::shared_ptr<PrintJobInfo> &job) {
    {
        const std::lock_guard lock(regenerationMutex);
        jobsToRegenerate.push_back(job);
    }
    // Set after the lock is released, so that whoever reacts at once can fetch the job through
    // GetNextJobToRegenerate, which takes the same mutex.
    updateJobRequest->SetValue(true);
}

std::shared_ptr<PrintJobInfo> SpooledPrintManager::GetNextJobToRegenerate() {
    const std::lock_guard lock(regenerationMutex);
    if (jobsToRegenerate.empty())
        return {};
    // Jobs leave in the order they came. The front is moved out and then popped, which leaves no
    // empty entry behind.
    auto job = std::move(jobsToRegenerate.front());
    jobsToRegenerate.pop_front();
    return job;
}

void SpooledPrintManager::RegenerateJob(const Regenerate &regenerate) {
    // Fetched before the lock below, since GetNextJobToRegenerate locks the same mutex, which is
    // not recursive. If no job waits, the current one is cleared too.
    const auto job = GetNextJobToRegenerate();
    {
        const std::lock_guard lock(regenerationMutex);
        currentJobToRegenerate = job;
    }
    if (!job)
        return;
    // Without a drawing function the job is sent as it is. With one, it is set back to its first
    // page before it is drawn.
    if (regenerate) {
        job->SetCurrentPage(0);
        regenerate(job);
    }
    // The task holds its own shared pointer, so the job lives until it is sent even if
    // DropJobToRegenerate lets go of it meanwhile.
    tasks.Post([this, job] { SendJobForPrinting(job); });
}

bool SpooledPrintManager::RegenerationNeeded(const std::shared_ptr<PrintJobInfo> &job) const {
    // The job may be empty, since Print passes on whatever GetCurrentJobToRegenerate returns.
    return NeedsDrawing(job, preferences->dynamicPageSyncMode->GetValue(),
                        [](const PrintJobInfo &job) { return job.regenerate; });
}

std::shared_ptr<PrintJobInfo> SpooledPrintManager::GetCurrentJobToRegenerate() const {
    const std::lock_guard lock(regenerationMutex);
    return currentJobToRegenerate;
}

void SpooledPrintManager::DropJobToRegenerate() {
    std::shared_ptr<PrintJobInfo> job;
    {
        const std::lock_guard lock(regenerationMutex);
        // The job is only taken out under the lock. Its design handle is cleared after that, so
        // whatever this releases does not run while the mutex is held.
        job.swap(currentJobToRegenerate);
    }
    if (job)
        job->SetDesignHandle({});
}
