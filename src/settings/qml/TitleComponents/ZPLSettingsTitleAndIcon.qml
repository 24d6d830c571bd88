import KCSupport
import Settings

PageTitle {
    text: KCSettings.zplSettingsTitle
    icon: SettingsSettings.path + "ic_zpl.svg"
}
