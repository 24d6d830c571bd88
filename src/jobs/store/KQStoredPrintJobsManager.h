#pragma once

#include "engine/OpenErrorTypes.h"
#include "files/KQFileListerFilesContainer.h"
#include "jobs/store/JobFilter.h"
#include "jobs/store/KQStoredPrintJobsObject.h"

#include <QVariant>

/// The stored print jobs for QML: the list, the jobs that the user chooses, in that order, and what
/// is done with them. A single file becomes a job folder by its import.
class KQStoredPrintJobsManager : public KQFileListerFilesContainer {
    Q_OBJECT
    KQ_MODEL(KQStoredPrintJobsManager, StoredPrintJobsManager)
    KQ_MIRROR(bool, externalJobStore, externalJobStore)
    KQ_WRITABLE(bool, isEmulating, emulatingPrintJobs)
    KQ_WRITABLE(bool, externalUSBAvailable, externalUSBAvailable)
    KQ_MIRROR(bool, generatingPrintJobsList, generatingPrintJobsList)
    KQ_WRITABLE(QString, externalJobStorePath, externalJobStorePath)
    KQ_WRITABLE(QString, internalJobStorePath, internalJobStorePath)
    KQ_WRITABLE(QString, substratePartNumber, substratePartNumber)
    KQ_WRITABLE(QString, pathToTWXJobToProcess, pathToTWXJobToProcess)
    KQ_WRITABLE(QString, pathToRecentlyProcessedJob, pathToRecentlyProcessedJob)
    KQ_WRITABLE(int, twxJobProcessingResult, twxJobProcessingResult)
    KQ_WRITABLE(bool, isJobAdded, isJobAdded)
    KQ_MIRROR(int, twxJobProcessingUserError, twxJobProcessingUserError)
    KQ_WRITABLE(bool, allJobsProcessingComplete, allJobsProcessingComplete)
    KQ_MIRROR(bool, importing, importing)
    KQ_MIRROR(int, percentDone, percentDone)
    KQ_WATCH(printJobsListChanged, FollowList)
    KQ_WATCH(externalUSBAvailable, FollowUSB)
    KQ_WATCH(deleteProgress, FollowDeletion)
    KQ_WATCH(isJobAdded, FollowAddedJob)
    KQ_WATCH(allJobsProcessingComplete, allJobsProcessingCompleteChanged)
    KQ_WATCH(firstPageDone, TakeFirstPage)
    KQ_WATCH(wholeJobDone, TakeWholeJob)

    Q_PROPERTY(uint ExternalFileFlag MEMBER ExternalFileFlag CONSTANT)
    Q_PROPERTY(uint InternalFileFlag MEMBER InternalFileFlag CONSTANT)
    Q_PROPERTY(uint TwxFileFlag MEMBER TwxFileFlag CONSTANT)
    Q_PROPERTY(uint TwkFileFlag MEMBER TwkFileFlag CONSTANT)
    Q_PROPERTY(uint PrnFileFlag MEMBER PrnFileFlag CONSTANT)
    Q_PROPERTY(uint ZplFileFlag MEMBER ZplFileFlag CONSTANT)
    Q_PROPERTY(uint AllFileTypesFlag MEMBER AllFileTypesFlag CONSTANT)
    Q_PROPERTY(uint AllFilesFlag MEMBER AllFilesFlag CONSTANT)

    // For QML, around an import and a selection.
    Q_PROPERTY(bool importInProgress READ getImportInProgress WRITE setImportInProgress NOTIFY
                   importInProgressChanged)
    Q_PROPERTY(bool twxFileIsProcessing READ getTwxFileIsProcessing WRITE setTwxFileIsProcessing
                   NOTIFY twxFileIsProcessingChanged)
    Q_PROPERTY(bool currentSelectionDuplicateImport READ getCurrentSelectionDuplicateImport WRITE
                   setCurrentSelectionDuplicateImport NOTIFY currentSelectionDuplicateImportChanged)

public:
    using KQFileListerFilesContainer::KQFileListerFilesContainer;

    static constexpr uint ExternalFileFlag = JobFilter::External;
    static constexpr uint InternalFileFlag = JobFilter::Internal;
    static constexpr uint TwxFileFlag = JobFilter::Twx;
    static constexpr uint TwkFileFlag = JobFilter::Twk;
    static constexpr uint PrnFileFlag = JobFilter::Prn;
    static constexpr uint ZplFileFlag = JobFilter::Zpl;
    static constexpr uint AllFileTypesFlag = JobFilter::AllFileTypes;
    static constexpr uint AllFilesFlag = JobFilter::AllFiles;

