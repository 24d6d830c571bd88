import Settings

PageTitle {
    text: qsTranslate("ZPLSettings", "ZPL Offset") + KQLanguageSupport.retranslate
    icon: SettingsSettings.path + "ic_zpl.svg"
}
