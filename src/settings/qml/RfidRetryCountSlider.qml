import KCScreens
import KCSupport
import Settings

/// How often encoding is tried again. Hiding the page stores it.
SettingsSlider {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidRetryCountTitleAndIcon.qml")]
    type: KCSettings.sliderNumeric
    minimumValue: RfidEncoderSettings.rfidLabelRetryCountMin
    maximumValue: RfidEncoderSettings.rfidLabelRetryCountMax
    stepSize: RfidEncoderSettings.rfidLabelRetryCountStepSize
    initialValue: KQRfidInterface.rfidLabelRetryCount
    defaultValue: RfidEncoderSettings.rfidLabelRetryCountDefault
    decreaseText: qsTranslate("RfidSettings", "Less") + KQLanguageSupport.retranslate
    increaseText: qsTranslate("RfidSettings", "More") + KQLanguageSupport.retranslate
    onDefaultsReset: KQRfidInterface.rfidLabelRetryCount = defaultValue
    onPageHidden: KQRfidInterface.rfidLabelRetryCount = currentValue
}
