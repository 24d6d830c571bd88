import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "Retries") + KQLanguageSupport.retranslate
}
