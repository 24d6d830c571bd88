import QtQuick
import KCSupport

/// Comes when labels were loaded that do not tell what they are, and leads through their settings.
GuidedSetup {
    readonly property bool hasLabels: isConnected && KCDisplayValues.isLabelManual()
    readonly property bool headOpen: KQFeatures.exists(KCFeatures.haldenMediaSupport) && KQHaldenMediaInterface.headOpenError
    /// The printer may measure them again, but only other labels need these steps.
    readonly property bool areSetUp: hasLabels && !headOpen && KQHaldenMediaInterface.readyForHaldenPrinting

    isDue: isAsked && !headOpen && !KCSettings.doNotShowManualSetupWizard
        && !KQHaldenMediaInterface.walkthroughStepsDone && !KQHaldenMediaInterface.doNotShowNewLabelRollDetected
    // With the printhead open the user may be setting the label sensor.
    isPointless: !hasLabels && !headOpen
    isAsked: hasLabels && !KQHaldenMediaInterface.readyForHaldenPrinting
    notice: qsTr("These labels are not measured yet.") + KQLanguageSupport.retranslate
    page: Qt.resolvedUrl("ManualLabelSteps.qml")
    onAreSetUpChanged: if (areSetUp) KQHaldenMediaInterface.walkthroughStepsDone = true
    onEnded: KQHaldenMediaInterface.walkthroughStepsDone = true
}
