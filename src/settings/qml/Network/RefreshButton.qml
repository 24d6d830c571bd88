import KCControls

KCToolbarButton {
    objectName: "refresh"
    imageSource: "qrc:/KCControls/images/refresh_black_24dp.svg"
    visible: KQWirelessNetworkInterface.wirelessStationEnable
    onClicked: KQWirelessNetworkInterface.wirelessNetworkRefresh()
}
