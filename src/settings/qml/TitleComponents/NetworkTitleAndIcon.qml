import Settings

PageTitle {
    text: SettingsSettings.networkCurrentTitle
    icon: SettingsSettings.networkPath + "ic_wifi_page.svg"
}
