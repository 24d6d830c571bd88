pragma Singleton
import QtQuick

QtObject {
    // Columns of a menu row
    readonly property int menuItemButtonIndex: 0
    readonly property int menuItemNameIndex: 1
    readonly property int menuItemDisplayValueIndex: 2
    readonly property int menuItemDescriptionIndex: 3
    readonly property int menuItemTagNameIndex: 4
    readonly property int menuItemOverrideMarkIndex: 7
    readonly property int menuItemSwitchEnabledIndex: 8
    readonly property int menuItemShowPadlockIndex: 9

    /// These columns, by name. A row that does not open now keeps its place without a button.
    function menuRow({ button, opens = true, name, value = "", description = "", tag = "", color, waits = false, isOverridden = false, canSwitch = true, hasPadlock = false }) {
        return [opens ? button : menuNoButtonIndex, name, value, description, color ?? tag, color ? true : "", waits, isOverridden, canSwitch, hasPadlock];
    }

    // First column of rows that open nothing. Every other button index is 0 or more.
    readonly property int menuNoButtonIndex: -1
    readonly property int menuSwitchButtonIndex: -2
    readonly property int menuButtonIndex: 100
    readonly property int menuButtonCleanInkCartridgesIndex: 101
    readonly property int menuButtonPrintTestLabelIndex: 102

    readonly property int switchOn: 1
    readonly property int switchOff: 0
    readonly property int sliderNumeric: 0

    readonly property int iconNone: -1
    readonly property int iconInfo: 0
    readonly property int iconAlert: 1
    readonly property int iconCalibError: 2

    // Buttons: text and code in one
    readonly property string backButton: qsTr("Back") + KQLanguageSupport.retranslate
    readonly property string cancelButton: qsTr("Cancel") + KQLanguageSupport.retranslate
    readonly property string doneButton: qsTr("Done") + KQLanguageSupport.retranslate
    readonly property string nextButton: qsTr("Next") + KQLanguageSupport.retranslate

    readonly property int zOrderAlwaysOnTop: 1000
    readonly property int menuAreaHeight: KCStyle.getOptimumSize(36, 72)
    readonly property real inchToMillimeter: 25.4

    // KQPrinterAccessoryMode.currentMode
    readonly property int tearOffMode: 0
    readonly property int peelMode: 1
    readonly property int internalRewinder: 2
    readonly property int autoCutter: 3

    // postPrintAccessoryType
    readonly property int accessoryTearBar: 0
    readonly property int accessoryCutter: 1
    readonly property int accessoryPeelWithoutLabelTakenSensor: 2
    readonly property int accessoryPeelWithLabelTakenSensor: 3
    readonly property int accessoryPerfCutter: 4

    // peelAndPresentMode
    readonly property int peelAndPresentManualNext: 0
    readonly property int peelAndPresentAutoNext: 1

    // KQHaldenMediaInterface.labelRollType
    readonly property int labelTypeContinuous: 0
    readonly property int labelTypeNotched: 1
    readonly property int labelTypeGaped: 2
    readonly property int labelTypeBlackMark: 3

    // thermalPrintingMethod
    readonly property int directThermal: 0
    readonly property int thermalTransfer: 1

    // The open application, and the page where it begins
    property string appName: ""
    property string jumpToAppArgs: ""
    readonly property string extendedState: "Extended"
    readonly property string connectionMenuName: "Connection"
    readonly property string rfidMenuName: "Rfid"
    readonly property string setDateTimeMenuName: "SetDateTime"
    readonly property string maintenanceMenuName: "Maintenance"
    readonly property string labelSensorCalibrationMenuName: "LabelSensorCalibration"
    property bool returnToHome: false
    property bool doNotShowManualSetupWizard: false

    // Set by the program: what lies over a whole application goes into this item, under the host's bar.
    property Item applicationArea: null
    // The program lays the queue of jobs over whatever is open.
    signal queueWanted()
    // Set by the program: where it has unpacked the test labels.
    property string testPrintFolder: ""
    // What comes by itself takes no touch for so many milliseconds. Tests are faster than people, and set it to 0.
    property int arrivalTime: 300
    // The open keyboard: the host's Back calls its cancel().
    property Item openKeyboard: null
    // The pages for which the printer holds still, or cleans itself, where the user's hands are. What another program
    // wants is not done meanwhile. The host's Home calls handleBack() of the last one, if it has that.
    property var holdingPages: []
    readonly property Item holdingPage: holdingPages[holdingPages.length - 1] ?? null

    function setHolding(page, isHolding) {
        holdingPages = holdingPages.filter(other => other !== page).concat(isHolding ? [page] : []);
        // What the user takes out and lays in is described afterwards.
        doNotShowManualSetupWizard = holdingPages.length > 0;
    }

    /// Else no step may move the labels. Only printers that can be held have an interlock.
    function isPrintheadClosed() {
        return KQFeatures.exists(KCFeatures.haldenMediaSupport) ? KQSuspendInterface.interlockOK : !KQSensorsInfoInterface.headOpen;
    }

    /// By the switch "Manage Files" in the settings of the administrator password.
    function areFilesLocked() {
        return KQGeneralInterface.adminPasswordEnabled && KQGeneralInterface.protectManageFiles;
    }

    // Who shows the calibrator: 0 the host's own label setup, else an application
    property int manualCalibrationUIMode: 0
    readonly property int applicationMode: 1

    readonly property string tearOffSetting: qsTr("Tear-Off") + KQLanguageSupport.retranslate
    readonly property string peelModeSetting: qsTr("Peel") + KQLanguageSupport.retranslate
    readonly property string internalRewinderSetting: qsTr("Internal Rewinder") + KQLanguageSupport.retranslate
    readonly property string autoCutterSetting: qsTr("Cutter") + KQLanguageSupport.retranslate
    readonly property string stringLabelTypeContinuous: qsTr("Continuous") + KQLanguageSupport.retranslate
    readonly property string stringLabelTypeNotched: qsTr("Notched") + KQLanguageSupport.retranslate
    readonly property string stringLabelTypeGaped: qsTr("Gap") + KQLanguageSupport.retranslate
    readonly property string stringLabelTypeBlackMark: qsTr("Black Mark") + KQLanguageSupport.retranslate
    readonly property string memoryInternal: qsTr("Internal") + KQLanguageSupport.retranslate
    readonly property string memoryExternal: qsTr("External") + KQLanguageSupport.retranslate
    readonly property string on: qsTr("On") + KQLanguageSupport.retranslate
    readonly property string off: qsTr("Off") + KQLanguageSupport.retranslate
    readonly property string unitDotsShortDisplay: qsTr("dots") + KQLanguageSupport.retranslate
    readonly property string unitInchShortDisplay: qsTr("in") + KQLanguageSupport.retranslate
    readonly property string unitMillimeterShortDisplay: qsTr("mm") + KQLanguageSupport.retranslate
    readonly property string milliSecondsAbbreviatedUnit: qsTr("ms") + KQLanguageSupport.retranslate
    readonly property string zplLabelWidth: qsTr("Label Width") + KQLanguageSupport.retranslate
    readonly property string zplLabelHeight: qsTr("Label Height") + KQLanguageSupport.retranslate
    readonly property string zplSettingsTitle: qsTr("ZPL Settings") + KQLanguageSupport.retranslate
    readonly property string rfidTagTypeMetalString: qsTr("On-Metal") + KQLanguageSupport.retranslate
    readonly property string rfidTagTypeNonMetalString: qsTr("Off-Metal") + KQLanguageSupport.retranslate
    readonly property string writeOnceRfidTagTitle: qsTr("Write-Once Tag") + KQLanguageSupport.retranslate
    readonly property string writeOnceRfidTagDescription: qsTr("For tags that can be written only once.") + KQLanguageSupport.retranslate
}
