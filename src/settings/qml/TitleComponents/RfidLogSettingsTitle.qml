import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "Log Settings") + KQLanguageSupport.retranslate
}
