import Settings

PageTitle {
    text: SettingsSettings.networkCurrentTitle
}
