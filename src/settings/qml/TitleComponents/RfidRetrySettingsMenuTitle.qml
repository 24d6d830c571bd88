import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "Retry Settings") + KQLanguageSupport.retranslate
}
