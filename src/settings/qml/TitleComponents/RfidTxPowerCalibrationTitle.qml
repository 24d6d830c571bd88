import Settings

PageTitle {
    text: qsTranslate("RfidSettings", "RFID Calibration") + KQLanguageSupport.retranslate
}
