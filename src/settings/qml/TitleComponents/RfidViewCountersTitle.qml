import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "Counters") + KQLanguageSupport.retranslate
}
