/*
 * Drives the printer by writing one label file's path at a time to pageToPrintPathName, and reacts
 * to properties that the printer, the user and the queue change. When remoteAlmostReady falls, the
 * label being printed is noted; when it rises, Advance chooses the next page or ends the job, and
 * remoteReady is set last. A new page comes back through nextPage, a new head of the queue through
 * currentJobChanged, and both lead to SetCurrentPrintPage, which computes path and label question
 * together. The mutex guards just printing, toDelete and approved, and no property is set while it
 * is held.
 */
#include "jobs/manual/ManualPrintManager.h"

#include "engine/StringOperation.h"
#include "jobs/queue/NeedsDrawing.h"
#include "jobs/queue/NeedsOtherLabels.h"
#include "jobs/store/DesignFile.h"
#include "properties/SystemManager.h"
#include "property/Watch.h"

using ManualPrintRules::Closing;

ManualPrintManager::ManualPrintManager(const ModelSetup &setup)
    : PrinterModel(setup.manager, setup.client), preferences(setup.models.printingPreferences),
      queue(setup.manualQueue), storedJobs(setup.models.storedJobFiles),
      addNextNewJobToQueue(setup.addNextNewJobToQueue),
      newPrintJobReceived(setup.newPrintJobReceived), emulatingPrintJobs(setup.emulatingPrintJobs) {
}

// The reactions are attached here and not in the constructor, because Watch is given the shared
// pointer, which exists only once the object is built. The last job is loaded before anything is
// watched, so the call of SetCurrentPrintPage near the end is what names its page.
std::shared_ptr<ManualPrintManager> ManualPrintManager::Create(const ModelSetup &setup) {
    auto printManager = std::make_shared<ManualPrintManager>(setup);
    printManager->LoadLastJob();
    const auto watch = [&](const auto &property, void (ManualPrintManager::*reaction)()) {
        Watch(printManager, property, reaction);
    };
    watch(printManager->remoteAlmostReady, &ManualPrintManager::DoPrintingComplete);
    watch(printManager->nextPage, &ManualPrintManager::DoCurrentPageChanged);
    watch(printManager->wrapOnlyMode, &ManualPrintManager::SetCurrentPrintPage);
    watch(printManager->testPrintMode, &ManualPrintManager::SetCurrentPrintPage);
    watch(printManager->pauseQueue, &ManualPrintManager::DoPauseQueueChanged);
    watch(printManager->promptJobDelete, &ManualPrintManager::SetCurrentPrintPage);
    watch(printManager->promptAllJobsDelete, &ManualPrintManager::SetCurrentPrintPage);
    watch(printManager->upgradeUIActive, &ManualPrintManager::DoUpgradeUIChanged);
    watch(printManager->showWrongLabelWarning, &ManualPrintManager::CheckLabels);
    watch(printManager->substratePartNumber, &ManualPrintManager::CheckLabels);
    watch(printManager->substrateMode, &ManualPrintManager::CheckLabels);
    watch(printManager->mediaMismatchContinueJob, &ManualPrintManager::DoLabelsApproved);
    watch(printManager->mediaMismatchCloseJob, &ManualPrintManager::DoLabelsRefused);
    watch(printManager->queue->currentJobChanged, &ManualPrintManager::DoCurrentJobChanged);
    // The store has listened for longer.
    printManager->OnNewPrintJobReceived();
    watch(setup.newPrintJobReceived, &ManualPrintManager::OnNewPrintJobReceived);
    // DoPageRegenerationRequested acts only while the response is below the request. A higher
    // number left from before would make it pass over new requests.
    printManager->pageRegenerationResponse->SetValue(0);
    watch(printManager->pageRegenerationRequest, &ManualPrintManager::DoPageRegenerationRequested);
    // The printer may still have the page of a screen that ended in a cycle, and wait to go on.
    printManager->SetCurrentPrintPage();
    // If a cycle is still running, remoteReady is left alone, since DoPrintingComplete sets it
    // when that cycle ends.
    if (printManager->remoteAlmostReady->GetValue() && !printManager->remoteReady->GetValue())
        printManager->remoteReady->SetValue(true);
    return printManager;
}

