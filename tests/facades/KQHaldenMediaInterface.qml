import QtQml

QtObject {
    property int substrateMode: mediaModeSmart()
    property int labelRollType: 0
    property int printerOperationMode: 0
    property bool substrateIsOffsetNotched: false
    property bool detectLeadingEdgeEnabled: true
    property bool headOpenError: false
    property string resets: ""

    function mediaModeSmart() {
        return 2;
    }

    function mediaModeManual() {
        return 3;
    }

    function smartLabelSmartRibbon() { return 1; }
    function smartLabelManualRibbon() { return 2; }
    function smartLabelDirectThermal() { return 7; }
    function resetDefaults() { resets += "all "; }
    function resetLabelSensorPosition() { resets += "sensor "; }
}
