import Settings

PageTitle {
    text: SettingsSettings.labelRollTypeString
}
