#include "jobs/store/KQStoredPrintJobsManager.h"

#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "jobs/queue/PrintQueue.h"
#include "jobs/store/DesignFile.h"

using PrintEngine::UDF::OpenErrorTypes;

JobStoreScan::Jobs KQStoredPrintJobsManager::Shown() const {
    const auto store = model.Get();
    return store ? store->list->Shown() : JobStoreScan::Jobs();
}

JobStoreScan::Jobs KQStoredPrintJobsManager::Chosen() const {
    const auto store = model.Get();
    return store ? store->list->selection.Get() : JobStoreScan::Jobs();
}

uint KQStoredPrintJobsManager::numFiles() {
    const auto store = model.Get();
    return store ? static_cast<uint>(store->list->NumFiles()) : 0;
}

uint KQStoredPrintJobsManager::sortByIndex() {
    const auto store = model.Get();
    return store ? store->list->sortByIndex->GetValue() : 0;
}

void KQStoredPrintJobsManager::setSortByIndex(uint index) {
    if (const auto store = model.Get()) {
        store->list->sortByIndex->SetValue(index);
        Q_EMIT sortByIndexChanged();
    }
}

void KQStoredPrintJobsManager::sortFiles(uint sortby) {
    if (const auto store = model.Get()) {
        store->list->Sort(static_cast<std::uint8_t>(sortby));
        Q_EMIT sortByIndexChanged();
    }
}

uint KQStoredPrintJobsManager::deleteProgress() {
    const auto store = model.Get();
    return store ? store->deleteProgress->GetValue() : 0;
}

bool KQStoredPrintJobsManager::hasImportError() {
    const auto store = model.Get();
    return store && store->importError->GetValue();
}

void KQStoredPrintJobsManager::searchFiles(QString pattern) {
    if (const auto store = model.Get()) {
        store->list->SearchFiles(pattern.toStdWString());
        store->list->UseSearchResults(true);
        Q_EMIT fileListChanged();
    }
}

void KQStoredPrintJobsManager::searchCleared() {
    if (const auto store = model.Get()) {
        store->list->UseSearchResults(false);
        Q_EMIT fileListChanged();
    }
}

void KQStoredPrintJobsManager::updateList() {
    if (const auto store = model.Get())
        store->UpdateListOfJobs();
}

QVariantList KQStoredPrintJobsManager::getFilteredFileIndicies() const {
    QVariantList places;
    int place = 0;
    for (const auto &job : Shown()) {
        if (JobFilter::Passes(*job, filterFlags))
            places.append(place);
        ++place;
    }
    return places;
}

QVariantList KQStoredPrintJobsManager::getFilteredPaths() const {
    QVariantList paths;
    for (const auto &job : Shown())
        if (JobFilter::Passes(*job, filterFlags))
            paths.append(QString::fromStdWString(job->path));
    return paths;
}

void KQStoredPrintJobsManager::selected(int i, bool value) {
    const auto store = model.Get();
    const auto job = store && i >= 0 ? store->list->At(static_cast<std::size_t>(i)) : nullptr;
    if (!job)
        return;
    job->selected = value;
    if (value)
        store->list->selection.Add(job);
    else
        store->list->selection.Remove(job);
    Q_EMIT fileListChanged();
}

void KQStoredPrintJobsManager::clearAllSelection() {
    const auto store = model.Get();
    if (!store)
        return;
    for (const auto &job : store->list->All())
        job->selected = false;
    store->list->selection.Clear();
    Q_EMIT fileListChanged();
}

void KQStoredPrintJobsManager::selectAllFiles() {
    const auto store = model.Get();
    if (!store)
        return;
    clearAllSelection();
    for (const auto &job : store->list->Shown())
        if (JobFilter::Passes(*job, filterFlags) && !store->queue->IsInQueueByPath(job->path)) {
            job->selected = true;
            store->list->selection.Add(job);
        }
    Q_EMIT fileListChanged();
}

