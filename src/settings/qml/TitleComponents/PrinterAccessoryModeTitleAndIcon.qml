import Settings

PageTitle {
    text: qsTranslate("PrinterAccessoryMode", "Printer Mode") + KQLanguageSupport.retranslate
}
