import KCControls
import KCScreens

/// Tells how to do one step of maintenance, the one that its name is the key of.
MaintenanceInstructionPage {
    id: root

    readonly property string instructions: translated(KQMaintenanceConfigParser.getInstructionText(objectName))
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

    enableClose: true
    header: translated(KQMaintenanceConfigParser.getInstructionHeader(objectName)) || objectName
    bodyText: instructions
    picture: pictures.hasOwnProperty(objectName) ? Qt.resolvedUrl(`../Maintenance/images/${pictures[objectName]}.svg`) : ""
    onCloseBtnClicked: visible = false

    KCOpenPrinthead {}
}
