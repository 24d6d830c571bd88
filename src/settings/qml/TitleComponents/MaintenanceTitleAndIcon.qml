import Settings

PageTitle {
    text: qsTranslate("MaintenancePage", "Maintenance") + KQLanguageSupport.retranslate
    icon: SettingsSettings.path + "Maintenance_TalvoBlue_48dp.svg"
}
