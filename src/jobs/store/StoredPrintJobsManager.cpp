#include "jobs/store/StoredPrintJobsManager.h"

#include "FeatureNames.h"
#include "common/FileNames.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "engine/PlatformStrings.h"
#include "engine/PrintProcess.h"
#include "jobs/queue/PrintQueue.h"
#include "properties/SystemManager.h"
#include "properties/ZplHost.h"
#include "property/Watch.h"

#include <filesystem>
#include <unistd.h>

static std::wstring PathIn(const Bound<StringProperty> &property) {
    return StringOperation::WStringFromUtf8(property->GetValue());
}

StoredPrintJobsManager::StoredPrintJobsManager(const ModelSetup &setup)
    : PrinterModel(setup.manager, setup.client), deleteProgress(setup.deleteProgress),
      emulatingPrintJobs(setup.emulatingPrintJobs), newPrintJobReceived(setup.newPrintJobReceived),
      list(setup.models.storedJobFiles), queue(setup.models.printQueue),
      deleteHandler(setup.deleteHandler),
      importer(TaskQueue::Hold(
          new PrintJobImporter(designs, queue, pathToStoredJobs, isJobAdded->WorkingProperty(),
                               percentDone->WorkingProperty(), importing->WorkingProperty(),
                               importError->WorkingProperty(), setup.importFilesInProgress))) {
    // The printer service asks for it.
    Bind(Application::PrintOperations::CorvanRotationCompensation,
         Features::GetInstance()->Exists(FeatureNames::corvanRotationCompensation));
}

std::shared_ptr<StoredPrintJobsManager> StoredPrintJobsManager::Create(const ModelSetup &setup) {
    auto store = TaskQueue::Hold(new StoredPrintJobsManager(setup));
    const std::weak_ptr weak = store;
    Watch(store, store->externalJobStore, &StoredPrintJobsManager::SetJobStorePath);
    Watch(store, store->emulatingPrintJobs, &StoredPrintJobsManager::UpdateListOfJobs);
    Watch(store, store->importing, [](StoredPrintJobsManager &store) {
        store.allJobsProcessingComplete->SetValue(!store.importing->GetValue());
    });
    setup.models.usbMonitor->RegisterDeviceNotificationCallback(
        [weak](const std::wstring &volume, MSDMonitor::MSDStatus status) {
            if (const auto store = weak.lock())
                store->MSDNotificationCallback(volume, status == MSDMonitor::Mounted);
        });
    // What arrives during an import is listed after it.
    const auto importFilesInProgress = setup.importFilesInProgress;
    store->monitor->RegisterOnCreatedCallback(
        [weak, importFilesInProgress](const std::wstring &folder) {
            const auto store = weak.lock();
            if (store && !importFilesInProgress->GetValue())
                store->StoredPrintJobsChanged(folder);
        });
    Watch(store, importFilesInProgress,
          [importing = std::weak_ptr(importFilesInProgress)](StoredPrintJobsManager &store) {
              const auto isImporting = importing.lock();
              if (isImporting && !isImporting->GetValue())
                  store.UpdateListOfJobs();
          });

    store->PurgeUnpackedJobs();
    for (const auto &path : {store->internalJobStorePath, store->externalJobStorePath})
        store->PurgeIncompleteJobs(PathIn(path));
    store->SetJobStorePath();
    store->UpdateListOfJobs();
    // It begins with the job that was open last.
    if (!Features::GetInstance()->Exists(FeatureNames::spooledPrintManager))
        store->WaitOnGenerateStoredJobsList();

    const auto handler = PrintEngine::Printing::PrintProcessHandler::GetInstance();
    const std::lock_guard lock(handler->inUse);
    handler->SetupForPrinting(setup.client, setup.manager);
    return store;
}

/// Whether something may still be writing into the folder.
static bool IsFresh(const std::wstring &folder) {
    const auto age =
        std::filesystem::file_time_type::clock::now() - JobStoreScan::LastChange(folder);
    return std::chrono::abs(age) < std::chrono::minutes(1);
}

bool StoredPrintJobsManager::IsOnStick(const std::wstring &path) {
    return IsOnVolume(StringOperation::WStringToUtf8(path),
                      PlatformStrings::Devices::UsbRootPath.native());
}

