pragma Singleton
import QtQml

/// The job that prints, or would print next.
QtObject {
    /// Whether the printer queues and prints whole jobs. Else the labels are taken one by one.
    readonly property bool isSpooled: KQFeatures.exists(KCFeatures.spooledPrintManager)
    readonly property bool exists: KQPrintQueueManager.numJobs > 0
    /// One is drawn or imported before it is queued.
    readonly property bool isPreparing: !exists && (KQStoredPrintJobsManager.twxFileIsProcessing || KQStoredPrintJobsManager.importing)
    readonly property string name: exists ? KQPrintQueueManager.object.jobNameAt(0) : ""
    /// 0 while nobody knows
    readonly property int labels: labelsAfter(KQManualPrintManager.currentPage, KQPrintQueueManager.numJobs)
    /// The label that prints next, from 1; 0 for none. A job that has ended stays in the queue for a moment.
    readonly property int label: !exists || [KQManualPrintManager.currentPage, KQManualPrintManager.resumePage].includes(KQManualPrintManager.invalidPageNumber()) ? 0
        : labels > 0 ? Math.min(KQManualPrintManager.currentPage + 1, labels) : KQManualPrintManager.currentPage + 1
    readonly property string progressText: label === 0 ? "" : (isNext ? qsTr("Next:") + KQLanguageSupport.retranslate + " " : "") + (labels === 0 ? label : `${label} / ${labels}`)
    /// While a label prints, it counts.
    readonly property real progress: labels === 0 ? 0 : (isNext ? Math.max(label - 1, 0) : label) / labels
    /// The printer has paused behind the last label, as only a job that prints label by label does.
    readonly property bool isPrinted: isSpooled && KQManualPrintManager.currentJobPrintStyle === KQPrintingPreferences.printStylePrintOnDemand()
        && KQManualPrintManager.printJobStatus === KQManualPrintManager.printStatusPaused()
        && KQManualPrintManager.labelInPreviewPrinted && labels > 0 && label === labels
    /// The label is still to print.
    readonly property bool isNext: isReady || (isPaused || waitsForSetup) && !isPrinted
    /// A file; empty when there is none
    readonly property string picture: pictureOf(KQManualPrintManager.currentPage, KQPrintQueueManager.numJobs)
    /// What the printer does, also with a job that is in no queue: "paused", "printing" or "ready".
    readonly property string activity: waitsForHands || waitsForSetup || isPaused && !isPrintingOther ? "paused" : isPrintingOther || exists && !isReady ? "printing" : "ready"

    /// The printer holds still for hands. Its jobs wait.
    readonly property bool isHeld: KQFeatures.exists(KCFeatures.haldenMediaSupport) && KQSuspendInterface.motionSuspended
    /// Also while only the cutter is held.
    readonly property bool waitsForHands: isHeld || KQGeneralInterface.enterCutterRepairMode
    /// Nothing prints before the labels are measured and threaded.
    property bool waitsForSetup: false
    /// Without a spooler, jobs from the network are in no queue.
    readonly property bool isPrintingOther: !isSpooled && KQManualPrintManager.isPrinting === true
    readonly property bool isPrinting: state === printing
    readonly property bool isPausing: state === pausing
    readonly property bool isPaused: state === paused
    /// Nothing else moves the labels: ours may.
    readonly property bool mayFeed: !isPrinting && !isPausing && !isPrintingOther || isHeld
    /// Without a spooler the machine's signal prints the next label.
    readonly property bool isReady: state === ready

    // A job that waits for labels or for an answer has none of these states.
    readonly property int waiting: 0
    readonly property int printing: 1
    readonly property int pausing: 2
    readonly property int paused: 3
    readonly property int ready: 4
    readonly property int state: last.state = !exists ? waiting
        : isSpooled ? stateOf(KQManualPrintManager.printJobStatus, KQManualPrintManager.isAsking)
        : KQManualPrintManager.pauseQueue ? (KQManualPrintManager.remoteReady ? paused : pausing)
        : KQManualPrintManager.remoteReady ? ready : printing
    // The state so far, in a plain object: its changes wake nobody who reads it.
    readonly property var last: ({ state: waiting })

    /// Between two jobs the printer tells nothing, and whoever wants to pause it still can.
    function stateOf(status, isAsking) {
        const manager = KQManualPrintManager;
        if ([manager.printStatusPrinting(), manager.printStatusStreaming(), manager.printStatusEncoding()].includes(status))
            return printing;
        if ([manager.printStatusPausing(), manager.printStatusEncodePausing()].includes(status))
            return pausing;
        if (status === manager.printStatusPaused() || status.startsWith(manager.printStatusErrored()))
            return paused;
        return isAsking ? waiting : last.state;
    }

    // The queue tells its numbers and pictures only when it is asked, so they are read again with each
    // label and each change of the queue.
    function labelsAfter(page, jobs) {
        return jobs > 0 ? knownLabels(KQPrintQueueManager.object.numOfLabelsAt(0)) : 0;
    }

    /// Where a job of the queue stands now, if it may have moved since it stood at the given place; -1 when it
    /// has left. One job may be queued twice.
    function placeInQueue(path, place = 0) {
        const others = Array.from(Array(KQPrintQueueManager.numJobs).keys()).reverse();
        return [place, ...others].find(other => KQPrintQueueManager.object?.jobPathAt(other) === path) ?? -1;
    }

    /// As the queue and the store tell the labels of a job; 0 while nobody knows
    function knownLabels(count) {
        const unknown = 2147483647;
        return count === unknown ? 0 : count;
    }

    /// Empty while nobody knows the number
    function labelsText(count) {
        return knownLabels(count) === 0 ? "" : (count === 1 ? qsTr("1 label") : qsTr("%1 labels").arg(count)) + KQLanguageSupport.retranslate;
    }

    function pictureOf(page, jobs) {
        if (jobs === 0 || page === KQManualPrintManager.invalidPageNumber())
            return "";
        const file = KQPrintQueueManager.object.thumbnailAt(page);
        if (file === "")
            KQPrintQueueManager.refreshThumbnailView(page);
        return file;
    }
}
