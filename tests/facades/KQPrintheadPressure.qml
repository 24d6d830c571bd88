import QtQml

QtObject {
    property int currentPressure: 60
    property int defaultPressure: 60

    function printheadPressureLow() { return 40; }
    function printheadPressureMedium() { return 60; }
    function printheadPressureHigh() { return 80; }
}
