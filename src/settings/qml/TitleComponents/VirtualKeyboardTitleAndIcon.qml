import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.printerConfigList[SettingsSettings.virtualKeyboard][KCSettings.menuItemNameIndex]
    icon: SettingsSettings.path + "ic_keyboard.svg"
}
