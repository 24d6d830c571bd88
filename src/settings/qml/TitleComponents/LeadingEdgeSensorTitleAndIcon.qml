import Settings

PageTitle {
    text: qsTranslate("Settings", "Leading Edge Sensor") + KQLanguageSupport.retranslate
}
