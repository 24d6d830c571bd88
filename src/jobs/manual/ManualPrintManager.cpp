#include "jobs/manual/ManualPrintManager.h"

#include "engine/StringOperation.h"
#include "jobs/queue/NeedsDrawing.h"
#include "property/Watch.h"

#include <QScopedValueRollback>

using ManualPrintRules::Closing;

/// Set while this thread tells the next label of the current job. Else the user has chosen one.
static thread_local bool tellsNextPage = false;

ManualPrintManager::ManualPrintManager(const ModelSetup &setup)
    : PrinterModel(setup.manager, setup.client), preferences(setup.models.printingPreferences),
      queue(setup.manualQueue), storedJobs(setup.models.storedJobFiles),
      addNextNewJobToQueue(setup.addNextNewJobToQueue),
      newPrintJobReceived(setup.newPrintJobReceived), emulatingPrintJobs(setup.emulatingPrintJobs) {
}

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
    watch(printManager->upgradeUIActive, &ManualPrintManager::DoUpgradeUIChanged);
    watch(printManager->mediaMismatchCloseJob, &ManualPrintManager::CloseCurrentJob);
    watch(printManager->queue->currentJobChanged, &ManualPrintManager::DoCurrentJobChanged);
    // The store has listened for longer.
    printManager->OnNewPrintJobReceived();
    watch(setup.newPrintJobReceived, &ManualPrintManager::OnNewPrintJobReceived);
    printManager->pageRegenerationResponse->SetValue(0);
    watch(printManager->pageRegenerationRequest, &ManualPrintManager::DoPageRegenerationRequested);
    printManager->TakeOverCycle();
    return printManager;
}

void ManualPrintManager::LoadLastJob() {
    if (!preferences->loadLastJob->GetValue())
        return currentPrintJobID->SetValue("");
    queue->AddJob(storedJobs->GetPrintJobByPath(
        StringOperation::WStringFromUtf8(currentPrintJobID->GetValue())));
    ShowCurrentJob();
}

void ManualPrintManager::TakeOverCycle() {
    const Label label = NextLabel();
    const bool isOfJob =
        label.job && pageToPrintPathName->GetValue() ==
                         StringOperation::WStringToUtf8(label.job->GetPageFilePathName(label.page));
    // Else the printer would print the label of a job that is no longer open.
    SetCurrentPrintPage();
    if (remoteReady->GetValue())
        return;
    if (isOfJob) {
        const std::lock_guard lock(mutex);
        printing = label;
    }
    // Nobody told the printer to go on.
    if (remoteAlmostReady->GetValue())
        DoPrintingComplete();
}

ManualPrintManager::Label ManualPrintManager::NextLabel() const {
    const Job job = CurrentJob();
    return {job, job ? job->CurrentPage() : InvalidPageNumber};
}

std::wstring ManualPrintManager::PageOf(const Label &label) {
    const auto &[job, page] = label;
    const bool isHeld = !job || job->question != 0 || nextPage->GetValue() == InvalidPageNumber;
    bool isAwaited = false;
    {
        const std::lock_guard lock(mutex);
        isAwaited = label == awaited;
    }
    return ManualPrintRules::PageToPrint(isHeld ? nullptr : job.get(), page,
                                         {testPrintMode->GetValue(), wrapOnlyMode->GetValue(),
                                          pauseQueue->GetValue() && !isAwaited});
}

void ManualPrintManager::SetCurrentPrintPage() {
    // Several threads change what prints. Whoever tells the printer last looks once more.
    std::wstring page;
    do {
        Label label = NextLabel();
        page = PageOf(label);
        if (!page.empty()) {
            const bool isLabel = !testPrintMode->GetValue() && !wrapOnlyMode->GetValue();
            const std::lock_guard lock(mutex);
            published = isLabel ? std::move(label) : Label();
        }
        pageToPrintPathName->SetValue(StringOperation::WStringToUtf8(page));
    } while (page != PageOf(NextLabel()));
}

void ManualPrintManager::DoCurrentPageChanged() {
    const std::uint32_t page = nextPage->GetValue();
    if (tellsNextPage)
        return;
    if (const Job job = CurrentJob(); job && page != InvalidPageNumber)
        MoveTo(job, page);
    else
        SetCurrentPrintPage();
}

void ManualPrintManager::MoveTo(const Job &job, std::uint32_t page) {
    const bool isOther = job->CurrentPage() != page;
    job->CurrentPage(page);
    if (job != CurrentJob())
        return;
    ShowCurrentJob();
    if (isOther && RegenerationNeeded(job))
        updateJobRequest->SetValue(true);
    SetCurrentPrintPage();
}

