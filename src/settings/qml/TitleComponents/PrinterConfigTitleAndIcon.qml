import Settings

PageTitle {
    text: qsTranslate("PrinterConfigMenu", "System Configuration") + KQLanguageSupport.retranslate
}