void ManualPrintManager::LoadLastJob() {
    if (!preferences->loadLastJob->GetValue())
        return currentPrintJobID->SetValue("");
    // The property still holds the path of the former run. AddJob ignores a null job, and
    // ShowCurrentJob then finds an empty queue and changes nothing.
    queue->AddJob(storedJobs->GetPrintJobByPath(
        StringOperation::WStringFromUtf8(currentPrintJobID->GetValue())));
    ShowCurrentJob();
}

// An empty number and the value the property is declared with both count as unknown. NeedsApproval
// asks nothing when either side is unknown.
static bool IsKnown(const std::string &partNumber) {
    return !partNumber.empty() &&
           partNumber != FirmwareDriver::SubstratePrinterProperties::SubstratePartNumber.value;
}

bool ManualPrintManager::NeedsApproval(const Job &job) const {
    const std::string loaded = substratePartNumber->GetValue();
    if (!showWrongLabelWarning->GetValue() || !IsKnown(loaded) || !IsKnown(job->mediaPartNumber) ||
        !NeedsOtherLabels(job->mediaPartNumber, job->disableMediaPartNumberMatch, loaded,
                          substrateMode->GetValue()))
        return false;
    const std::lock_guard lock(mutex);
    // An approval holds for one order on one part number. If a job is approved on labels X and Y
    // is loaded, the pair differs and the user is asked again; back on X the old approval still
    // counts, unless another has replaced it. Jobs are compared by pointer, so a second order of
    // the same design has its own question.
    return approved != std::pair(job, loaded);
}

std::pair<std::wstring, bool> ManualPrintManager::PageToPrint() const {
    const Job job = CurrentJob();
    ManualPrintRules::Modes modes{testPrintMode->GetValue(), wrapOnlyMode->GetValue(),
                                  pauseQueue->GetValue() || IsAskingToDelete()};
    // The question is raised only if nothing else keeps the job from printing, so this must be
    // computed before it is added to the paused mode below.
    const bool isAsked =
        job && !modes.testPrint && !modes.wrapOnly && !modes.paused && NeedsApproval(job);
    modes.paused |= isAsked;
    return {ManualPrintRules::PageToPrint(job.get(), nextPage->GetValue(), modes), isAsked};
}

void ManualPrintManager::SetCurrentPrintPage() {
    // A cycle may end as the user pauses. Whoever tells the printer last looks once more.
    std::pair<std::wstring, bool> told;
    // For example, one thread computes page 3, the user pauses, another thread writes the paused
    // result, and then the first writes page 3. Its second look differs from what it told, so it
    // writes again.
    do {
        told = PageToPrint();
        pageToPrintPathName->SetValue(StringOperation::WStringToUtf8(told.first));
        asksForOtherLabels->SetValue(told.second);
    } while (told != PageToPrint());
}

void ManualPrintManager::DoCurrentPageChanged() {
    const std::uint32_t page = nextPage->GetValue();
    const Job job = CurrentJob();
    // ShowCurrentJob copies the job's page to nextPage, and the comparison keeps that from
    // requesting another drawing. InvalidPageNumber is what UpdateCurrentJob writes when there is
    // no job, and must not reach one.
    if (job && page != InvalidPageNumber && page != job->CurrentPage()) {
        // The page is stored before the check, because RegenerationNeeded looks for the file of
        // the job's current page.
        job->CurrentPage(page);
        if (RegenerationNeeded(job))
            updateJobRequest->SetValue(true);
    }
    SetCurrentPrintPage();
}

void ManualPrintManager::DoPauseQueueChanged() {
    if (!pauseQueue->GetValue())
        return SetCurrentPrintPage();
    // Also what prints without a job, until its mode is chosen again.
    pageToPrintPathName->SetValue("");
    asksForOtherLabels->SetValue(false);
}

// Saves both modes, pauses the queue for the upgrade, and afterwards restores only what it
// changed. A queue that was running in wrap-only mode is resumed in that mode, while one the user
// had paused stays paused. With the initial values, true and false, an end without a start changes
// neither mode.
void ManualPrintManager::DoUpgradeUIChanged() {
    if (upgradeUIActive->GetValue()) {
        pausedBeforeUpgrade = pauseQueue->GetValue();
        pauseQueue->SetValue(true);
        wrapOnlyBeforeUpgrade = wrapOnlyMode->GetValue();
        wrapOnlyMode->SetValue(false);
    } else {
        if (!pausedBeforeUpgrade)
            pauseQueue->SetValue(false);
        if (wrapOnlyBeforeUpgrade)
            wrapOnlyMode->SetValue(true);
    }
}

