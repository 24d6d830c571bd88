import QtQuick
import KCSupport

/// Comes when the labels are to be led through a peel module or onto its rewinder, and shows how.
GuidedSetup {
    id: root

    /// The labels have to be described first.
    property bool waits: false
    readonly property var setup: isConnected && KQFeatures.exists(KCFeatures.plugAndPlayAccessory) ? KQPeelAccessorySetup : null
    readonly property var media: KQFeatures.exists(KCFeatures.haldenMediaSupport) ? KQHaldenMediaInterface : null
    readonly property bool headOpen: KQSensorsInfoInterface.headOpen
    readonly property bool hasPeelModule: setup !== null
        && [KCSettings.accessoryPeelWithoutLabelTakenSensor, KCSettings.accessoryPeelWithLabelTakenSensor].includes(KQPrinterAccessoryMode.postPrintAccessoryType)
    readonly property bool needsPath: hasPeelModule
        && [setup.stateWaitingPeelPathSetup(), setup.stateWaitingInternalRewindSetup()].includes(setup.peelInitState)
    readonly property int waitsForRepair: 0
    /// An error has ended the steps, and they come again behind it.
    readonly property bool comesAgain: hasPeelModule && setup.peelInitState === waitsForRepair
    readonly property bool isHeld: setup !== null && setup.accessoryPreparingState === setup.accessoryPrepareState_HoldPrinting()
    readonly property bool hasFed: openPage?.hasFed ?? false
    /// The user's hands are at the labels, also while an error has closed the steps.
    property bool isThreading: false
    /// The user has taken the hands out since.
    property bool wasEnded: false
    readonly property bool mayGoOn: wasEnded || waits
    /// What remains is the printer's own part.
    readonly property bool hasPath: hasPeelModule && !headOpen && setup.peelAccessoryDeviceInitialized
        && [setup.stateWaitingPeelInitialization(), setup.stateWaitingInternalRewindInitialization()].includes(setup.peelInitState)

    isDue: needsPath && !waits && !headOpen && (media?.mediaIsPresent ?? true)
        && !KCSettings.doNotShowManualSetupWizard && !setup.dontShowPeelSetupWalkthough
        && (!setup.peelAccessoryWalkthroughStepsDone || setup.settingsTriggeredPeelOperationModeChange)
    // Who takes the module off meanwhile has the hands there.
    isPointless: !isConnected || waits || comesAgain || !needsPath && !isThreading
    isAsked: needsPath
    notice: qsTr("The labels have not been threaded yet.") + KQLanguageSupport.retranslate
    page: Qt.resolvedUrl("PeelSteps.qml")
    onIsOpenChanged: if (isOpen) wasEnded = false
    onHasFedChanged: if (hasFed) isThreading = true
    onMayGoOnChanged: if (mayGoOn) isThreading = false
    onEnded: {
        wasEnded = true;
        setup.settingsTriggeredPeelOperationModeChange = false;
        setup.peelAccessoryWalkthroughStepsDone = true;
    }

    // Not at once: the new state changes what it came from.
    Timer {
        running: root.hasPath
        interval: 0
        onTriggered: root.setup.peelInitState = root.setup.stateReady()
    }
    // A job may come at any time, and the printer may end the hold itself, as when the printhead was opened. It goes on
    // until the user ends the steps, or has to describe other labels, which the printer then measures. Behind an error
    // and a start of the screen the steps come again, also when the module has been taken off since, but not over a page
    // on which somebody replaces a part.
    Timer {
        running: root.setup !== null && (root.isHeld
            ? root.mayGoOn || !root.isOpen && !root.comesAgain && !KCSettings.doNotShowManualSetupWizard : root.isThreading)
        interval: 100
        onTriggered: {
            if (!root.isHeld)
                root.setup.accessoryPreparingState = root.setup.accessoryPrepareState_HoldPrinting();
            else if (root.mayGoOn)
                root.setup.accessoryPreparingState = root.setup.accessoryPrepareState_ReadyForPrint();
            else
                root.open();
        }
    }
}
