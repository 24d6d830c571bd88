import QtQml

QtObject {
    property int currentMode: 0
    property int postPrintAccessoryType: 0
    property bool allowUserPrintOnDemandToggle: true
    property bool perfCutPrintFeatureForwardOnly: false
    property bool perforates: false
    property string log: ""

    function isPerforatedCutterDetected() { return perforates; }
    function resetDefaultsPrintModeSettings() { log += "resetDefaultsPrintModeSettings "; }
}
