import QtQuick
import KCSupport

/// Comes by itself when labels were loaded that do not tell what they are, and leads through their
/// settings.
Item {
    id: root

    property bool isConnected: false
    readonly property bool hasLabels: isConnected && KQFeatures.exists(KCFeatures.haldenMediaSupport)
        && KQHaldenMediaInterface.substrateMode === KQHaldenMediaInterface.mediaModeManual()
    readonly property bool headOpen: KQFeatures.exists(KCFeatures.haldenMediaSupport) && KQHaldenMediaInterface.headOpenError
    readonly property bool isDue: hasLabels && !headOpen && !KCSettings.doNotShowManualSetupWizard
        && !KQHaldenMediaInterface.walkthroughStepsDone && !KQHaldenMediaInterface.doNotShowNewLabelRollDetected
    // With the printhead open the user may be setting the label sensor.
    readonly property bool isPointless: !hasLabels && !headOpen
    property bool isOpen: false

    /// Also for Home: otherwise it would come again at once.
    function finish() {
        if (!isOpen)
            return;
        isOpen = false;
        KQHaldenMediaInterface.walkthroughStepsDone = true;
    }

    /// False when it was not open.
    function back() {
        if (!isOpen)
            return false;
        steps.item.handleBack();
        return true;
    }

    z: KCSettings.zOrderAlwaysOnTop
    onIsDueChanged: if (isDue) isOpen = true
    onIsPointlessChanged: if (isPointless) isOpen = false
    Component.onCompleted: if (isDue) isOpen = true

    Loader {
        id: steps

        anchors.fill: parent
        active: root.isOpen
        source: "ManualLabelSteps.qml"
    }

    Connections {
        target: steps.item
        ignoreUnknownSignals: true

        function onFinished() {
            root.finish();
        }
    }
}
