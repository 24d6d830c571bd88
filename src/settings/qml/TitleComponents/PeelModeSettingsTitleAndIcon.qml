import Settings

PageTitle {
    text: qsTranslate("PrinterAccessoryMode", "Peel Mode Configuration") + KQLanguageSupport.retranslate
}
