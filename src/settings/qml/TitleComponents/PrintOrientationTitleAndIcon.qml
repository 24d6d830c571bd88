import KCSupport
import Settings

PageTitle {
    text: SettingsSettings.qslFilesList[SettingsSettings.scriptPrintOrientation][KCSettings.menuItemNameIndex]
    icon: SettingsSettings.path + "ic_qsl_print_orientation.svg"
}
