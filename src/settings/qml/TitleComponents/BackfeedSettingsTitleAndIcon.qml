import Settings

PageTitle {
    text: SettingsSettings.backfeedModeString
}
