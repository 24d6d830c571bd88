import Settings

InfoButton {
    readonly property int power: RfidEncoderSettings.activePowerSettings

    title: RfidEncoderSettings.getPowerSettingsTitle()
    body: (power === RfidEncoderSettings.txPower || power === RfidEncoderSettings.secondaryTxPower
           ? qsTranslate("RfidSettings", "Use the slider to adjust the power level used to write to the target RFID tag.\n\nFor optimal encoding, use settings set by RFID Calibration.")
           : power === RfidEncoderSettings.rxPower || power === RfidEncoderSettings.secondaryRxPower
           ? qsTranslate("RfidSettings", "Use the slider to adjust the power level used to read the target RFID tag.\n\nFor optimal encoding, use settings set by RFID Calibration.")
           : qsTranslate("RfidSettings", "Use the slider to adjust the maximum power level used to read and write to the target RFID tag.\nRead and write power will not exceed this value.\n\nFor optimal encoding, use settings set by RFID Calibration."))
          + KQLanguageSupport.retranslate
}
