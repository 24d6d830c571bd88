import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.settingsList[SettingsSettings.externalHardware][KCSettings.menuItemNameIndex]
    icon: SettingsSettings.path + "ic_keyboard.svg"
}
