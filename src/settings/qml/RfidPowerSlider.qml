import KCScreens
import KCSupport
import Settings

/// Sets the power that RfidEncoderSettings.activePowerSettings names. Hiding the page stores it.
SettingsSlider {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidPowerSliderTitle.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidPowerSliderInfoButton.qml")]
    type: KCSettings.sliderNumeric
    minimumValue: RfidEncoderSettings.rfidPowerMinimum
    maximumValue: RfidEncoderSettings.getMaxPowerLevel()
    stepSize: RfidEncoderSettings.rfidPowerStepSize
    initialValue: RfidEncoderSettings.getPowerLevel(RfidEncoderSettings.activePowerSettings)
    defaultValue: RfidEncoderSettings.getDefaultPowerLevel()
    decreaseText: qsTranslate("RfidSettings", "Less") + KQLanguageSupport.retranslate
    increaseText: qsTranslate("RfidSettings", "More") + KQLanguageSupport.retranslate
    displayUnit: true
    unit: RfidEncoderSettings.rfidPowerUnit
    onDefaultsReset: RfidEncoderSettings.setPowerLevel(RfidEncoderSettings.getDefaultPowerLevel())
    onPageHidden: RfidEncoderSettings.setPowerLevel(currentValue)
}
