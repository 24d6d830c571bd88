import Settings

PageTitle {
    text: qsTranslate("Settings", "Settings") + KQLanguageSupport.retranslate
}
