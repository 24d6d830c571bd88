#include "jobs/manual/ManualPrintManager.h"

#include "engine/StringOperation.h"
#include "jobs/queue/NeedsDrawing.h"
#include "property/Watch.h"

using ManualPrintRules::Closing;

ManualPrintManager::ManualPrintManager(const ModelSetup &setup)
    : PrinterModel(setup.manager, setup.client), preferences(setup.models.printingPreferences),
      queue(setup.manualQueue), storedJobs(setup.models.storedJobFiles),
      deleteHandler(setup.deleteHandler), addNextNewJobToQueue(setup.addNextNewJobToQueue),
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
    const Job job = storedJobs->GetPrintJobByPath(
        StringOperation::WStringFromUtf8(currentPrintJobID->GetValue()));
    if (!job)
        return;
    SetCurrentPrintJobProperties(job);
    queue->AddJob(job);
    nextPage->SetValue(job->CurrentPage());
}

void ManualPrintManager::TakeOverCycle() {
    const Label label{CurrentJob(), nextPage->GetValue()};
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

void ManualPrintManager::SetCurrentPrintPage() {
    const auto labelNow = [this] { return Label{CurrentJob(), nextPage->GetValue()}; };
    const auto pageOf = [this](const Label &label) {
        return ManualPrintRules::PageToPrint(
            label.job.get(), label.page,
            {testPrintMode->GetValue(), wrapOnlyMode->GetValue(), pauseQueue->GetValue()});
    };
    // Several threads change what prints. Whoever tells the printer last looks once more.
    std::wstring page;
    do {
        Label label = labelNow();
        page = pageOf(label);
        if (!page.empty()) {
            const bool isLabel = !testPrintMode->GetValue() && !wrapOnlyMode->GetValue();
            const std::lock_guard lock(mutex);
            published = isLabel ? std::move(label) : Label();
        }
        pageToPrintPathName->SetValue(StringOperation::WStringToUtf8(page));
    } while (page != pageOf(labelNow()));
}

void ManualPrintManager::DoCurrentPageChanged() {
    const Job job = CurrentJob();
    const std::uint32_t page = nextPage->GetValue();
    if (job && page != InvalidPageNumber) {
        const bool isOther = job->CurrentPage() != page;
        job->CurrentPage(page);
        if (isOther && RegenerationNeeded(job))
            updateJobRequest->SetValue(true);
    }
    SetCurrentPrintPage();
}

void ManualPrintManager::DoPauseQueueChanged() {
    if (pauseQueue->GetValue())
        ClearCurrentPrintPage();
    else
        DoCurrentPageChanged();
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
    if (const Job job = CurrentJob())
        SetCurrentPrintJobProperties(job);
    // The label of the former job goes at once, also when the new one has the same number.
    SetCurrentPrintPage();
    updateJobRequest->SetValue(true);
}

void ManualPrintManager::SetCurrentPrintJobProperties(const Job &job) {
    nextPage->SetValue(job->CurrentPage());
    currentPrintJobMediaName->SetValue(job->mediaPartNumber);
    currentPrintJobDisableMediaNameMatch->SetValue(job->disableMediaPartNumberMatch);
    printJobPages->SetValue(job->numOfLabels);
    isCurrentJobDynamic->SetValue(job->regenerate);
    currentPrintJobID->SetValue(StringOperation::WStringToUtf8(job->path));
}

void ManualPrintManager::DoPrintingComplete() {
    Label printed;
    {
        const std::lock_guard lock(mutex);
        if (!remoteAlmostReady->GetValue()) {
            // The user may pause or open another job before the cycle ends.
            printing = published;
            return;
        }
        printed = printing ? *std::exchange(printing, {}) : published;
    }
    if (testPrintMode->GetValue() || wrapOnlyMode->GetValue() || !queue->Empty())
        cyclesCount->SetValue(cyclesCount->GetValue() + 1);
    IncrementPage(printed);
    // Last: the next cycle may start at once.
    remoteReady->SetValue(true);
}

void ManualPrintManager::IncrementPage(const Label &printed) {
    const auto &[job, page] = printed;
    if (!job || !queue->IsInQueueByPath(job->path) || preferences->printMode->GetValue() != 0)
        return;
    const bool isCurrent = job == CurrentJob();
    if (isCurrent && page != nextPage->GetValue())
        return; // the user chose another label meanwhile
    const auto next = ManualPrintRules::AfterCycle(
        page, job->numOfLabels,
        job->printsOnce || preferences->closePrintJobWhenComplete->GetValue());
    if (next)
        return isCurrent ? nextPage->SetValue(*next) : job->CurrentPage(*next);

    job->CurrentPage(0); // also for those who go on where a job stopped
    // A question would be taken for one about the current job.
    if (!isCurrent)
        return Leave(queue->NumJobs(), job);
    CloseCurrentJob();
    // While the user is asked, a further cycle would print a label too many.
    if (promptJobDelete->GetValue() && job == CurrentJob())
        ClearCurrentPrintPage();
}

bool ManualPrintManager::RegenerationNeeded(const Job &job) const {
    return NeedsDrawing(job, preferences->dynamicPageSyncMode->GetValue(),
                        [](const PrintJobInfo &design) {
                            return design.regenerate || !design.GetCurrentPageFileExists();
                        });
}

void ManualPrintManager::DoPageRegenerationRequested() {
    if (pageRegenerationResponse->GetValue() >= pageRegenerationRequest->GetValue())
        return;
    printerWaits = true;
    updateJobRequest->SetValue(true);
}

void ManualPrintManager::UpdateCurrentJob(const Regenerate &regenerate) {
    const Job job = CurrentJob();
    const bool isAwaited = printerWaits.exchange(false);
    if (!job) {
        nextPage->SetValue(InvalidPageNumber);
        currentPrintJobMediaName->SetValue("");
        currentPrintJobDisableMediaNameMatch->SetValue(false);
        currentPrintJobID->SetValue("");
        printJobPages->SetValue(0);
        regeneratePageOnTrigger->SetValue(false);
        isCurrentJobDynamic->SetValue(false);
        pageRegenerationResponse->SetValue(0);
        return;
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
    if (!isDrawn && !isAwaited && pageRegenerationResponse->GetValue() != 0)
        pageRegenerationResponse->SetValue(0);
    SetCurrentPrintJobProperties(job);
    const std::uint32_t request = pageRegenerationRequest->GetValue();
    if ((isDrawn || isAwaited) && pageRegenerationResponse->GetValue() < request)
        pageRegenerationResponse->SetValue(request + 1);
}

void ManualPrintManager::OnNewPrintJobReceived() {
    const std::string path = newPrintJobReceived->GetValue();
    if (path.empty() || emulatingPrintJobs->GetValue())
        return;
    if (const Job job = storedJobs->GetPrintJobByPath(StringOperation::WStringFromUtf8(path)))
        QueueArrival(job);
    newPrintJobReceived->SetValue("");
}

void ManualPrintManager::QueueArrival(const Job &job) {
    const std::uint32_t promised = addNextNewJobToQueue->GetValue();
    if (!ManualPrintRules::TakesArrival(*preferences, promised, queue->Empty()))
        return;
    if (promised > 0)
        addNextNewJobToQueue->SetValue(promised - 1);
    queue->AddJob(job);
    isJobAdded->SetValue(true);
}

void ManualPrintManager::CloseJob(std::size_t place) {
    const Job job = queue->GetJob(place);
    if (!job)
        return;
    const Closing closing =
        job->printsOnce ? Closing::Remove : ManualPrintRules::WhenClosed(*preferences);
    if (closing == Closing::Ask)
        promptJobDelete->SetValue(true);
    else if (closing == Closing::Delete)
        Delete(place, job);
    else
        Leave(place, job);
}

void ManualPrintManager::CloseAllJobs() {
    // Closed jobs may be queued again.
    for (std::size_t open = queue->NumJobs(); open > 0 && !promptJobDelete->GetValue(); --open)
        CloseCurrentJob();
}

void ManualPrintManager::Delete(std::size_t place, const Job &job) {
    storedJobs->RemoveFile(job->path);
    Remove(place, job);
}

void ManualPrintManager::DeleteJob(std::size_t place) {
    if (const Job job = queue->GetJob(place))
        Delete(place, job);
}

void ManualPrintManager::DeleteAllJobs() {
    for (std::size_t queued = queue->NumJobs(); queued > 0; --queued)
        DeleteJob(0);
}

void ManualPrintManager::Leave(std::size_t place, const Job &job) {
    if (!job->printsOnce && ManualPrintRules::WhenKept(*preferences) == Closing::QueueAgain)
        queue->AddJob(job);
    Remove(place, job);
}

void ManualPrintManager::Remove(std::size_t place, const Job &job) {
    queue->Remove(place, job);
    if (!queue->IsInQueueByPath(job->path))
        deleteHandler->DeleteUnpacked(job->path);
}

void ManualPrintManager::RemoveJobFromQueue(std::size_t place) {
    if (const Job job = queue->GetJob(place))
        Leave(place, job);
}

void ManualPrintManager::RemoveAllJobsFromQueue() {
    for (std::size_t place = 0; place < queue->NumJobs(); ++place)
        if (const Job job = queue->GetJob(place))
            job->CurrentPage(0);
    queue->CancelAllJobs();
}

void ManualPrintManager::CancelJob(std::size_t place) {
    if (const Job job = queue->GetJob(place)) {
        job->CurrentPage(0);
        Remove(place, job);
    }
}

void ManualPrintManager::CancelAllJobs() {
    const Closing closing = ManualPrintRules::WhenClosed(*preferences);
    if (closing == Closing::Ask)
        promptAllJobsDelete->SetValue(true);
    else if (closing == Closing::Delete)
        DeleteAllJobs();
    else
        RemoveAllJobsFromQueue();
}
