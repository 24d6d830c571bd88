import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.printingList[SettingsSettings.printheadPressure][KCSettings.menuItemNameIndex]
    icon: SettingsSettings.path + "ic_printhead_pressure.svg"
}
