import QtQml
import KCSupport
import KQPopupMessage

/// What the user is asked and told about jobs on any page: they end and fail also while another
/// application is open.
QtObject {
    id: root

    readonly property var jobs: KQStoredPrintJobsManager
    property bool wasImporting: false

    /// Until the answer nothing prints, so there is one such question at a time.
    function askToDelete() {
        const queue = KQPrintQueueManager.object;
        const place = KQManualPrintManager.placeToDelete();
        deletion.path = queue.jobPathAt(place);
        deletion.name = queue.jobNameAt(place);
        if (KCSettings.areFilesLocked())
            end(false);
        else
            KQMessagePresenter.addMessageToQueue(deletion);
    }

    /// The queue may have moved since the question.
    function end(isDeleted) {
        const place = KQManualPrintManager.placeToDelete();
        if (isDeleted)
            KQManualPrintManager.deleteJobConfirmed(place);
        else
            KQManualPrintManager.deleteJobCancelled(place);
        KQManualPrintManager.promptJobDelete = false;
    }

    function askToDeleteAll() {
        if (KCSettings.areFilesLocked())
            endAll(false);
        else
            KQMessagePresenter.addMessageToQueue(deletionOfAll);
    }

    function endAll(isDeleted) {
        if (isDeleted)
            KQManualPrintManager.deleteAllJobsConfirmed();
        else
            KQManualPrintManager.deleteAllJobsCancelled();
        KQManualPrintManager.promptAllJobsDelete = false;
    }

    /// Several reasons have the same text.
    function tellFailure(reason) {
        const failures = { [KCEnums.jobFontsMissing]: missingFonts, [KCEnums.jobTooLarge]: tooLarge, [KCEnums.jobNotStored]: notStored };
        KQMessagePresenter.addMessageToQueue(failures[reason] ?? unreadable);
    }

    function tellError() {
        const reason = jobs.twxJobProcessingUserError;
        if (reason === 0)
            return;
        tellFailure(reason);
        // Nothing else puts it back, and the message would return with the next start.
        jobs.twxJobProcessingUserError = 0;
    }

    // A job may stop before these messages are there.
    Component.onCompleted: tellError()

    readonly property KQPopupMessage deletion: KQPopupMessage {
        property string path: ""
        property string name: ""

        title: (root.jobs.object?.isOnStick(path) ? qsTr("Delete this job from the USB drive?") : qsTr("Delete this job from the printer?")) + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.questionIcon()
        buttonType: KQMessagePresenter.yesNoButtons()
        body: name + "\n" + qsTr("\"No\" only closes the job.") + KQLanguageSupport.retranslate
        onUserResponded: response => root.end(response === KQMessagePresenter.yesButton())
    }

    readonly property KQPopupMessage deletionOfAll: KQPopupMessage {
        title: qsTr("Delete all queued jobs from the printer?") + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.questionIcon()
        buttonType: KQMessagePresenter.yesNoButtons()
        body: qsTr("\"No\" only closes them.") + KQLanguageSupport.retranslate
        onUserResponded: response => root.endAll(response === KQMessagePresenter.yesButton())
    }

    /// Title and text of the question about a job that does not fit the labels; empty without one. The user may load
    /// other labels meanwhile.
    readonly property var mismatch: !KQManualPrintManager.isAsking ? []
        : KQManualPrintManager.asksForOtherLabels ? [qsTr("Print on these labels?"), qsTr("The job needs %1. Loaded: %2.").arg(KQPrintQueueManager.object.mediaPartNumberAt(0) || qsTr("other labels")).arg(KQMediaInterface.mediaName || qsTr("Labels without ID"))]
        : KQManualPrintManager.asksForMissingTags ? [qsTr("Print without RFID?"), qsTr("The job writes RFID tags. These labels have none, or RFID is off under Settings > RFID.")]
        : [qsTr("Print without writing the RFID tags?"), qsTr("These labels have RFID tags. The job does not write them.")]

    /// With the name of the job, which the queue may list only behind the question. A long one scrolls away, not the labels.
    readonly property string mismatchText: mismatch.length === 0 ? ""
        : [mismatch[1], KCCurrentJob.isPaused ? qsTr("\"No\" leaves the job paused.") : qsTr("\"No\" ends the job."), KCCurrentJob.name].join("\n")

    onMismatchTextChanged: {
        if (mismatchText === "")
            return KQMessagePresenter.removeMessageFromQueue(heldJob);
        heldJob.title = mismatch[0];
        heldJob.body = mismatchText;
        KQMessagePresenter.addMessageToQueue(heldJob);
        KQMessagePresenter.refreshMessage();
    }

    readonly property KQPopupMessage heldJob: KQPopupMessage {
        iconType: KQMessagePresenter.questionIcon()
        buttonType: KQMessagePresenter.yesNoButtons()
        onUserResponded: response => {
            const manager = KQManualPrintManager;
            const isPrinted = response === KQMessagePresenter.yesButton();
            if (manager.asksForOtherLabels && isPrinted)
                manager.mediaMismatchContinueJob = true;
            else if (manager.asksForOtherLabels)
                manager.mediaMismatchCloseJob = true;
            else if (isPrinted)
                manager.rfidUndetectedContinueJob = true;
            else
                manager.rfidUndetectedCloseJob = true;
        }
    }

    component Failure: KQPopupMessage {
        title: qsTr("A job cannot be printed.") + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.errorIcon()
        buttonType: KQMessagePresenter.oKButton()
    }

    readonly property Failure missingFonts: Failure {
        body: qsTr("Its fonts are missing. Change its fonts on the computer and send it again.") + KQLanguageSupport.retranslate
    }
    readonly property Failure tooLarge: Failure {
        body: qsTr("It is too large. Make it smaller on the computer and send it again.") + KQLanguageSupport.retranslate
    }
    readonly property Failure notStored: Failure {
        body: qsTr("It could not be copied to the printer. Delete old jobs or plug the USB drive in again. If that does not help, its file is damaged.") + KQLanguageSupport.retranslate
    }
    readonly property Failure unreadable: Failure {
        body: qsTr("Its file cannot be read. Save it again on the computer and send it again.") + KQLanguageSupport.retranslate
    }

    readonly property Connections closing: Connections {
        target: KQManualPrintManager
        enabled: !KCCurrentJob.isSpooled
        // Behind a spooler nobody asks about all jobs.
        ignoreUnknownSignals: true

        function onPromptJobDeleteChanged() {
            if (KQManualPrintManager.promptJobDelete)
                root.askToDelete();
        }

        function onPromptAllJobsDeleteChanged() {
            if (KQManualPrintManager.promptAllJobsDelete)
                root.askToDeleteAll();
        }
    }

    readonly property Connections failing: Connections {
        target: root.jobs

        function onTwxJobProcessingUserErrorChanged() {
            root.tellError();
        }

        function onImportingChanged(isImporting) {
            // The stick may have gone, the printer may be full, the file may be damaged. The error of
            // the last import stays, and this is also told when a stick goes later.
            if (root.wasImporting && !isImporting && root.jobs.hasImportError())
                root.tellFailure(KCEnums.jobNotStored);
            root.wasImporting = isImporting;
        }
    }
}
