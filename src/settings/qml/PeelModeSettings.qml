import QtQuick
import KCControls
import KCSupport
import Settings

/// Chooses who asks for the next label in peel mode: the user or the printer.
KCAppSecondPage {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PeelModeSettingsTitleAndIcon.qml")]

    OptionList {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        options: SettingsSettings.translated([
            { identifier: KCSettings.peelAndPresentManualNext, text: PrinterAccessoryModeSettings.peelAndPresentManualNextString, description: qsTranslate("PrinterAccessoryMode", "Manually feed labels using on-screen control.") },
            { identifier: KCSettings.peelAndPresentAutoNext, text: PrinterAccessoryModeSettings.peelAndPresentAutoNextString, description: qsTranslate("PrinterAccessoryMode", "Automatically feed labels after peel."), enabled: KQPrinterAccessoryMode.peelModeAutoNextEnabled }
        ])
        selected: KQPrinterAccessoryMode.peelAndPresentMode
        dividerColor: PrinterAccessoryModeSettings.modeSettingsDividerColor
        onChosen: identifier => KQPrinterAccessoryMode.peelAndPresentMode = identifier
    }
}
