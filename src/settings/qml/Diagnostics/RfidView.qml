import QtQuick
import KCControls
import KCScreens
import Settings

/// Tests the RFID encoder on the tag that lies at its antenna. The printer gets its antenna back, and
/// moves again, when the tab is left.
MenuListSingleLine {
    id: root

    readonly property string viewMemoryBankPage: "ViewMemoryBank"
    readonly property string readAndShowPage: "Read & Show"
    readonly property string readWritePowerPage: "Read & Write Power"
    readonly property string antennaPage: "Antenna"

    function giveBack() {
        SettingsSettings.resumePrintOperations();
        KQRfidInterface.giveBackAntenna();
    }

    /// False when Back was needed here.
    function handleBack() {
        return subPages.backOrClose();
    }

    anchors { fill: parent; topMargin: DiagnosticsSettings.tabAreaClearanceMargin }
    model: DiagnosticsSettings.actionsMenus
    onSelected: index => subPages.open(index)

    PageLife {
        page: root
        onIsShownChanged: isShown ? KQRfidInterface.noteAntenna() : root.giveBack()
    }

    SubPages {
        id: subPages

        function powerPage(button, kind) {
            return { on: button, name: root.readWritePowerPage, url: Qt.resolvedUrl("RfidReadWritePower.qml"), before: () => RfidEncoderSettings.activePowerSettings = kind };
        }

        function memoryPage(bank) {
            return {
                on: bank, name: root.viewMemoryBankPage, url: Qt.resolvedUrl("RfidViewMemoryBank.qml"),
                before: () => {
                    SettingsSettings.suspendPrintOperations();
                    DiagnosticsSettings.activatedPageType = bank;
                }
            };
        }

        menu: root
        pages: [
            { on: DiagnosticsSettings.antennaPosition, name: root.antennaPage, url: Qt.resolvedUrl("RfidViewAntenna.qml") },
            powerPage(DiagnosticsSettings.readPower, RfidEncoderSettings.rxPower),
            powerPage(DiagnosticsSettings.writePower, RfidEncoderSettings.txPower),
            { on: DiagnosticsSettings.readAndShow, name: root.readAndShowPage, url: Qt.resolvedUrl("RfidViewReadAndShow.qml"), before: () => SettingsSettings.resumePrintOperations() },
            memoryPage(DiagnosticsSettings.memoryBankEPC),
            memoryPage(DiagnosticsSettings.memoryBankTagId),
            memoryPage(DiagnosticsSettings.memoryBankUser),
            memoryPage(DiagnosticsSettings.memoryAccessPassword),
            memoryPage(DiagnosticsSettings.memoryKillPassword)
        ]
    }
}
