import QtQuick
import KCScreens
import KCSupport
import Settings

/// Sets how hard the printhead presses on the label.
SettingsSlider {
    id: root

    readonly property int newPressure: currentValue

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrintheadPressureTitleAndIcon.qml")]
    type: KCSettings.sliderNumeric
    minimumValue: KQPrintheadPressure.printheadPressureLow()
    maximumValue: KQPrintheadPressure.printheadPressureHigh()
    stepSize: KQPrintheadPressure.printheadPressureMedium() - minimumValue
    initialValue: KQPrintheadPressure.currentPressure
    defaultValue: KQPrintheadPressure.defaultPressure
    sliderMovementEnabled: false
    decreaseText: qsTranslate("Settings", "Less Pressure") + KQLanguageSupport.retranslate
    increaseText: qsTranslate("Settings", "More Pressure") + KQLanguageSupport.retranslate
    overrideTooltip: true
    customTooltipText: SettingsSettings.getPrintheadPressureString(newPressure)
    buttonModel: [[0, qsTranslate("Settings", "Print Test Label") + KQLanguageSupport.retranslate]]
    onButtonSelected: {
        KQPrintheadPressure.currentPressure = newPressure;
        testLabel.visible = !headOpenMessage.stops();
    }
    onPageHidden: KQPrintheadPressure.currentPressure = newPressure

    PrintTestLabel {
        id: testLabel
    }

    PrintheadQuestion {
        id: headOpenMessage

        title: qsTranslate("Settings", "Print Test Label") + KQLanguageSupport.retranslate
    }
}
