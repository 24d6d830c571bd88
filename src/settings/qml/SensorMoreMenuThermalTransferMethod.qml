import KCControls
import Settings

KCDynamicListItem {
    textToDisplay: SettingsSettings.thermalTransferMethodString
    imageSource: SettingsSettings.path + "ic_title_thermalmethod.svg"
    onClicked: KQLabelSensorInterface.sensorCalibrationThermalTransferMethodActive = true
}
