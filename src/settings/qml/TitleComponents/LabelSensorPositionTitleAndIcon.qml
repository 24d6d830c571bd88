import Settings

PageTitle {
    text: SettingsSettings.labelSensorPositionString
    icon: SettingsSettings.path + "ic_label_sensor.svg"
}
