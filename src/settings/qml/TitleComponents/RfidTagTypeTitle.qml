import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "Tag Type") + KQLanguageSupport.retranslate
}
