import KCControls
import KCSupport

KCDynamicSwitchButton {
    objectName: "BluetoothMenuSwitchButton"
    on: KQBluetoothInterface.bluetoothEnabled
    onSwitchState: state => KQBluetoothInterface.bluetoothEnabled = state === KCSettings.switchOn
}
