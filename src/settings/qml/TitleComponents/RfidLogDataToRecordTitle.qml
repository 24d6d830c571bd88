import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "Data To Record") + KQLanguageSupport.retranslate
}
