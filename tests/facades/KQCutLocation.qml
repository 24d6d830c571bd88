import QtQml

QtObject {
    property int value: 0
    property int cutAfterSetValueShear: 5
    property int cutAfterSetValuePerforated: 2
    property int endOfJobCutType: 0
    property int cutAfterSetCutType: 0

    function allowCutPrintFileSettings() { return false; }
}