void ManualPrintManager::DoCurrentJobChanged() {
    // Each job has its own question, also when it reads like the last one.
    asksForOtherLabels->SetValue(false);
    ShowCurrentJob();
    // The label of the former job goes at once, also when the new one has the same number.
    SetCurrentPrintPage();
    // With an empty queue ShowCurrentJob leaves the former job's values in place. They are cleared
    // by UpdateCurrentJob, which answers this request.
    updateJobRequest->SetValue(true);
}

void ManualPrintManager::CheckLabels() {
    // Else a new roll would give a paused printer the test label, which the pause has taken back.
    if (asksForOtherLabels->GetValue() != PageToPrint().second)
        SetCurrentPrintPage();
}

void ManualPrintManager::DoLabelsApproved() {
    {
        // The lock must end before CheckLabels, which reaches NeedsApproval; that takes the same
        // mutex, and it is not recursive.
        const std::lock_guard lock(mutex);
        approved = {CurrentJob(), substratePartNumber->GetValue()};
    }
    CheckLabels();
}

void ManualPrintManager::DoLabelsRefused() {
    // Closed, it might be queued again or deleted.
    if (asksForOtherLabels->GetValue())
        CancelJob(0);
    else
        CloseCurrentJob();
}

void ManualPrintManager::ShowCurrentJob() {
    const Job job = CurrentJob();
    if (!job)
        return;
    // This equals the job's own page, so DoCurrentPageChanged sees no new page and does not ask
    // for a drawing.
    nextPage->SetValue(job->CurrentPage());
    currentPrintJobMediaName->SetValue(job->mediaPartNumber);
    currentPrintJobDisableMediaNameMatch->SetValue(job->disableMediaPartNumberMatch);
    printJobPages->SetValue(job->numOfLabels);
    isCurrentJobDynamic->SetValue(job->regenerate);
    currentPrintJobID->SetValue(StringOperation::WStringToUtf8(job->path));
}

// Runs at both ends of a cycle. At the start the swap stores the label in printing; at the end the
// label here is empty, so the swap fetches the stored one and clears it. If page 4 starts and the
// user turns to page 7 meanwhile, Advance still receives page 4, sees that the job is elsewhere,
// and leaves 7 alone.
void ManualPrintManager::DoPrintingComplete() {
    const bool isComplete = remoteAlmostReady->GetValue();
    Label label;
    // The user may pause or open another job before the cycle ends.
    if (const Job job = CurrentJob();
        !isComplete && job && !testPrintMode->GetValue() && !wrapOnlyMode->GetValue())
        label = {job, job->CurrentPage()};
    {
        const std::lock_guard lock(mutex);
        std::swap(label, printing);
    }
    if (!isComplete)
        return;
    // Counted before Advance, which may remove the last job and so leave the queue empty for a
    // label that did print.
    if (testPrintMode->GetValue() || wrapOnlyMode->GetValue() || !queue->Empty())
        cyclesCount->SetValue(cyclesCount->GetValue() + 1);
    Advance(label);
    // Last: the next cycle may start at once.
    remoteReady->SetValue(true);
}

void ManualPrintManager::Advance(const Label &printed) {
    const auto &[job, page] = printed;
    // The user may have chosen another label meanwhile, or ended the job.
    if (!queue->Contains(job) || job->CurrentPage() != page ||
        preferences->printMode->GetValue() != 0)
        return;
    const bool isCurrent = job == CurrentJob();
    // An empty result means that the job is complete; otherwise it is the page to print next.
    const auto next = ManualPrintRules::AfterCycle(
        page, job->numOfLabels,
        job->printsOnce || preferences->closePrintJobWhenComplete->GetValue());
    // Going through nextPage lets DoCurrentPageChanged store the page in the job, request a
    // drawing if needed and name the file.
    if (next && isCurrent)
        return nextPage->SetValue(*next);
    // Also for those who go on where a job stopped.
    job->CurrentPage(next.value_or(0));
    // The job of a question stays for its answer.
    const bool isAsking = IsAskingToDelete();
    // PlaceToDelete gives -1 if the job has left the queue. Converted to an unsigned place, that
    // is beyond the end, so GetJob returns null, which never equals this job.
    if (next || (isAsking && queue->GetJob(PlaceToDelete()) == job))
        return;
    // The user is asked about the current job alone, and about one at a time.
    End(job, isCurrent && !isAsking ? ManualPrintRules::WhenClosed(*preferences, *job)
                                    : ManualPrintRules::WhenKept(*preferences, *job));
}