void ManualPrintManager::DoPauseQueueChanged() {
    // Also what prints without a job, until its mode is chosen again.
    if (pauseQueue->GetValue() && (testPrintMode->GetValue() || wrapOnlyMode->GetValue()))
        return pageToPrintPathName->SetValue("");
    SetCurrentPrintPage();
    if (printerWaits)
        updateJobRequest->SetValue(true);
}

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
    ShowCurrentJob();
    // The label of the former job goes at once, also when the new one has the same number.
    SetCurrentPrintPage();
    updateJobRequest->SetValue(true);
}

void ManualPrintManager::ShowCurrentJob() {
    Label label;
    do {
        label = NextLabel();
        const auto &[job, page] = label;
        if (!job)
            return;
        const QScopedValueRollback tells(tellsNextPage, true);
        nextPage->SetValue(page);
        currentPrintJobMediaName->SetValue(job->mediaPartNumber);
        currentPrintJobDisableMediaNameMatch->SetValue(job->disableMediaPartNumberMatch);
        printJobPages->SetValue(job->numOfLabels);
        isCurrentJobDynamic->SetValue(job->regenerate);
        currentPrintJobID->SetValue(StringOperation::WStringToUtf8(job->path));
    } while (label != NextLabel());
}

void ManualPrintManager::DoPrintingComplete() {
    Label printed;
    {
        std::unique_lock lock(mutex);
        if (!remoteAlmostReady->GetValue()) {
            // The user may pause or open another job before the cycle ends.
            printing = published;
            const bool wasAwaited = std::exchange(awaited, {}).job != nullptr;
            lock.unlock();
            if (wasAwaited)
                SetCurrentPrintPage();
            return;
        }
        printed = printing ? *std::exchange(printing, {}) : published;
    }
    if (testPrintMode->GetValue() || wrapOnlyMode->GetValue() || !queue->Empty())
        cyclesCount->SetValue(cyclesCount->GetValue() + 1);
    Advance(printed);
    // Last: the next cycle may start at once.
    remoteReady->SetValue(true);
}

void ManualPrintManager::Advance(const Label &printed) {
    const auto &[job, page] = printed;
    // The user may have chosen another label meanwhile.
    if (!job || job->CurrentPage() != page || preferences->printMode->GetValue() != 0)
        return;
    const auto next = ManualPrintRules::AfterCycle(
        page, job->numOfLabels,
        job->printsOnce || preferences->closePrintJobWhenComplete->GetValue());
    const bool isClosed = !queue->Contains(job);
    if (next || isClosed)
        MoveTo(job, next.value_or(0));
    if (isClosed) {
        // The job may have been opened again meanwhile, to go on where it stopped.
        for (const Job &again : queue->GetJobs())
            if (again->goesOn && again->path == job->path && again->CurrentPage() == page)
                MoveTo(again, next.value_or(0));
    } else if (!next) {
        job->CurrentPage(0); // also for those who go on where a job stopped
        Close(job);
    }
}

bool ManualPrintManager::RegenerationNeeded(const std::shared_ptr<PrintJobInfo> &job) const {
    return NeedsDrawing(job, preferences->dynamicPageSyncMode->GetValue(),
                        [](const PrintJobInfo &design) {
                            return design.regenerate || !design.GetCurrentPageFileExists();
                        });
}

void ManualPrintManager::DoPageRegenerationRequested() {
    if (pageRegenerationResponse->GetValue() >= pageRegenerationRequest->GetValue())
        return;
    printerWaits = true;
    Label label = NextLabel();
    {
        const std::lock_guard lock(mutex);
        awaited = std::move(label);
    }
    // A pause may have withdrawn the label at the same moment.
    if (pauseQueue->GetValue())
        SetCurrentPrintPage();
    updateJobRequest->SetValue(true);
}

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
        pageRegenerationResponse->SetValue(0);
        // One may have come meanwhile.
        return CurrentJob() ? DoCurrentJobChanged() : void();
    }

    // For the whole job, and first: the next label is named before it is drawn, and a cycle may
    // start at any time.
    const bool isDrawnByLabel =
        regenerate && NeedsDrawing(job, preferences->dynamicPageSyncMode->GetValue(),
                                   [](const PrintJobInfo &) { return true; });
    if (regeneratePageOnTrigger->GetValue() != isDrawnByLabel)
        regeneratePageOnTrigger->SetValue(isDrawnByLabel);
    const bool isDrawn = regenerate && RegenerationNeeded(job);
    if (isDrawn) {
        static constexpr std::uint32_t Whole = 1, Never = 2;
        const std::uint32_t syncMode = preferences->dynamicPageSyncMode->GetValue();
        if (syncMode != Never)
            regenerate(job, syncMode == Whole);
        SetCurrentPrintPage();
    }
    ShowCurrentJob();
    if (!isDrawn && !printerWaits) {
        if (pageRegenerationResponse->GetValue() != 0)
            pageRegenerationResponse->SetValue(0);
        return;
    }
    // The job may have been closed while it was drawn. Without a label the printer waits on.
    const std::uint32_t request = pageRegenerationRequest->GetValue();
    if (pageToPrintPathName->GetValue().empty())
        return;
    printerWaits = false;
    if (pageRegenerationResponse->GetValue() < request)
        pageRegenerationResponse->SetValue(request + 1);
}

