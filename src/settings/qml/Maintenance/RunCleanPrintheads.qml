import QtQuick

/// Cleans the ink cartridges.
InkProcedurePage {
    id: root

    text: qsTr("Cleaning Ink Cartridges...") + KQLanguageSupport.retranslate
    onStart: KQGeneralInterface.cleanPrinthead = true

    Connections {
        target: KQGeneralInterface

        function onCleanPrintheadsSuccessfulChanged(value) {
            root.closeIf(value);
        }

        function onFatalErrorChanged(value) {
            root.closeIf(value);
        }
    }
}
