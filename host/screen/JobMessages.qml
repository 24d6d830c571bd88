import QtQml
import KCSupport
import KQPopupMessage

/// What the user is asked and told about jobs on any page: they end and fail also while another
/// application is open.
QtObject {
    id: root

    readonly property var jobs: KQStoredPrintJobsManager
    property bool wasImporting: false

    /// One for each job: another one may be closed before the user has answered.
    property var questions: []

    /// Where the job of a question stands now; -1 when it has left.
    function placeOf(number) {
        return Array.from(Array(KQPrintQueueManager.numJobs).keys()).findIndex(place => KQPrintQueueManager.object.questionAt(place) === number);
    }

    function askToDelete() {
        KQManualPrintManager.promptJobDelete = false;
        const queue = KQPrintQueueManager.object;
        if (KCSettings.areFilesLocked()) {
            // From the last one: each leaves its place at once.
            for (let place = KQPrintQueueManager.numJobs - 1; place >= 0; --place)
                if (queue.questionAt(place) !== 0)
                    KQManualPrintManager.deleteJobCancelled(place);
            return;
        }
        for (let place = 0; place < KQPrintQueueManager.numJobs; ++place) {
            const number = queue.questionAt(place);
            if (number === 0 || questions.some(question => question.number === number))
                continue;
            const isOnStick = queue.jobPathAt(place).startsWith(jobs.externalJobStorePath + "/");
            const question = deletion.createObject(root, { number, isOnStick, body: queue.jobNameAt(place) });
            questions.push(question);
            KQMessagePresenter.addMessageToQueue(question);
        }
    }

    function takeBack(question) {
        questions = questions.filter(other => other !== question);
        KQMessagePresenter.removeMessageFromQueue(question);
        question.destroy();
    }

    function tellFailure(reason) {
        failure.reason = reason;
        KQMessagePresenter.addMessageToQueue(failure);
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

    readonly property Component deletion: Component {
        KQPopupMessage {
            property int number: 0
            property bool isOnStick: false

            title: (isOnStick ? qsTr("Delete this job from the USB stick?") : qsTr("Delete this job from the printer?")) + KQLanguageSupport.retranslate
            iconType: KQMessagePresenter.questionIcon()
            buttonType: KQMessagePresenter.yesNoButtons()
            onUserResponded: response => {
                root.takeBack(this);
                const place = root.placeOf(number);
                if (response === KQMessagePresenter.yesButton())
                    KQManualPrintManager.deleteJobConfirmed(place);
                else
                    KQManualPrintManager.deleteJobCancelled(place);
            }
        }
    }

    readonly property KQPopupMessage failure: KQPopupMessage {
        property int reason: 0

        title: qsTr("A job cannot be printed.") + KQLanguageSupport.retranslate
        body: (reason === KCEnums.jobFontsMissing ? qsTr("Its fonts are missing. Change its fonts on the computer and send it again.")
            : reason === KCEnums.jobTooLarge ? qsTr("It is too large. Make it smaller on the computer and send it again.")
            : reason === KCEnums.jobNotStored ? qsTr("It could not be copied to the printer. Delete old jobs or plug the USB stick in again. If that does not help, its file is damaged.")
            : qsTr("Its file cannot be read. Save it again on the computer and send it again.")) + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.errorIcon()
        buttonType: KQMessagePresenter.oKButton()
    }

    /// Names the labels by their texts until the user has read them.
    readonly property KQPopupMessage missingLabels: KQPopupMessage {
        property var labels: []

        title: qsTr("Cannot print this label") + KQLanguageSupport.retranslate
        body: labels.join("\n") + "\n\n" + qsTr("The printer may be full. Delete old jobs.") + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.errorIcon()
        buttonType: KQMessagePresenter.oKButton()
        onUserResponded: labels = []
    }

    readonly property Connections drawing: Connections {
        target: KQPrintProcessorInstance

        function onTemplateFailed(texts) {
            root.missingLabels.labels = [...root.missingLabels.labels, texts];
            KQMessagePresenter.addMessageToQueue(root.missingLabels);
            KQMessagePresenter.refreshMessage();
        }
    }

    readonly property Connections closing: Connections {
        target: KQManualPrintManager
        enabled: !KCCurrentJob.isSpooled

        function onPromptJobDeleteChanged() {
            if (KQManualPrintManager.promptJobDelete)
                root.askToDelete();
        }
    }

    readonly property Connections leaving: Connections {
        target: KQPrintQueueManager
        enabled: !KCCurrentJob.isSpooled

        function onPrintQueueJobsUpdated() {
            root.questions.filter(question => root.placeOf(question.number) < 0).forEach(root.takeBack);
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