bool KQStoredPrintJobsManager::allFilesSelected() {
    const auto store = model.Get();
    return store && Chosen().size() + store->queue->NumJobs() == numFilesVisible();
}

void KQStoredPrintJobsManager::saveSelection() {
    if (const auto store = model.Get())
        store->list->selection.Save(store->list->Shown());
}

void KQStoredPrintJobsManager::restoreSelection() {
    if (const auto store = model.Get())
        store->list->selection.Restore(store->list->Shown());
}

static bool IsFolder(const std::shared_ptr<PrintJobInfo> &job) {
    return FileOperation::IsDirectory(job->path);
}

/// Only the first label of a stored design is there before it prints.
static bool IsDrawnFirst(const std::shared_ptr<PrintJobInfo> &job) {
    return IsDesign(*job) && IsFolder(job);
}

/// The printer reads it from its file. Any other file has to become a job first.
static bool IsScript(const std::shared_ptr<PrintJobInfo> &job) {
    return job->jobSource == JobMetaDataContainer::ZPLSourceName && !IsFolder(job);
}

static bool IsToBeImported(const std::shared_ptr<PrintJobInfo> &job) {
    return !IsScript(job) && !IsFolder(job);
}

bool KQStoredPrintJobsManager::areAnySelectedJobsProcessed() const {
    return std::ranges::any_of(Chosen(), IsFolder);
}

bool KQStoredPrintJobsManager::areAllSelectedJobsProcessed() const {
    return std::ranges::all_of(Chosen(), IsFolder);
}

bool KQStoredPrintJobsManager::isSelectedJobATemplate() const {
    return std::ranges::any_of(Chosen(), [](const auto &job) { return IsTemplate(*job); });
}

QString KQStoredPrintJobsManager::getProcessedTWXFileExtension() const {
    return QString::fromStdWString(PrintJobInfo::UDFFileExtension);
}

QString KQStoredPrintJobsManager::getSelectedFullFilePath() const {
    const auto chosen = Chosen();
    if (chosen.empty())
        return {};
    const PrintJobInfo &job = *chosen.front();
    return QString::fromStdWString(
        job.jobType == JobMetaDataContainer::JobTypeStore ? DesignFileOf(job) : job.path);
}

QString KQStoredPrintJobsManager::getInternalJobProcessingTempFolder() const {
    return QString::fromStdString(JobFileSystemStrings::InternalJobProcessingTempFolder);
}

void KQStoredPrintJobsManager::removeFiles() {
    const auto store = model.Get();
    if (!store)
        return;
    std::vector<std::wstring> paths;
    for (const auto &job : store->list->Shown())
        if (job->selected && !store->IsToBePrinted(job->path))
            paths.push_back(job->path);
    store->DeleteJobs(paths);
}

/// Labels of an earlier print would pass for new ones. False on a locked stick, also when it holds
/// none: no label can be drawn there.
static bool ForgetLabels(const PrintJobInfo &job) {
    std::error_code error;
    std::filesystem::remove(FilePath(job.GetPageFilePathName(0)).path, error);
    return !error;
}

void KQStoredPrintJobsManager::Print(JobStoreScan::Jobs jobs) {
    const auto store = model.Get();
    if (!isEmulating() && std::ranges::any_of(jobs, IsToBeImported)) {
        const auto others = std::stable_partition(jobs.begin(), jobs.end(), [](const auto &job) {
            return IsToBeImported(job) || (IsFolder(job) && !IsDrawnFirst(job));
        });
        store->ImportJobs({jobs.begin(), others}, true);
        jobs.erase(jobs.begin(), others);
    }
    JobStoreScan::Jobs ready;
    for (const auto &job : jobs) {
        if (IsScript(job)) {
            store->fileNameOfScriptToPrint->SetValue(StringOperation::WStringToUtf8(job->path));
            continue;
        }
        if (!IsDrawnFirst(job)) {
            ready.push_back(job);
            continue;
        }
        // Its folder holds the labels that are still to print.
        if (store->IsToBePrinted(job->path))
            continue;
        if (DesignFileOf(*job).empty()) {
            // Its name leads out of its folder.
            reportFileOpenError(OpenErrorTypes::NothingReported, {});
            continue;
        }
        if (!ForgetLabels(*job)) {
            reportFileOpenError(OpenErrorTypes::NotStored, {});
            continue;
        }
        // Before the request: the answer may come at once, and takes it back.
        setTwxFileIsProcessing(true);
        store->designs->DrawLabels(job);
    }
    clearAllSelection();
    AddToQueue(ready);
}

