import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.printerConfigList[SettingsSettings.cutterDistanceCalibration][KCSettings.menuItemNameIndex]
}
