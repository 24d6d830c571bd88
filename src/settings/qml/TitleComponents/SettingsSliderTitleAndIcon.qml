import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.printingList[SettingsSettings.sliderCurrentTitleBtnIndex][KCSettings.menuItemNameIndex]
    icon: SettingsSettings.sliderCurrentTitleIcon
}
