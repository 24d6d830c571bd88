import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "Retry Mode") + KQLanguageSupport.retranslate
}
