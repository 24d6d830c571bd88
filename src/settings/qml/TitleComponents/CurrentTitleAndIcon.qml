import Settings

PageTitle {
    text: SettingsSettings.currentTitle
}
