import QtQuick
import KCSupport

/// Comes when labels were loaded that do not tell what they are, and leads through their settings.
GuidedSetup {
    readonly property bool hasLabels: isConnected && KCDisplayValues.isLabelManual()
    readonly property bool headOpen: KQFeatures.exists(KCFeatures.haldenMediaSupport) && KQHaldenMediaInterface.headOpenError

    isDue: isAsked && !headOpen && !KCSettings.doNotShowManualSetupWizard
        && !KQHaldenMediaInterface.walkthroughStepsDone && !KQHaldenMediaInterface.doNotShowNewLabelRollDetected
    // With the printhead open the user may be setting the label sensor.
    isPointless: !hasLabels && !headOpen
    isAsked: hasLabels && !KQHaldenMediaInterface.readyForHaldenPrinting
    notice: qsTr("These labels are not measured yet.") + KQLanguageSupport.retranslate
    page: Qt.resolvedUrl("ManualLabelSteps.qml")
    onEnded: KQHaldenMediaInterface.walkthroughStepsDone = true
}
