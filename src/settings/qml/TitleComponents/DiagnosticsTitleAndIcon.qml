import Settings

PageTitle {
    text: qsTranslate("Diagnostics", "Diagnostics") + KQLanguageSupport.retranslate
    icon: SettingsSettings.path + "ic_title_diagnostics.svg"
}
