import KCControls
import Settings

KCDynamicListItem {
    textToDisplay: SettingsSettings.labelSensorPositionString
    imageSource: SettingsSettings.path + "ic_label_sensor.svg"
    onClicked: KQLabelSensorInterface.sensorCalibrationSensorPositionActive = true
}
