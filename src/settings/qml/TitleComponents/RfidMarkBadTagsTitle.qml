import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "Mark Bad Tags") + KQLanguageSupport.retranslate
}
