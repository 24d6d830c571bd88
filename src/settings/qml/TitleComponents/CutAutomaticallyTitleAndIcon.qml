import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.printingList[SettingsSettings.cutLocation][KCSettings.menuItemNameIndex]
}
