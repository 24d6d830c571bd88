import QtQml

QtObject {
    property int currentMode: 0
    property bool newCutterNeedsDistanceCalibration: false
    property int postPrintAccessoryType: 0
    property bool allowUserPrintOnDemandToggle: true
    property bool perfCutPrintFeatureForwardOnly: false
    property int peelAndPresentMode: 0
    property int tearOffOffsetInMils: 0
    property int peelOffOffsetInMils: 0
    property int cutOffsetInMils: 0
    property int backFeedDelayInMilliSeconds: 200
    property int userOffsetMaxInMils: 400
    property bool enablePrintingCutMark: true
    property bool isPrinting: false
    property bool perforates: false
    property int resets: 0

    function getDefaultBackfeedDelayMS() { return 200; }
    function isPerforatedCutterDetected() { return perforates; }
    function resetDefaultsPrintModeSettings() { ++resets; }
}
