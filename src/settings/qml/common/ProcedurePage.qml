import KCControls
import KCScreens
import KCSupport

/// Tells how to do one step of maintenance, the one that its name is the key of.
MaintenanceInstructionPage {
    id: root

    /// Hands may go in.
    property bool isSafe: true
    readonly property var pictures: ({
        CleanPrinthead: "printhead", CleanPrintheadNoMotorMovement: "printhead", ReplacePrinthead: "printhead",
        CleanPlatenRoller: "roller", ReplacePlatenRoller: "roller",
        CleanCutter: "cutter", ReplaceCutter: "cutter", ReplaceCutterNoMotorMovement: "cutter",
        CleanEdgeGuides: "edge_guides", CleanCenterNotch: "center_notch_sensor", CleanGapSensor: "gap_sensor", CleanLabelSensor: "label_sensor"
    })

    function translated(text) {
        return text === "" ? "" : qsTranslate("MaintenanceMessage", text) + KQLanguageSupport.retranslate;
    }

    function handleBack() {
        closeBtnClicked();
        return true;
    }

    btnEnabled: isSafe
    enableClose: true
    header: translated(KQMaintenanceConfigParser.getInstructionHeader(objectName)) || objectName
    bodyText: isSafe ? translated(KQMaintenanceConfigParser.getInstructionText(objectName))
        : qsTr("The printer is not safe yet. Do not reach into it before the instructions appear here. If they do not appear, go back, pause the job and try again.") + KQLanguageSupport.retranslate
    picture: pictures.hasOwnProperty(objectName) ? Qt.resolvedUrl(`../Maintenance/images/${pictures[objectName]}.svg`) : ""
    onCloseBtnClicked: visible = false
    // What the steps take out and lay in is described afterwards.
    onPageShown: KCSettings.doNotShowManualSetupWizard = true
    onPageHidden: KCSettings.doNotShowManualSetupWizard = false

    KCOpenPrinthead { page: root }
}
