import QtQuick
import KCSupport

/// Comes when labels were loaded that do not tell what they are, and leads through their settings.
GuidedSetup {
    id: root

    property bool isStarted: false
    readonly property bool hasLabels: isStarted && KCDisplayValues.isLabelManual()
    readonly property bool headOpen: KQFeatures.exists(KCFeatures.haldenMediaSupport) && KQHaldenMediaInterface.headOpenError

    function start() {
        // Labels that can be printed when the screen starts were set up before.
        if (isConnected && KCDisplayValues.isLabelManual() && KQHaldenMediaInterface.readyForHaldenPrinting)
            KQHaldenMediaInterface.walkthroughStepsDone = true;
        isStarted = isConnected;
    }

    isDue: hasLabels && !headOpen && !KCSettings.doNotShowManualSetupWizard
        && !KQHaldenMediaInterface.walkthroughStepsDone && !KQHaldenMediaInterface.doNotShowNewLabelRollDetected
    // With the printhead open the user may be setting the label sensor.
    isPointless: !isConnected || !hasLabels && !headOpen
    isAsked: hasLabels && !KQHaldenMediaInterface.readyForHaldenPrinting
    hasFailed: KQFeatures.exists(KCFeatures.haldenMediaSupport) && KQHaldenMediaInterface.failureCalibratingLabelsError
    notice: qsTr("These labels are not set up yet.") + KQLanguageSupport.retranslate
    page: Qt.resolvedUrl("ManualLabelSteps.qml")
    onEnded: KQHaldenMediaInterface.walkthroughStepsDone = true
    onIsConnectedChanged: start()
    Component.onCompleted: start()
    // Once they are described, the printer measures the labels alone. One that is opened meanwhile may not, and
    // does not tell.
    onHeadOpenChanged: if (headOpen && isAsked && !isOpen) wasLeft = true

    Timer {
        objectName: "measuring"
        running: root.isAsked && !root.isOpen
        interval: 30000
        onTriggered: root.wasLeft = true
    }
}
