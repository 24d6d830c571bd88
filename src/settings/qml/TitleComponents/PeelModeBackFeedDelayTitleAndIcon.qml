import Settings

PageTitle {
    text: qsTranslate("PrinterAccessoryMode", "Backfeed Delay") + KQLanguageSupport.retranslate
}