void ManualPrintManager::OnNewPrintJobReceived() {
    const std::string path = newPrintJobReceived->GetValue();
    if (path.empty() || emulatingPrintJobs->GetValue())
        return;
    if (const auto job = storedJobs->GetPrintJobByPath(StringOperation::WStringFromUtf8(path)))
        QueueArrival(job);
    newPrintJobReceived->SetValue("");
}

void ManualPrintManager::QueueArrival(const std::shared_ptr<PrintJobInfo> &job) {
    const std::uint32_t promised = addNextNewJobToQueue->GetValue();
    // The texts of a template are samples until somebody fills it in.
    if (promised == 0 && job->jobSource == JobMetaDataContainer::TWKSourceName)
        return;
    if (!ManualPrintRules::TakesArrival(*preferences, promised, queue->Empty()))
        return;
    if (promised > 0)
        addNextNewJobToQueue->SetValue(promised - 1);
    queue->AddJob(job);
    isJobAdded->SetValue(true);
}

void ManualPrintManager::CloseJob(std::size_t place) {
    if (const Job job = queue->GetJob(place))
        Close(job);
}

void ManualPrintManager::End(const Job &job, Closing closing) {
    switch (closing) {
    case Closing::Ask:
        if (job->question == 0)
            job->question = ++questions;
        // Before anybody asks: a further cycle would print a label too many.
        SetCurrentPrintPage();
        promptJobDelete->SetValue(true);
        break;
    case Closing::Delete:
        DeleteStored(*job);
        queue->Remove(job);
        break;
    case Closing::QueueAgain:
        queue->AddAgain(job);
        break;
    case Closing::Remove:
        queue->Remove(job);
    }
}

void ManualPrintManager::Close(const Job &job) {
    End(job, ManualPrintRules::WhenClosed(*preferences, *job));
}

void ManualPrintManager::CloseAllJobs() {
    // Each once: closed jobs may be queued again, or wait for an answer.
    for (const Job &job : queue->GetJobs())
        Close(job);
}

void ManualPrintManager::DeleteJob(std::size_t place) {
    if (const Job job = queue->GetJob(place))
        End(job, Closing::Delete);
}

void ManualPrintManager::DeleteStored(const PrintJobInfo &job) const {
    // What was queued by its path alone may be any folder.
    if (storedJobs->GetPrintJobByPath(job.path))
        storedJobs->RemoveFile(job.path);
}

void ManualPrintManager::DeleteAllJobs() {
    for (const Job &job : queue->GetJobs())
        DeleteStored(*job);
    queue->CancelAllJobs();
}

void ManualPrintManager::RemoveJobFromQueue(std::size_t place) {
    if (const Job job = queue->GetJob(place))
        End(job, ManualPrintRules::WhenKept(*preferences, *job));
}

/// It begins anew when it is opened again, also when its label is still to end.
static void StartAnew(QueueEntry &job) {
    job.CurrentPage(0);
    job.SetCurrentPage(ManualPrintRules::NoPage);
}

void ManualPrintManager::RemoveAllJobsFromQueue() {
    for (const Job &job : queue->GetJobs())
        StartAnew(*job);
    queue->CancelAllJobs();
}

void ManualPrintManager::CancelJob(std::size_t place) {
    if (const Job job = queue->GetJob(place)) {
        StartAnew(*job);
        queue->Remove(job);
    }
}

void ManualPrintManager::CancelAllJobs() {
    if (!preferences->deletePrintJobWhenClosed->GetValue())
        RemoveAllJobsFromQueue();
    else if (preferences->promptForDeleteConfirmation->GetValue())
        promptAllJobsDelete->SetValue(true);
    else
        DeleteAllJobs();
}
