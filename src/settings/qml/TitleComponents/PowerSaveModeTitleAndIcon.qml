import Settings

PageTitle {
    text: qsTranslate("PowerSaveModeMenu", "Power Save Mode") + KQLanguageSupport.retranslate
    icon: SettingsSettings.path + "ic_shutdown_mode_clock.svg"
}
