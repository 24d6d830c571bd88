#pragma once

#include "core/ModelRows.h"
#include "core/platform/MSDMonitor.h"
#include "core/platform/TaskQueue.h"
#include "engine/Events.h"
#include "engine/OpenErrorTypes.h"
#include "jobs/store/DesignRendering.h"
#include "jobs/store/JobStoreScan.h"
#include "jobs/store/PrintJobImporter.h"
#include "jobs/store/PrintJobListerFiles.h"
#include "jobs/store/PrintJobsEmulator.h"
#include "jobs/store/StoredPrintJobMonitor.h"

/// The folders in which jobs are stored, and the list that is made of them. New jobs go into the
/// printer, or onto the USB volume while the user wants that and there is one that takes them; both
/// are listed.
class StoredPrintJobsManager : public PrinterModel,
                               public std::enable_shared_from_this<StoredPrintJobsManager> {
public:
    /// On a manual printer the first list is there when it returns.
    static std::shared_ptr<StoredPrintJobsManager> Create(const ModelSetup &setup);
    explicit StoredPrintJobsManager(const ModelSetup &setup);

    Bound<BoolProperty> externalJobStore = Bind(Application::PrintOperations::ExternalJobStore);
    Bound<BoolProperty> externalUSBAvailable =
        Bind(Application::PrintOperations::ExternalUSBAvailable,
             MSDMonitor::IsThere(AppSettings::ExternalStorage()));
    std::shared_ptr<UInt32Property> deleteProgress;
    Bound<StringProperty> internalJobStorePath =
        Bind(JobHandler::PrintOperations::InternalPathToStoredJobs);
    Bound<StringProperty> externalJobStorePath =
        Bind(JobHandler::PrintOperations::ExternalPathToStoredJobs,
             StringOperation::WStringToUtf8(AppSettings::GetDefaultExternalJobPath()));
    /// The one of the two that takes new jobs.
    Bound<StringProperty> pathToStoredJobs =
        Bind(JobHandler::PrintOperations::PathToStoredJobs, internalJobStorePath->GetValue());
    Bound<StringProperty> pathToSpooledJobs = Bind(JobHandler::PrintOperations::PathToSpooledJobs);
    /// A command: the printer prints the file. It enters no queue of the application's.
    Bound<StringProperty> fileNameOfScriptToPrint =
        Bind(JobHandler::PrintOperations::FileNameOfScriptToPrint);
    /// Single files are looked for below it.
    Bound<StringProperty> externalScriptFilesJobPath =
        Bind(Application::AppGeneral::ExternalScriptFilesJobPath,
             StringOperation::WStringToUtf8(AppSettings::USBVolume1()));
    Bound<StringProperty> substratePartNumber =
        Bind(Application::SubstratePrinterProperties::SubstratePartNumber);
    /// Shows jobs for demonstrations in place of the stored ones.
    std::shared_ptr<BoolProperty> emulatingPrintJobs;
    Bound<BoolProperty> generatingPrintJobsList =
        Bind(Application::PrintOperations::GeneratingPrintJobsList);
    /// The path of the job that has just arrived.
    std::shared_ptr<StringProperty> newPrintJobReceived;

    Bound<BoolProperty> isJobAdded = Bind(Application::PrintOperations::IsJobAdded);
    Bound<BoolProperty> allJobsProcessingComplete =
        Bind(Application::AppGeneral::AllJobsProcessingComplete);
    Bound<BoolProperty> importing = Bind(Application::AppGeneral::PrintJobImporterInProgress);
    Bound<UInt32Property> percentDone = Bind(Application::AppGeneral::PrintJobImporterPercentDone);
    Bound<BoolProperty> importError = Bind(Application::AppMessaging::ErrorDuringImportPrintJobs);

    const std::shared_ptr<DesignRendering> designs = DesignRendering::Create(manager, client);
    Bound<StringProperty> pathToTWXJobToProcess = designs->pathToTWXJobToProcess;
    Bound<StringProperty> pathToRecentlyProcessedJob = designs->pathToRecentlyProcessedJob;
    Bound<BoolProperty> firstPageDone = designs->firstPageDone;
    Bound<BoolProperty> wholeJobDone = designs->wholeJobDone;
    Bound<Int32Property> twxJobProcessingResult =
        Bind(JobHandler::PrintOperations::TWXJobProcessingResult);
    Bound<Int32Property> twxJobProcessingUserError =
        Bind(JobHandler::PrintOperations::TWXJobProcessingUserError);

    const std::shared_ptr<PrintJobListerFiles> list;
    Bound<TriggerProperty> printJobsListChanged = list->printJobsListChanged;
    const std::shared_ptr<PrintQueue> queue;

    /// Makes the list anew in the background.
    void UpdateListOfJobs();
    /// Returns once there has been a list.
    void WaitOnGenerateStoredJobsList() { isListMade.Wait(); }

    /// Takes jobs off the list and deletes them in the background. Nothing while the administrator
    /// has locked "Manage Files".
    void DeleteJobs(const std::vector<std::wstring> &paths);

    /// A design is queued only when its labels are drawn.
    bool IsToBePrinted(const std::wstring &path) const {
        return queue->IsInQueueByPath(path) || designs->IsDrawing(path);
    }

    /// Makes job folders of single files. With "addToQueue" they print at once. Nothing during
    /// another import.
    void ImportJobs(const JobStoreScan::Jobs &jobs, bool addToQueue) {
        importer->ImportJobs(jobs, addToQueue);
    }

    /// Queues a job that was made for one print. It is not listed.
    void PrintOnce(const std::wstring &folder);

    /// Why a design was not opened. The fonts are named for the first reason.
    void ReportFileOpenError(PrintEngine::UDF::OpenErrorTypes error,
                             const std::string &missingFonts) const;

    /// Completes a job's folder. False when a power cut could still take it.
    static bool SetTransferComplete(const std::wstring &folder) {
        return JobStoreScan::Complete(folder);
    }

    /// Whether a job lies on a USB volume.
    static bool IsOnStick(const std::wstring &path);

private:
    void PurgeIncompleteJobs(const std::wstring &store);
    void PurgeUnpackedJobs() const;
    bool WantsExternalStore() const;
    void SetJobStorePath();
    void MSDNotificationCallback(const std::wstring &volume, bool isMounted);
    void GenerateStoredPrintJobsList();
    void StoredPrintJobsChanged(const std::wstring &newFolder);
    void AddNewJob(const std::wstring &folder);

    const std::shared_ptr<PrintJobsDeleteHandler> deleteHandler;
    const FileOperation::Names singleFileExtensions = JobStoreScan::SingleFileExtensions();
    const PrintJobsEmulator emulator{manager, client};
    const std::shared_ptr<StoredPrintJobMonitor> monitor = StoredPrintJobMonitor::Create();
    const std::shared_ptr<PrintJobImporter> importer;
    std::atomic<bool> isScanWanted = false;
    SimpleEvent isListMade{false};

public:
    TaskQueue tasks{4};
};