void KQStoredPrintJobsManager::AddToQueue(const JobStoreScan::Jobs &jobs) {
    if (jobs.empty())
        return;
    const auto store = model.Get();
    for (const auto &job : jobs)
        store->queue->AddJob(job);
    Q_EMIT printJobAdded();
    Q_EMIT fileListChanged();
}

void KQStoredPrintJobsManager::addToPrintQueue() {
    if (!model.Get())
        return;
    JobStoreScan::Jobs jobs = Shown();
    std::erase_if(jobs, [](const auto &job) { return !job->selected; });
    Print(jobs);
}

void KQStoredPrintJobsManager::addToPrintQueue(const QString &jobName) {
    const auto store = model.Get();
    const auto job = store ? store->list->GetPrintJobByName(jobName.toStdWString()) : nullptr;
    if (job && !store->IsToBePrinted(job->path))
        Print({job});
}

void KQStoredPrintJobsManager::createAndAddTemplateJobToPrintQueue(const QString &newJobPath) {
    if (const auto store = model.Get())
        store->PrintOnce(newJobPath.toStdWString());
}

void KQStoredPrintJobsManager::importPrintJobs(bool addImportedJobsToQueue) {
    const auto store = model.Get();
    const JobStoreScan::Jobs chosen = Chosen();
    if (chosen.empty())
        return;
    if (addImportedJobsToQueue || areAllSelectedJobsProcessed()) {
        Print(chosen);
        return;
    }
    store->ImportJobs(chosen, false);
    clearAllSelection();
}

void KQStoredPrintJobsManager::reportFileOpenError(OpenErrorTypes errorType,
                                                   const QString &missingFonts) {
    if (const auto store = model.Get())
        store->ReportFileOpenError(errorType, missingFonts.toStdString());
}

void KQStoredPrintJobsManager::setImportInProgress(bool newValue) {
    if (importInProgress.exchange(newValue) == newValue)
        return;
    Q_EMIT importInProgressChanged(newValue);
    if (!newValue)
        updateList();
}

void KQStoredPrintJobsManager::setTwxFileIsProcessing(bool newValue) {
    if (twxFileIsProcessing.exchange(newValue) != newValue)
        Q_EMIT twxFileIsProcessingChanged(newValue);
}

void KQStoredPrintJobsManager::setCurrentSelectionDuplicateImport(bool newValue) {
    if (currentSelectionDuplicateImport.exchange(newValue) != newValue)
        Q_EMIT currentSelectionDuplicateImportChanged(newValue);
}

void KQStoredPrintJobsManager::resetImport() {
    const auto store = model.Get();
    if (!store)
        return;
    store->allJobsProcessingComplete->SetValue(true);
    setImportInProgress(false);
    // An import that still runs tells its end itself, and whether it failed.
    Q_EMIT importingChanged(importing());
    Write_percentDone(0);
}

void KQStoredPrintJobsManager::FollowList() {
    if (const auto store = model.Get())
        store->list->selection.Renew(store->list->All());
    Q_EMIT fileListSizeOrOrderChanged();
    // Who shows the number of jobs follows this one.
    Q_EMIT fileListChanged();
}

void KQStoredPrintJobsManager::FollowUSB(bool isAvailable) {
    Q_EMIT externalUSBAvailableChanged(isAvailable);
    if (isAvailable)
        return;
    if (const auto store = model.Get()) {
        const std::size_t queued = store->queue->NumJobs();
        store->queue->CancelAllExternalJobs();
        if (store->queue->NumJobs() < queued)
            reportFileOpenError(OpenErrorTypes::NotStored, {});
    }
    resetImport();
}