/// Such a link may lead to the folders of the printer, which are no jobs.
static bool IsLinkOnStick(const std::wstring &path) {
    std::error_code error;
    return StoredPrintJobsManager::IsOnStick(path) &&
           std::filesystem::is_symlink(FilePath(path).path, error);
}

/// Else the printer's own jobs would also be listed as those of the stick, and deleted with them.
static JobStoreScan::Jobs FindJobsOnStick(const std::wstring &store) {
    if (IsLinkOnStick(store))
        return {};
    JobStoreScan::Jobs jobs = JobStoreScan::FindJobs(store);
    std::erase_if(jobs, [](const auto &job) { return IsLinkOnStick(job->path); });
    return jobs;
}

void StoredPrintJobsManager::PurgeIncompleteJobs(const std::wstring &store) {
    const std::wstring deleted = PrintJobsDeleteHandler::GetDeletedJobsPath(store);
    if (!FileOperation::Exists(store) || IsLinkOnStick(store) || IsLinkOnStick(deleted))
        return;
    deleteHandler->ScanDirectory(deleted);
    for (const std::wstring &folder : JobStoreScan::FindIncomplete(store))
        if (JobStoreScan::IsRest(folder) && !IsFresh(folder))
            deleteHandler->MovePathToDelete(folder);
}

/// Jobs that were unpacked only to print. The spooler still has those of an earlier run.
void StoredPrintJobsManager::PurgeUnpackedJobs() const {
    const std::wstring folder =
        StringOperation::WStringFromUtf8(JobFileSystemStrings::InternalJobProcessingTempFolder);
    FileOperation::MakeDirectory(folder);
    std::unordered_set<std::string> printing;
    for (const std::wstring &job : FileOperation::EnumerateDirectories(PathIn(pathToSpooledJobs)))
        printing.insert(JSONJobMetaData::ReadMetaData(job).JobPath);
    for (const std::wstring &name : FileOperation::DirectoryListing(folder)) {
        const std::wstring path = FileOperation::AppendFileName(folder, name);
        if (printing.contains(StringOperation::WStringToUtf8(path)))
            continue;
        if (FileOperation::IsDirectory(path))
            FileOperation::DeleteDirectory(path, true, {});
        else
            FileOperation::DeleteFile(path);
    }
}

bool StoredPrintJobsManager::WantsExternalStore() const {
    if (!externalJobStore->GetValue() || !externalUSBAvailable->GetValue())
        return false;
    // What is sent to a locked stick would be lost.
    const std::string volume = FileOperation::GetDirectory(externalJobStorePath->GetValue());
    return access(volume.c_str(), W_OK) == 0;
}

void StoredPrintJobsManager::SetJobStorePath() {
    bool isExternal;
    do {
        isExternal = WantsExternalStore();
        const std::string path =
            (isExternal ? externalJobStorePath : internalJobStorePath)->GetValue();
        const std::wstring folder = StringOperation::WStringFromUtf8(path);
        FileOperation::MakeDirectory(folder);
        monitor->SetPath(folder);
        if (pathToStoredJobs->GetValue() != path)
            pathToStoredJobs->SetValue(path);
        // Another thread may have chosen and published meanwhile.
    } while (isExternal != WantsExternalStore());
}

void StoredPrintJobsManager::MSDNotificationCallback(const std::wstring &volume, bool isMounted) {
    if (!IsOnVolume(PathIn(externalJobStorePath), volume))
        return;
    externalUSBAvailable->SetValue(isMounted);
    SetJobStorePath();
    UpdateListOfJobs();
}

void StoredPrintJobsManager::UpdateListOfJobs() {
    if (!isScanWanted.exchange(true))
        tasks.Post([this] {
            isScanWanted = false;
            GenerateStoredPrintJobsList();
        });
}

