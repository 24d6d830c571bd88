import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "RFID Settings") + KQLanguageSupport.retranslate
}
