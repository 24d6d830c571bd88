import KCSupport
import Settings

PageTitle {
    text: ExternalHardwareSettings.hardwareList[ExternalHardwareSettings.keyboard][KCSettings.menuItemNameIndex]
    icon: SettingsSettings.path + "ic_keyboard.svg"
}
