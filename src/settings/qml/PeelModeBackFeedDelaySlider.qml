import QtQuick
import KCScreens
import KCSupport

/// Sets how long the printer waits after a peeled label before it feeds back.
SettingsSlider {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PeelModeBackFeedDelayTitleAndIcon.qml")]
    type: KCSettings.sliderNumeric
    minimumValue: 0
    maximumValue: 500
    stepSize: 50
    initialValue: KQPrinterAccessoryMode.backFeedDelayInMilliSeconds
    defaultValue: KQPrinterAccessoryMode.getDefaultBackfeedDelayMS()
    unit: KCSettings.milliSecondsAbbreviatedUnit
    displayUnit: true
    decreaseText: minimumValue + " " + unit
    increaseText: maximumValue + " " + unit
    onPageHidden: KQPrinterAccessoryMode.backFeedDelayInMilliSeconds = currentValue
}
