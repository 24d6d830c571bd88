pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// Tells which printer this is and where a network finds it.
MenuListView {
    id: root

    readonly property string title: qsTr("About") + KQLanguageSupport.retranslate
    readonly property url titleIcon: "qrc:/KCControls/images/info_button.svg"
    /// What stands for a value that the printer does not know.
    readonly property var unknown: ["", "---", "NOT-SET", "NOT SET"]

    leftTitleMenuModel: [Qt.resolvedUrl("ScreenTitle.qml")]
    model: [
        [qsTr("Product"), KQGeneralInterface.productName],
        [qsTr("Serial Number"), KQGeneralInterface.printerSerialNumber],
        [qsTr("Firmware Version"), KQVersionInterface.firmwareVersion],
        [qsTr("Hostname"), KQGeneralInterface.printerNetworkIndentifier],
        [qsTr("Ethernet IP Address"), KQNetworkInterface.ipAddress],
        [qsTr("Ethernet MAC Address"), KQNetworkInterface.macAddress],
        [qsTr("Wi-Fi IP Address"), KQWirelessNetworkInterface.ipAddress],
        [qsTr("Wi-Fi MAC Address"), KQWirelessNetworkInterface.macAddress],
        [qsTr("Bluetooth Address"), KQBluetoothInterface.bluetoothMacAddress]
    ].filter(([, value]) => !unknown.includes(value?.trim() ?? "")).map(([name, value]) => [name + KQLanguageSupport.retranslate, value])

    delegate: Rectangle {
        id: row

        required property var modelData
        required property int index

        width: ListView.view.width
        height: KCStyle.touchTargetDimensionsMin
        color: index % 2 === 0 ? KCStyle.white : KCStyle.lighterGray

        KCTextSensorInfo {
            anchors { fill: parent; leftMargin: KCStyle.textColumn - KCStyle.smallSpacingSize }
            rightMargin: KCStyle.largeSpacingSize
            dataTitle: row.modelData[0]
            dataToDisplay: row.modelData[1]
        }
    }

    // Before the printer has answered
    KCEmptyList {
        visible: root.model.length === 0
    }
}
