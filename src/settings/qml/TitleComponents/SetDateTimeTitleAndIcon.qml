import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.printerConfigList[SettingsSettings.setDateTime][KCSettings.menuItemNameIndex]
}
