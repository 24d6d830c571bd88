import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "Antenna and Power Settings") + KQLanguageSupport.retranslate
}
