import QtQuick
import KCSupport

/// Comes when the labels are to be led through a peel module or onto its rewinder, and shows how.
GuidedSetup {
    id: root

    /// The labels have to be described first.
    property bool waits: false
    readonly property var setup: isConnected && KQFeatures.exists(KCFeatures.plugAndPlayAccessory) ? KQPeelAccessorySetup : null
    readonly property bool hasLabels: !KQFeatures.exists(KCFeatures.haldenMediaSupport) || KQHaldenMediaInterface.mediaIsPresent
    readonly property bool headOpen: KQSensorsInfoInterface.headOpen
    readonly property bool hasPeelModule: setup !== null
        && [KCSettings.accessoryPeelWithoutLabelTakenSensor, KCSettings.accessoryPeelWithLabelTakenSensor].includes(KQPrinterAccessoryMode.postPrintAccessoryType)
    /// The user's hands are at the labels.
    readonly property bool isThreading: openPage?.hasFed ?? false
    /// Once labels were fed for threading, the printer prints again only when they are threaded, or the mode needs none.
    property bool isHeld: false
    readonly property bool mayPrint: hasPeelModule && !isOpen
        && [setup.stateWaitingPeelInitialization(), setup.stateWaitingInternalRewindInitialization(), setup.stateReady()].includes(setup.peelInitState)
    /// What remains is the printer's own part.
    readonly property bool hasPath: hasPeelModule && !headOpen && setup.peelAccessoryDeviceInitialized
        && [setup.stateWaitingPeelInitialization(), setup.stateWaitingInternalRewindInitialization()].includes(setup.peelInitState)

    function hold() {
        const held = setup.accessoryPrepareState_HoldPrinting();
        if (isHeld && setup.accessoryPreparingState !== held)
            setup.accessoryPreparingState = held;
    }

    function letGo() {
        isHeld = false;
        // Also when the screen has started anew meanwhile.
        if (setup.accessoryPreparingState === setup.accessoryPrepareState_HoldPrinting())
            setup.accessoryPreparingState = setup.accessoryPrepareState_ReadyForPrint();
    }

    isDue: isAsked && !waits && !headOpen && !KCSettings.doNotShowManualSetupWizard && !setup.dontShowPeelSetupWalkthough
        && (!setup.peelAccessoryWalkthroughStepsDone || setup.settingsTriggeredPeelOperationModeChange)
    isPointless: waits || !isAsked
    isAsked: hasPeelModule && hasLabels
        && [setup.stateWaitingPeelPathSetup(), setup.stateWaitingInternalRewindSetup()].includes(setup.peelInitState)
    notice: qsTr("The labels have not been threaded yet.") + KQLanguageSupport.retranslate
    page: Qt.resolvedUrl("PeelSteps.qml")
    onIsThreadingChanged: if (isThreading) isHeld = true
    onIsHeldChanged: if (isHeld) hold()
    onMayPrintChanged: if (mayPrint) letGo()
    onEnded: {
        setup.settingsTriggeredPeelOperationModeChange = false;
        setup.peelAccessoryWalkthroughStepsDone = true;
    }

    Connections {
        target: root.setup

        // The printer ends the hold itself, as when the printhead was opened.
        function onAccessoryPreparingStateChanged() {
            root.hold();
        }
    }

    // Not at once: whether the steps are due depends on it.
    Timer {
        running: KCSettings.holdingPages.includes(root) !== root.isThreading
        interval: 0
        onTriggered: KCSettings.setHolding(root, root.isThreading)
    }

    // Not at once: the new state changes what it came from.
    Timer {
        running: root.hasPath
        interval: 0
        onTriggered: root.setup.peelInitState = root.setup.stateReady()
    }
}
