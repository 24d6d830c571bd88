import Settings

InfoButton {
    title: qsTranslate("RfidSettings", "Antenna and Power Settings") + KQLanguageSupport.retranslate
    body: qsTranslate("RfidSettings", "Set antenna position, read power and write power for primary antenna and maximum label power. \nSecondary antenna position, read power and write power are only necessary for some labels, accessibility will be determined by RFID calibration. \n\nFor optimal encoding, use settings set by RFID Calibration. \nNote that if antenna position is changed, other RFID settings may also need to be changed.")
          + KQLanguageSupport.retranslate
}
