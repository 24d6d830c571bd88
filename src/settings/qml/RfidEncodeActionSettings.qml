import QtQuick
import KCControls
import Settings

/// Whether a label is printed before its tag is encoded or afterwards.
KCDynamicAppSecondPage {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidEncodeActionSettingsTitle.qml")]

    OptionList {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        options: [
            { identifier: RfidEncoderSettings.encodePrint, text: RfidEncoderSettings.encodePrintTitle, description: RfidEncoderSettings.encodePrintDescription },
            { identifier: RfidEncoderSettings.printEncodePrint, text: RfidEncoderSettings.printEncodePrintTitle, description: RfidEncoderSettings.printEncodePrintDescription,
              enabled: KQRfidInterface.rfidPrintEncodePrintSupported }
        ]
        selected: RfidEncoderSettings.getEncodeActionSelectedIndex()
        onChosen: identifier => RfidEncoderSettings.setEncodeActionSelectedIndex(identifier)
    }
}
