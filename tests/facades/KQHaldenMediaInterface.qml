import QtQml

QtObject {
    property int substrateMode: mediaModeSmart()
    property int labelRollType: 0

    function mediaModeSmart() {
        return 2;
    }

    function mediaModeManual() {
        return 3;
    }
}
