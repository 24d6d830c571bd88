import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.printingList[SettingsSettings.printSpeed][KCSettings.menuItemNameIndex]
    icon: SettingsSettings.path + "ic_print_speed.svg"
}
