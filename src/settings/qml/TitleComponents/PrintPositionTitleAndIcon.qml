import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.printingList[SettingsSettings.printPosition][KCSettings.menuItemNameIndex]
}