bool ManualPrintManager::RegenerationNeeded(const std::shared_ptr<PrintJobInfo> &job) const {
    return NeedsDrawing(job, preferences->dynamicPageSyncMode->GetValue(),
                        [](const PrintJobInfo &design) {
                            // A dynamic design counts as needing a drawing at each label, any
                            // other only while the file of its current page is missing.
                            return design.regenerate || !design.GetCurrentPageFileExists();
                        });
}

void ManualPrintManager::DoPageRegenerationRequested() {
    if (pageRegenerationResponse->GetValue() < pageRegenerationRequest->GetValue())
        updateJobRequest->SetValue(true);
}

// Answers updateJobRequest. It publishes whether labels are drawn one by one, draws the current
// one if needed, shows the job's values and last answers the printer's request. With an empty
// queue it resets what ShowCurrentJob had published.
void ManualPrintManager::UpdateCurrentJob(const Regenerate &regenerate) {
    const Job job = CurrentJob();
    if (!job) {
        nextPage->SetValue(InvalidPageNumber);
        currentPrintJobMediaName->SetValue("");
        currentPrintJobDisableMediaNameMatch->SetValue(false);
        currentPrintJobID->SetValue("");
        printJobPages->SetValue(0);
        regeneratePageOnTrigger->SetValue(false);
        isCurrentJobDynamic->SetValue(false);
        return pageRegenerationResponse->SetValue(0);
    }

    // For the whole job, and first: the next label is named before it is drawn, and a cycle may
    // start at any time.
    const bool isDrawnByLabel =
        regenerate && NeedsDrawing(job, preferences->dynamicPageSyncMode->GetValue(),
                                   [](const PrintJobInfo &) { return true; });
    if (regeneratePageOnTrigger->GetValue() != isDrawnByLabel)
        regeneratePageOnTrigger->SetValue(isDrawnByLabel);
    // The flag above describes the whole job and may be true although this label's file already
    // exists; only this second check decides about drawing now.
    if (isDrawnByLabel && RegenerationNeeded(job)) {
        static constexpr std::uint32_t Whole = 1;
        regenerate(job, preferences->dynamicPageSyncMode->GetValue() == Whole);
    }
    ShowCurrentJob();
    const std::uint32_t request = pageRegenerationRequest->GetValue();
    const std::uint32_t response = pageRegenerationResponse->GetValue();
    // Answered only after regenerate has returned. A request of 5 with a response of 0 is answered
    // with 6, and DoPageRegenerationRequested then stays quiet until the request exceeds 6. A job
    // not drawn by label puts the response back to 0.
    if (isDrawnByLabel && response < request)
        pageRegenerationResponse->SetValue(request + 1);
    else if (!isDrawnByLabel && response != 0)
        pageRegenerationResponse->SetValue(0);
}

void ManualPrintManager::OnNewPrintJobReceived() {
    const std::string path = newPrintJobReceived->GetValue();
    if (path.empty() || emulatingPrintJobs->GetValue())
        return;
    if (const auto job = storedJobs->GetPrintJobByPath(StringOperation::WStringFromUtf8(path)))
        QueueArrival(job);
    // Cleared also when no job was found, so that the path is not handled twice. A call caused by
    // this clearing ends at the check for an empty path.
    newPrintJobReceived->SetValue("");
}