void StoredPrintJobsManager::GenerateStoredPrintJobsList() {
    generatingPrintJobsList->SetValue(true);
    // In this order: a job that leaves the list waits for its deletion before.
    const JobStoreScan::Jobs before = list->All();
    const auto deleted = deleteHandler->GetWaitingPaths();

    JobStoreScan::Jobs jobs;
    const auto add = [&](const JobStoreScan::Jobs &found) {
        jobs.insert(jobs.end(), found.begin(), found.end());
    };
    if (emulatingPrintJobs->GetValue()) {
        add(emulator.GetDummyListOfJobs());
    } else {
        if (externalUSBAvailable->GetValue()) {
            add(JobStoreScan::FindSingleFiles(PathIn(externalScriptFilesJobPath),
                                              singleFileExtensions));
            add(FindJobsOnStick(PathIn(externalJobStorePath)));
            for (const auto &job : jobs)
                job->external = true;
        }
        add(JobStoreScan::FindJobs(PathIn(internalJobStorePath)));
        add(JobStoreScan::FindZPLFormats());
    }
    std::erase_if(jobs, [&](const auto &job) { return deleted.contains(job->path); });
    list->Show(before, std::move(jobs));
    generatingPrintJobsList->SetValue(false);
    isListMade.Signal();
}

void StoredPrintJobsManager::DeleteJobs(const std::vector<std::wstring> &paths) {
    namespace General = SystemManager::General;
    if (Held(General::AdminPasswordEnabled, false) && Held(General::ProtectManageFiles, false))
        return;
    list->RemoveFiles(paths);
    // What stays, such as on a locked volume, is listed again.
    deleteHandler->tasks.Post([weak = weak_from_this(), paths] {
        const auto store = weak.lock();
        if (store && std::ranges::any_of(paths, FileOperation::Exists))
            store->UpdateListOfJobs();
    });
}

void StoredPrintJobsManager::StoredPrintJobsChanged(const std::wstring &newFolder) {
    tasks.Post([this, folder = newFolder] {
        // A newer one of the same name may have taken its place.
        if (!emulatingPrintJobs->GetValue() && JobStoreScan::IsComplete(folder))
            AddNewJob(folder);
    });
}

void StoredPrintJobsManager::AddNewJob(const std::wstring &folder) {
    JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(folder);
    if (data.JobType != JobMetaDataContainer::JobTypeStore) {
        data.JobType = JobMetaDataContainer::JobTypeStore;
        JSONJobMetaData::UpdateMetaData(folder, data);
    }
    // A scan may have found it already, and a newer one of its name too.
    const auto listed = list->GetPrintJobByPath(folder);
    // The user may have deleted it since. In this order: the marker goes while the folder still
    // waits for its deletion.
    if (!listed &&
        (deleteHandler->GetWaitingPaths().contains(folder) || !JobStoreScan::IsComplete(folder)))
        return;
    const auto job = listed ? listed : PrintJobInfo::Create(folder);
    for (const auto &other : list->GetAllPrintJobs(job->name))
        if ((!listed || other->Time() < job->Time()) &&
            FileOperation::GetDirectory(other->path) == FileOperation::GetDirectory(folder) &&
            FileOperation::IsDirectory(other->path) && !IsToBePrinted(other->path))
            list->RemoveFile(other->path);
    if (!listed) {
        job->external = IsOnVolume(folder, PathIn(externalJobStorePath));
        // As several: one alone stays out of what a search has found.
        list->Add(JobStoreScan::Jobs{job});
    }
    newPrintJobReceived->SetValue(StringOperation::WStringToUtf8(folder));
}

void StoredPrintJobsManager::PrintOnce(const std::wstring &folder) {
    const auto job = PrintJobInfo::Create(folder);
    job->printsOnce = true;
    job->numOfLabels = std::max(job->numOfLabels, 1U);
    job->SetCurrentPage(0);
    const std::time_t now = std::time(nullptr);
    localtime_r(&now, &job->creationTime);
    queue->AddJob(job);
    isJobAdded->SetValue(true);
}

void StoredPrintJobsManager::ReportFileOpenError(PrintEngine::UDF::OpenErrorTypes error,
                                                 const std::string &missingFonts) const {
    using PrintEngine::UDF::OpenErrorTypes;
    if (error == OpenErrorTypes::MissingFonts && !missingFonts.empty())
        Send(ZplHost::PrintOperations::TWXJobMissingFonts, missingFonts);
    if (error == OpenErrorTypes::JobTooLarge)
        OwnProperty(manager, Application::Error::TWXJobTooLarge)->SetValue(true);
    twxJobProcessingUserError->SetValue(static_cast<int>(error));
}
