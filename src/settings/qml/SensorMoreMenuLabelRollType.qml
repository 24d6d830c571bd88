import KCControls
import Settings

KCDynamicListItem {
    textToDisplay: SettingsSettings.labelRollTypeString
    imageSource: SettingsSettings.titleIcon
    onClicked: KQLabelSensorInterface.sensorCalibrationLabelRollTypeActive = true
}
