import QtQuick
import KCControls
import Settings

/// Whether the printer stops after the last retry or goes on with the next label.
KCDynamicAppSecondPage {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidRetryModeTitle.qml")]

    OptionList {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        options: [
            { identifier: RfidEncoderSettings.rfidRetryMode, text: RfidEncoderSettings.rfidRetryModeString, description: RfidEncoderSettings.rfidRetryModeDescription },
            { identifier: RfidEncoderSettings.rfidReleaseMode, text: RfidEncoderSettings.rfidReleaseModeString, description: RfidEncoderSettings.rfidReleaseModeDescription }
        ]
        selected: RfidEncoderSettings.getRetryModeSelectedIndex()
        onChosen: identifier => RfidEncoderSettings.setRetryModeSelectedIndex(identifier)
    }
}