void KQStoredPrintJobsManager::FollowDeletion(uint percent) {
    if (percent == 100)
        clearAllSelection();
    Q_EMIT deleteProgressChanged();
}

void KQStoredPrintJobsManager::FollowAddedJob(bool isAdded) {
    const auto store = model.Get();
    if (!isAdded || !store)
        return;
    Q_EMIT printJobAdded();
    store->isJobAdded->SetValue(false);
}

/// The same design was imported before.
void KQStoredPrintJobsManager::ReplaceOlder(const std::wstring &folder) {
    const auto store = model.Get();
    setCurrentSelectionDuplicateImport(false);
    for (const std::wstring &older : FindDuplicates(folder)) {
        if (std::ranges::any_of(Chosen(), [&](const auto &job) { return job->path == older; }))
            setCurrentSelectionDuplicateImport(true);
        if (!store->IsToBePrinted(older))
            store->list->RemoveDirectory(older);
    }
}

void KQStoredPrintJobsManager::TakeFirstPage(bool isDone) {
    // A slow stick takes its time, and whoever tells this has more to tell.
    if (isDone)
        tasks.Post([this] { StoreNewJob(); });
}

void KQStoredPrintJobsManager::StoreNewJob() {
    const auto store = model.Get();
    if (!store)
        return;
    const auto error = static_cast<OpenErrorTypes>(store->designs->errorCode->GetValue());
    const std::wstring path =
        StringOperation::WStringFromUtf8(store->designs->jobFolder->GetValue());
    std::string folder;
    if (IsFatalError(error)) {
        // What was drawn of it would keep the disk full. The printer may still name an earlier job.
        if (JobStoreScan::IsRest(path))
            FileOperation::DeleteDirectory(path, true, {});
        Write_twxJobProcessingResult(static_cast<int>(error));
        reportFileOpenError(error, {});
    } else {
        // First: without it the new job is none, and the older one stays.
        if (StoredPrintJobsManager::SetTransferComplete(path)) {
            folder = store->designs->jobFolder->GetValue();
            ReplaceOlder(path);
            Write_pathToRecentlyProcessedJob(QString::fromStdString(folder));
            saveSelection();
            store->UpdateListOfJobs();
        } else {
            FileOperation::DeleteDirectory(path, true, {});
            reportFileOpenError(OpenErrorTypes::NotStored, {});
        }
    }
    store->designs->EndFirstPage(StringOperation::WStringFromUtf8(folder));
    Q_EMIT pathToTWXJobToProcessChanged({});
}

/// The answer may be one to an earlier run of this program, or the stick may have gone meanwhile.
static bool AreLabelsDrawn(const PrintJobInfo &job) {
    return FileOperation::Exists(job.GetPageFilePathName(0)) &&
           FileOperation::Exists(job.GetPageFilePathName(std::max(job.numOfLabels, 1U) - 1));
}

void KQStoredPrintJobsManager::TakeWholeJob(bool isDone) {
    const auto store = model.Get();
    if (!isDone || !store)
        return;
    if (const auto listed = store->designs->DrawnJob()) {
        // Other labels may have been chosen since it was listed.
        const auto job = std::make_shared<PrintJobInfo>(*listed);
        job->metaData = JSONJobMetaData::ReadMetaData(job->path);
        job->numOfLabels = job->metaData.NumberOfPages;
        const auto error = static_cast<OpenErrorTypes>(store->designs->errorCode->GetValue());
        if (AreLabelsDrawn(*job))
            AddToQueue({job});
        else
            reportFileOpenError(IsFatalError(error) ? error : OpenErrorTypes::NotStored, {});
    }
    store->designs->DrawNext();
    // Told each time: this one is no longer locked where it could not be drawn.
    twxFileIsProcessing = false;
    Q_EMIT twxFileIsProcessingChanged(false);
}

#include "moc_KQStoredPrintJobsManager.cpp"
