import Settings

InfoButton {
    title: RfidEncoderSettings.antennaPositionString
    body: qsTranslate("RfidSettings", "Use the slider to select the antenna used for reading and writing to the target RFID tag. If antenna position is changed, other RFID settings may also need to be changed. \n\nFor optimal encoding, use settings set by RFID Calibration.")
          + KQLanguageSupport.retranslate
}