void ManualPrintManager::QueueArrival(const std::shared_ptr<PrintJobInfo> &job) {
    const std::uint32_t promised = addNextNewJobToQueue->GetValue();
    // The texts of a template are samples until somebody fills it in.
    if (promised == 0 && IsTemplate(*job))
        return;
    if (!ManualPrintRules::TakesArrival(*preferences, promised, queue->Empty()))
        return;
    // Only an arrival that is really queued uses up a promise, so 2 becomes 1 here. The check also
    // keeps the unsigned count from wrapping below 0.
    if (promised > 0)
        addNextNewJobToQueue->SetValue(promised - 1);
    queue->AddJob(job);
    isJobAdded->SetValue(true);
}

void ManualPrintManager::End(const Job &job, Closing closing) {
    switch (closing) {
    case Closing::Ask:
        // While a question is open toDelete keeps its job, so the answer cannot hit another one.
        if (!promptJobDelete->GetValue()) {
            const std::lock_guard lock(mutex);
            toDelete = job;
        }
        return promptJobDelete->SetValue(true);
    case Closing::Delete:
        // Removed before the path is looked up; otherwise the job would find itself in the queue
        // and its files would never be deleted.
        queue->Remove(job);
        // Another order for it may wait.
        if (!queue->IsInQueueByPath(job->path))
            DeleteStored(*job);
        return;
    case Closing::QueueAgain:
        // The new order is added before the old one is removed. The other way round, the path
        // could leave the queue for a moment, and the queue would have its unpacked files deleted.
        queue->AddJob(job);
        break;
    case Closing::Remove:
        break;
    }
    queue->Remove(job);
}

void ManualPrintManager::CloseJob(std::size_t place) {
    if (const Job job = queue->GetJob(place))
        End(job, ManualPrintRules::WhenClosed(*preferences, *job));
}

void ManualPrintManager::CloseAllJobs() {
    // Each once: closed jobs may be queued again.
    for (std::size_t jobs = queue->NumJobs(); jobs > 0 && !promptJobDelete->GetValue(); --jobs)
        CloseCurrentJob();
}

int ManualPrintManager::PlaceToDelete() const {
    // The copy is taken before the lock, and the job is found by pointer, so moves within the
    // queue do not matter. Without a job to delete the search fails and gives -1.
    const auto jobs = queue->GetJobs();
    const std::lock_guard lock(mutex);
    const auto place = std::ranges::find(jobs, toDelete);
    return place == jobs.end() ? -1 : static_cast<int>(place - jobs.begin());
}

void ManualPrintManager::DeleteJob(std::size_t place) {
    if (const Job job = queue->GetJob(place))
        End(job, Closing::Delete);
}

void ManualPrintManager::DeleteStored(const PrintJobInfo &job) const {
    namespace General = SystemManager::General;
    // Only both settings together keep the files; the job still leaves the queue.
    if (Held(General::AdminPasswordEnabled, false) && Held(General::ProtectManageFiles, false))
        return;
    // What was queued by its path alone may be any folder.
    if (storedJobs->GetPrintJobByPath(job.path))
        storedJobs->RemoveFile(job.path);
}

void ManualPrintManager::DeleteAllJobs() {
    // Other orders of the same path need no check as in End, because the whole queue is emptied
    // afterwards.
    for (const Job &job : queue->GetJobs())
        DeleteStored(*job);
    queue->CancelAllJobs();
}

void ManualPrintManager::RemoveJobFromQueue(std::size_t place) {
    if (const Job job = queue->GetJob(place))
        End(job, ManualPrintRules::WhenKept(*preferences, *job));
}

void ManualPrintManager::RemoveAllJobsFromQueue() {
    for (const Job &job : queue->GetJobs())
        job->CurrentPage(0);
    queue->CancelAllJobs();
}

void ManualPrintManager::CancelJob(std::size_t place) {
    if (const Job job = queue->GetJob(place)) {
        // Unlike End, this does not consult the preferences about closed jobs.
        job->CurrentPage(0);
        queue->Remove(job);
    }
}

void ManualPrintManager::CancelAllJobs() {
    if (!preferences->deletePrintJobWhenClosed->GetValue())
        RemoveAllJobsFromQueue();
    else if (preferences->promptForDeleteConfirmation->GetValue())
        promptAllJobsDelete->SetValue(!queue->Empty());
    else
        DeleteAllJobs();
}
