import QtQml

QtObject {
    property int substrateMode: mediaModeSmart()
    property int labelRollType: 0
    property string resets: ""

    function mediaModeSmart() {
        return 2;
    }

    function mediaModeManual() {
        return 3;
    }

    function resetDefaults() { resets += "all "; }
    function resetLabelSensorPosition() { resets += "sensor "; }
}
