import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "Encoding Action") + KQLanguageSupport.retranslate
}
