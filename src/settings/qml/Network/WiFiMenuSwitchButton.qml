import KCControls
import KCSupport

KCDynamicSwitchButton {
    objectName: "WiFiMenuSwitchButton"
    on: KQWirelessNetworkInterface.wirelessStationEnable
    onSwitchState: state => KQWirelessNetworkInterface.setWirelessStationEnable(state === KCSettings.switchOn)
}
