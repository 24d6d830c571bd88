import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.zplSettingsList[0][KCSettings.menuItemNameIndex]
    icon: SettingsSettings.path + "ic_zpl.svg"
}
