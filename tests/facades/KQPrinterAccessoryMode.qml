import QtQml

QtObject {
    property int currentMode: 0
    property bool newCutterNeedsDistanceCalibration: false
    property int postPrintAccessoryType: 0
    property bool allowUserPrintOnDemandToggle: true
    property bool perfCutPrintFeatureForwardOnly: false
    property bool perforates: false
    property int resets: 0

    function isPerforatedCutterDetected() { return perforates; }
    function resetDefaultsPrintModeSettings() { ++resets; }
}
