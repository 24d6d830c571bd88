import QtQuick
import KCSupport

/// Tells which printer this is and where a network finds it.
MenuListSingleLine {
    id: root

    readonly property string title: qsTr("About") + KQLanguageSupport.retranslate
    readonly property url titleIcon: "qrc:/KCControls/images/info_button.svg"
    // It does not tell when the printer's version arrives.
    property string firmwareVersion: ""

    leftTitleMenuModel: [Qt.resolvedUrl("ScreenTitle.qml")]
    noButtonTextColor: KCStyle.menuFirstLineText
    model: [
        [qsTr("Product"), KQGeneralInterface.productName],
        [qsTr("Serial Number"), KQGeneralInterface.printerSerialNumber],
        [qsTr("Firmware Version"), firmwareVersion],
        [qsTr("Network Name"), KQGeneralInterface.printerNetworkIndentifier],
        [qsTr("Ethernet Address"), KQNetworkInterface.ipAddress],
        [qsTr("Wi-Fi Address"), KQWirelessNetworkInterface.ipAddress],
        [qsTr("Bluetooth Address"), KQBluetoothInterface.bluetoothMacAddress]
    ].filter(([, value]) => value?.trim()).map(([name, value]) => [KCSettings.menuNoButtonIndex, name + KQLanguageSupport.retranslate, value])
    onPageShown: firmwareVersion = KQVersionInterface.firmwareVersion ?? ""
}
