import KCSupport
import Settings

/// What the calibration screen shows: its steps, or one of the settings behind its more-menu.
PageTitle {
    readonly property int row: KQLabelSensorInterface.sensorCalibrationLabelRollTypeActive ? SettingsSettings.labelRollTypeSelect
        : KQLabelSensorInterface.sensorCalibrationSensorPositionActive ? SettingsSettings.labelSensorPositionAdj
        : SettingsSettings.labelSensorCalibration
    readonly property string name: SettingsSettings.printerConfigList[row][KCSettings.menuItemNameIndex]

    text: row === SettingsSettings.labelRollTypeSelect ? name : `${name} - ${SettingsSettings.getLabelRollType()}`
    icon: SettingsSettings.path + "ic_label_sensor.svg"
}
