import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.printingList[SettingsSettings.qslFiles][KCSettings.menuItemNameIndex]
}
