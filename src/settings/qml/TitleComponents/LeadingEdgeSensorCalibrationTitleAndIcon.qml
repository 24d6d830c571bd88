import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.printerConfigList[SettingsSettings.leadingEdgeSensorCalibration][KCSettings.menuItemNameIndex]
    icon: SettingsSettings.path + "ic_label_sensor.svg"
}
