import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "View") + KQLanguageSupport.retranslate
}
