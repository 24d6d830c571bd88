import QtQml

QtObject {
    property int printStyle: 0
    property bool forcePrintPreviewToggle: false
    property int printMode: 0

    function printStylePrintAll() { return 0; }
    function printStylePrintOnDemand() { return 1; }
}
