import QtQml

QtObject {
    property string printedFile: ""
    property bool reachesPrinter: true

    function printFile(fileName) {
        printedFile = fileName;
        return reachesPrinter;
    }
}
