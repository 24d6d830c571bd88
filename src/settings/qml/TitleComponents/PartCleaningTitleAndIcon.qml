import Settings

PageTitle {
    text: qsTranslate("PartCleaningPage", "Cleaning") + KQLanguageSupport.retranslate
}
