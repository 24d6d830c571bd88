import KCControls
import KCSupport

KCDynamicSwitchButton {
    objectName: "UsbMenuSwitchButton"
    on: KQGeneralInterface.usbMassStorageEnabled
    onSwitchState: state => KQGeneralInterface.usbMassStorageEnabled = state === KCSettings.switchOn
}
