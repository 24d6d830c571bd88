import QtQuick

/// Aligns the ink cartridges.
InkProcedurePage {
    id: root

    text: qsTr("Aligning Ink Cartridges...") + KQLanguageSupport.retranslate
    onStart: {
        if (KQGeneralInterface.disableAutoAlign) {
            visible = false;
            KQGeneralInterface.autoAlignUserNotReady = true;
        } else {
            KQGeneralInterface.autoAlignPrintheads = true;
        }
    }

    Connections {
        target: KQGeneralInterface

        function onAutoAlignSuccessChanged(value) {
            root.closeIf(value);
        }

        function onAutoAlignFailureChanged(value) {
            root.closeIf(value);
        }
    }
}
