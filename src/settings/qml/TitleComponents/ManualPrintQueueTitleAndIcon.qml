import Settings

PageTitle {
    text: qsTranslate("ManualPrintQueuePage", "Print Queue") + KQLanguageSupport.retranslate
}
