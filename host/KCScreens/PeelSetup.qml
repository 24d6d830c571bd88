import QtQuick
import KCSupport

/// Comes when the labels are to be led through a peel module or onto its rewinder, and shows how.
GuidedSetup {
    id: root

    /// The labels have to be described first.
    property bool waits: false
    readonly property var setup: isConnected && KQFeatures.exists(KCFeatures.plugAndPlayAccessory) ? KQPeelAccessorySetup : null
    readonly property var media: KQFeatures.exists(KCFeatures.haldenMediaSupport) ? KQHaldenMediaInterface : null
    readonly property bool headOpen: media?.headOpenError ?? false
    readonly property bool hasPeelModule: setup !== null
        && [KCSettings.accessoryPeelWithoutLabelTakenSensor, KCSettings.accessoryPeelWithLabelTakenSensor].includes(KQPrinterAccessoryMode.postPrintAccessoryType)
    readonly property bool needsPath: hasPeelModule
        && [setup.stateWaitingPeelPathSetup(), setup.stateWaitingInternalRewindSetup()].includes(setup.peelInitState)
    /// What remains is the printer's own part.
    readonly property bool hasPath: hasPeelModule && !headOpen && setup.peelAccessoryDeviceInitialized
        && [setup.stateWaitingPeelInitialization(), setup.stateWaitingInternalRewindInitialization()].includes(setup.peelInitState)

    isDue: needsPath && !waits && !headOpen && (media?.mediaIsPresent ?? true)
        && !KCSettings.doNotShowManualSetupWizard && !setup.dontShowPeelSetupWalkthough
        && (!setup.peelAccessoryWalkthroughStepsDone || setup.settingsTriggeredPeelOperationModeChange)
    isPointless: !needsPath || waits
    isAsked: needsPath
    notice: qsTr("The labels have not been threaded yet.") + KQLanguageSupport.retranslate
    page: Qt.resolvedUrl("PeelSteps.qml")
    onEnded: {
        setup.settingsTriggeredPeelOperationModeChange = false;
        setup.peelAccessoryWalkthroughStepsDone = true;
    }

    // Not at once: the new state changes what it came from.
    Timer {
        running: root.hasPath
        interval: 0
        onTriggered: root.setup.peelInitState = root.setup.stateReady()
    }
    // The user's hands are at the labels, and a job may come at any time. The steps let the printer go on when they
    // end. A screen that ended meanwhile could not, and they need not come again.
    Timer {
        readonly property int holdPrinting: 0
        readonly property bool isHeld: root.setup?.accessoryPreparingState === holdPrinting

        running: root.setup !== null && (root.isOpen ? root.setup.performPeelSetupWalkthrough && !isHeld : isHeld)
        interval: 100
        onTriggered: root.setup.accessoryPreparingState = isHeld ? root.setup.accessoryPrepareState_ReadyForPrint() : holdPrinting
    }
}
