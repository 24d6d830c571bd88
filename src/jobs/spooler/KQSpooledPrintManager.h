#pragma once

#include "jobs/spooler/SpooledPrintManager.h"
#include "property/Mirror.h"

/// Printing through the spooler, for QML, where it is named KQManualPrintManager as on a printer
/// without one. Labels are counted from 0.
class KQSpooledPrintManager : public QObject {
    Q_OBJECT
    KQ_MODEL(KQSpooledPrintManager, SpooledPrintManager)
    KQ_MIRROR(uint, currentPage, nextPage)
    KQ_MIRROR(uint, resumePage, resumePage)
    KQ_MIRROR(uint, currentTotalNumPages, printJobPages)
    KQ_MIRROR(bool, promptJobDelete, promptJobDelete)
    KQ_MIRROR(uint, currentJobPrintStyle, currentJobPrintStyle)
    KQ_MIRROR(bool, labelInPreviewPrinted, labelInPreviewPrinted)
    KQ_WRITABLE(bool, launchingRunApp, launchingRunApp)
    KQ_WRITABLE(bool, runAppActive, runAppActive)
    KQ_MIRROR(bool, switchingPrintStyleToPrintAll, switchingPrintStyleToPrintAll)
    KQ_MIRROR(QString, currentPrintJobId, currentPrintJobID)
    KQ_MIRROR(bool, fatalError, fatalError)
    KQ_MIRROR(QString, printSidesOption, printJobPrintSidesOption)
    KQ_MIRROR(uint, sideOnPrinting, printJobSideOnPrinting)
    KQ_MIRROR(bool, printingEndedOnSide1, printJobEndOfSide1)
    KQ_MIRROR(bool, showWrongLabelWarning, showWrongLabelWarning)
    KQ_WRITABLE(bool, updateJobRequest, updateJobRequest)
    KQ_FOLLOW(updateJobRequest, updateJobRequestTriggered)
    KQ_WRITABLE(bool, updatePageRequest, updatePageRequest)
    KQ_FOLLOW(updatePageRequest, updatePageRequestTriggered)
    KQ_MIRROR(bool, zplRenderingJob, zplRenderingJob)
    KQ_MIRROR(bool, lowPowerError, lowPowerError)
    KQ_MIRROR(QString, printJobStatus, printJobStatus)
    KQ_WATCH(printJobStatus, enablePrintButton)
    KQ_FOLLOW(rotatePage, tellRotation)
    KQ_WATCH(mediaIsInvalid, tellRotation)
    KQ_WATCH(refreshPrintAppView, refreshPrintAppView)
    KQ_WATCH(hasProcessingJob, tellEndOfProcessing)
    KQ_MIRROR_READ(bool, asksForOtherLabels, asksForOtherLabels)
    KQ_MIRROR_READ(bool, asksForMissingTags, asksForMissingTags)
    KQ_WRITABLE(bool, mediaMismatchContinueJob, mediaMismatchContinueJob)
    KQ_WRITABLE(bool, mediaMismatchCloseJob, mediaMismatchCloseJob)
    KQ_WRITABLE(bool, rfidUndetectedContinueJob, rfidUndetectedContinueJob)
    KQ_WRITABLE(bool, rfidUndetectedCloseJob, rfidUndetectedCloseJob)
    KQ_FOLLOW(asksForOtherLabels, isAskingChanged)
    KQ_FOLLOW(asksForMissingTags, isAskingChanged)
    KQ_FOLLOW(asksForUnusedTags, isAskingChanged)
    /// The current job prints only when the user says so.
    Q_PROPERTY(bool isAsking READ isAsking NOTIFY isAskingChanged)
    Q_PROPERTY(bool rotatePage READ rotatePage NOTIFY rotatePageChanged)
    Q_PROPERTY(bool isCurrentJobDynamic READ isCurrentJobDynamic NOTIFY isJobDynamicChanged)
    /// True from a request to print until the printer answers.
    Q_PROPERTY(bool disablePrintButton READ disablePrintButton WRITE setDisablePrintButton NOTIFY
                   disablePrintButtonChanged)

    KQ_COMMAND(pausePrinting, PausePrinting)
    KQ_COMMAND(pausePrintingNow, PausePrintingNow)
    KQ_COMMAND(cancelAllJobs, CancelAllJobs)
    KQ_COMMAND(closeCurrentJob, CloseCurrentJob)
    KQ_COMMAND(advanceToNextPage, AdvanceToNextPage)
    KQ_COMMAND(readCurrentPageData, ReadCurrentPageData)
    KQ_COMMAND(moveToCutPositionAndCut, MoveToCutPositionAndCut)

public:
    explicit KQSpooledPrintManager(QObject *parent = nullptr);

    Q_INVOKABLE void print(uint pageNumber);
    Q_INVOKABLE void printAll(uint fromPageNumber);
    Q_INVOKABLE void cancelJob(uint index);
    Q_INVOKABLE void closeJob(uint index) { cancelJob(index); }
    /// Draws the label that prints next, when its job prints on demand and wants that.
    Q_INVOKABLE void regeneratePage();
    Q_INVOKABLE void updateCurrentJob() { regeneratePage(); }

    Q_INVOKABLE uint invalidPageNumber() const { return PageTracker::NoPage; }
    Q_INVOKABLE uint temporaryTotalNumPages() const { return SpoolerPrintJob::UnknownNumOfLabels; }
    Q_INVOKABLE QString printStatusPaused() const { return Text(PrintStatus::PrintPaused); }
    Q_INVOKABLE QString printStatusPrintPending() const { return Text(PrintStatus::PrintPending); }
    Q_INVOKABLE QString printStatusPrinting() const { return Text(PrintStatus::Printing); }
    Q_INVOKABLE QString printStatusStreaming() const { return Text(PrintStatus::Streaming); }
    Q_INVOKABLE QString printStatusErrored() const { return Text(PrintStatus::PrintError); }
    Q_INVOKABLE QString printStatusPausing() const { return Text(PrintStatus::PrintPausing); }
    Q_INVOKABLE QString printStatusEncoding() const { return Text(PrintStatus::EncodingRfid); }
    Q_INVOKABLE QString printStatusEncodePausing() const {
        return Text(PrintStatus::EncodePausing);
    }
    Q_INVOKABLE QString printJobPrintSidesSimplex() const {
        return QString::fromStdString(JobMetaDataContainer::PrintSidesSimplex);
    }
    Q_INVOKABLE QString printJobPrintSidesManualDuplex() const {
        return QString::fromStdString(JobMetaDataContainer::PrintSidesManualDuplex);
    }

    bool isAsking() const;
    bool rotatePage() const;
    bool isCurrentJobDynamic() const;
    bool disablePrintButton() const { return isPrintButtonDisabled; }
    void setDisablePrintButton(bool disable);

Q_SIGNALS:
    void updateJobRequestTriggered();
    void updatePageRequestTriggered();
    void refreshPrintAppView();
    void isAskingChanged();
    void rotatePageChanged();
    void isJobDynamicChanged();
    void disablePrintButtonChanged();
    // For the pages: nothing here sends them.
    void lastRenderedPageChanged();
    void reneratePageChanges();

private:
    static QString Text(PrintStatus status) {
        return QString::fromStdString(PrintStatusToString(status));
    }
    void enablePrintButton() { setDisablePrintButton(false); }
    void tellRotation();
    void tellEndOfProcessing(bool isProcessing);

    std::atomic<bool> isPrintButtonDisabled = false;
};
