import QtQuick
import KCControls
import KCSupport

/// Leads the labels through a peel module or onto its rewinder.
KCDynamicAppSecondPage {
    id: root

    readonly property string title: (rewinds ? qsTr("Rewinder Setup") : qsTr("Peel Module Setup")) + KQLanguageSupport.retranslate
    readonly property url titleIcon: "qrc:/KCControls/images/label.svg"
    readonly property bool rewinds: KQPrinterAccessoryMode.currentMode === KCSettings.internalRewinder
    readonly property var steps: [
        {
            picture: "path_feed.svg",
            text: (rewinds ? qsTr("The labels must run onto the rewinder. Tap \"Next\": the printer feeds a length for threading. Tap \"Skip\" if they already do.")
                : qsTr("The labels must run through the peel module. Tap \"Next\": the printer feeds a length for threading. Tap \"Skip\" if they already do.")) + KQLanguageSupport.retranslate
        },
        {
            picture: rewinds ? "path_rewind.svg" : "path_peel.svg",
            text: (rewinds ? qsTr("Thread the labels around the roller and onto the rewinder. Close the cover and tap \"Next\": the printer pulls them tight.")
                : qsTr("Take the labels off this piece. Thread the liner around the peel edge and onto the rewinder. Close the cover and tap \"Next\": the printer pulls it tight.")) + KQLanguageSupport.retranslate
        },
        {
            picture: "path_check.svg",
            text: qsTr("Check that everything runs straight onto the rewinder. Tap \"Done\", or \"Previous\" to thread it again.") + KQLanguageSupport.retranslate
        }
    ]
    property int step: 0
    /// From then on the user's hands are at the labels.
    property bool hasFed: false

    /// Also half-way.
    signal finished()

    function handleBack() {
        if (step > 0)
            --step;
        else
            finished();
        return true;
    }

    function next() {
        KQPeelAccessorySetup.peelSetupSelectionDone = true;
        if (step === steps.length - 1) {
            complete();
            return;
        }
        if (step === 0) {
            KQPeelAccessorySetup.performPeelSetupWalkthrough = true;
            KQPeelAccessorySetup.feedLabelToPeelPath();
            hasFed = true;
        } else {
            KQPeelAccessorySetup.feedLabelForThreaded();
        }
        ++step;
    }

    function complete() {
        const state = rewinds ? KQPeelAccessorySetup.stateWaitingInternalRewindInitialization() : KQPeelAccessorySetup.stateWaitingPeelInitialization();
        KQPeelAccessorySetup.peelSetupSelectionDone = true;
        finished();
        KQPeelAccessorySetup.peelInitState = state;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("ScreenTitle.qml")]
    // The printer is still held when the screen has started anew in the middle.
    Component.onCompleted: hasFed = KQPeelAccessorySetup.accessoryPreparingState === KQPeelAccessorySetup.accessoryPrepareState_HoldPrinting()
    onPageHidden: {
        KQPeelAccessorySetup.performPeelSetupWalkthrough = false;
        KQPeelAccessorySetup.resetFeedLabelLengthMils();
    }

    KCWizardStep {
        readonly property var shown: root.steps[root.step]

        anchors { fill: parent; topMargin: root.appTitleBottom }
        stepNumber: root.step + 1
        picture: "qrc:/KCControls/images/" + shown.picture
        instruction: shown.text
        leftText: (root.step === 0 ? qsTr("Skip") : qsTr("Previous")) + KQLanguageSupport.retranslate
        rightText: root.step < root.steps.length - 1 ? KCSettings.nextButton : KCSettings.doneButton
        rightEnabled: !KQPeelAccessorySetup.labelFeedInProgress && !KQSensorsInfoInterface.headOpen
        onLeftClicked: root.step === 0 ? root.complete() : root.handleBack()
        onRightClicked: root.next()
    }
}
