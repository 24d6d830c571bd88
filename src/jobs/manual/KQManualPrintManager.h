#pragma once

#include "jobs/manual/ManualPrintManager.h"
#include "property/Mirror.h"

/// Printing without a spooler, for QML. On a printer with one another facade has this name there.
class KQManualPrintManager : public QObject {
    Q_OBJECT
    KQ_MODEL(KQManualPrintManager, ManualPrintManager)
    KQ_MIRROR(uint, currentPage, nextPage)
    KQ_MIRROR(uint, count, cyclesCount)
    KQ_MIRROR(bool, wrapOnlyMode, wrapOnlyMode)
    KQ_MIRROR(bool, pauseQueue, pauseQueue)
    KQ_MIRROR(bool, upgradeUIActive, upgradeUIActive)
    KQ_MIRROR(bool, launchingRunApp, launchingRunApp)
    KQ_MIRROR(bool, runAppActive, runAppActive)
    KQ_MIRROR(bool, remoteReady, remoteReady)
    KQ_MIRROR(bool, isPrinting, isPrinting)
    KQ_MIRROR(bool, rotatePage, rotatePage)
    KQ_MIRROR(bool, promptJobDelete, promptJobDelete)
    KQ_MIRROR(bool, promptAllJobsDelete, promptAllJobsDelete)
    KQ_MIRROR(bool, isCurrentJobDynamic, isCurrentJobDynamic)
    KQ_MIRROR(QString, currentPrintJobId, currentPrintJobID)
    KQ_MIRROR(bool, showWrongLabelWarning, showWrongLabelWarning)
    KQ_MIRROR(QString, pageToPrintPathName, pageToPrintPathName)
    KQ_WRITABLE(bool, updateJobRequest, updateJobRequest)
    KQ_FOLLOW(updateJobRequest, updateJobRequestTriggered)
    KQ_MIRROR(bool, lowPowerError, lowPowerError)
    KQ_MIRROR_READ(bool, isAsking, asksForOtherLabels)
    KQ_MIRROR_READ(bool, asksForOtherLabels, asksForOtherLabels)
    KQ_WRITABLE(bool, mediaMismatchContinueJob, mediaMismatchContinueJob)
    KQ_WRITABLE(bool, mediaMismatchCloseJob, mediaMismatchCloseJob)

    KQ_COMMAND(cancelAllJobs, CancelAllJobs)
    KQ_COMMAND(closeCurrentJob, CloseCurrentJob)
    KQ_COMMAND(deleteAllJobsConfirmed, DeleteAllJobs)
    KQ_COMMAND(deleteAllJobsCancelled, RemoveAllJobsFromQueue)

public:
    using QObject::QObject;

    Q_INVOKABLE uint invalidPageNumber() const { return ManualPrintManager::InvalidPageNumber; }

    // Places in the queue.
    Q_INVOKABLE void cancelJob(uint i) { With(i, &ManualPrintManager::CancelJob); }
    Q_INVOKABLE void closeJob(int i) { With(i, &ManualPrintManager::CloseJob); }
    /// That of the job that promptJobDelete means; -1 once it has left.
    Q_INVOKABLE int placeToDelete() const {
        const auto printManager = model.Get();
        return printManager ? printManager->PlaceToDelete() : -1;
    }
    Q_INVOKABLE void deleteJobConfirmed(int i) { With(i, &ManualPrintManager::DeleteJob); }
    Q_INVOKABLE void deleteJobCancelled(int i) { With(i, &ManualPrintManager::RemoveJobFromQueue); }

Q_SIGNALS:
    void updateJobRequestTriggered();

private:
    void With(auto place, void (ManualPrintManager::*operation)(std::size_t)) {
        if (const auto printManager = model.Get())
            ((*printManager).*operation)(static_cast<std::size_t>(place));
    }
};
