import Settings

PageTitle {
    text: SettingsSettings.thermalTransferMethodString
    icon: SettingsSettings.path + "ic_title_thermalmethod.svg"
}