    uint numFiles() override;
    QObject *object() override { return model.Get() ? &row : nullptr; }
    uint sortByIndex() override;
    void setSortByIndex(uint index) override;
    uint deleteProgress() override;
    /// Whether every visible job is chosen or queued.
    bool allFilesSelected() override;

    /// Whether some or all of the chosen jobs are folders already.
    Q_INVOKABLE bool areAnySelectedJobsProcessed() const;
    Q_INVOKABLE bool areAllSelectedJobsProcessed() const;
    Q_INVOKABLE bool isSelectedJobATemplate() const;
    Q_INVOKABLE QString getProcessedTWXFileExtension() const;
    /// The file of the first chosen job; for a stored one its design.
    Q_INVOKABLE QString getSelectedFullFilePath() const;
    /// The places of the jobs that pass the filter.
    Q_INVOKABLE QVariantList getFilteredFileIndicies() const;
    /// Their paths in one call: thousands would stop the screen.
    Q_INVOKABLE QVariantList getFilteredPaths() const;
    Q_INVOKABLE void setFilterFlags(uint flags) { filterFlags = flags; }
    Q_INVOKABLE void reportFileOpenError(PrintEngine::UDF::OpenErrorTypes errorType,
                                         const QString &missingFonts);
    /// Prints a job that was made of a template. It is not listed.
    Q_INVOKABLE void createAndAddTemplateJobToPrintQueue(const QString &newJobPath);
    Q_INVOKABLE QString getInternalJobProcessingTempFolder() const;

    /// Empty until there is one.
    std::shared_ptr<StoredPrintJobsManager> Store() const { return model.Get(); }
    uint numFilesVisible() const { return static_cast<uint>(getFilteredFileIndicies().size()); }

Q_SIGNALS:
    void printJobAdded();
    void finishedPrintJobs();
    void importInProgressChanged(bool newValue);
    void twxFileIsProcessingChanged(bool newValue);
    void fileListSizeOrOrderChanged();
    void currentSelectionDuplicateImportChanged(bool newValue);

public Q_SLOTS:
    void searchFiles(QString pattern) override;
    void searchCleared() override;
    void removeFiles() override;
    void sortFiles(uint sortby) override;
    void selected(int i, bool value) override;
    void clearAllSelection() override;
    virtual void updateList();
    /// All that are visible and not queued.
    void selectAllFiles() override;
    bool hasImportError() override;
    void addToPrintQueue();
    void addToPrintQueue(const QString &jobName);
    int getFirstSelectedIndex() { return row.fileIndexAtFirstSelection(); }
    /// Makes jobs of chosen files, or prints all that is chosen. Job folders alone print anyhow.
    void importPrintJobs(bool addImportedJobsToQueue);
    void currentLanguageChanged() {}
    /// Its end makes the list anew.
    void setImportInProgress(bool newValue);
    bool getImportInProgress() const { return importInProgress; }
    void setTwxFileIsProcessing(bool newValue);
    bool getTwxFileIsProcessing() const { return twxFileIsProcessing; }
    void resetImport();
    // Keep the selection while the list is made anew.
    void saveSelection();
    void restoreSelection();
    void setCurrentSelectionDuplicateImport(bool newValue);
    bool getCurrentSelectionDuplicateImport() const { return currentSelectionDuplicateImport; }

private:
    // These run on the threads of those who change the model.
    void FollowList();
    void FollowUSB(bool isAvailable);
    void FollowDeletion(uint percent);
    void FollowAddedJob(bool isAdded);
    void TakeFirstPage(bool isDone);
    void StoreNewJob();
    void ReplaceOlder(const std::wstring &folder);
    void TakeWholeJob(bool isDone);

    JobStoreScan::Jobs Shown() const;
    JobStoreScan::Jobs Chosen() const;
    /// Queues jobs in their order, but designs only when their labels are drawn. The printer takes
    /// scripts itself. Ends the choice.
    void Print(JobStoreScan::Jobs jobs);
    void AddToQueue(const JobStoreScan::Jobs &jobs);

    KQStoredPrintJobsObject row{model, this};
    uint filterFlags = 0;
    std::atomic<bool> importInProgress = false;
    std::atomic<bool> twxFileIsProcessing = false;
    std::atomic<bool> currentSelectionDuplicateImport = false;
    TaskQueue tasks{4}; ///< needs no Hold: MakeFacade lets no facade end on its thread
};
