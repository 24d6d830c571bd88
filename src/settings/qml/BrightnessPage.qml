import QtQuick
import KCScreens
import KCSupport

/// Sets how bright the screen is. It follows the slider at once.
SettingsSlider {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/BrightnessTitleAndIcon.qml")]
    type: KCSettings.sliderNumeric
    minimumValue: 0
    maximumValue: 100
    stepSize: 10
    defaultValue: KQGeneralInterface.userNominalScreenIntensity
    displayValue: true
    //: these are buttons that label a slider that darkens or lightens the display
    decreaseText: qsTr("Darker") + KQLanguageSupport.retranslate
    //: these are buttons that label a slider that darkens or lightens the display
    increaseText: qsTr("Lighter") + KQLanguageSupport.retranslate
    onCurrentValueChanged: if (isMoved()) KQGeneralInterface.userScreenIntensity = currentValue

    // Once the slider was moved, the printer's answers come too late for it.
    Binding on initialValue {
        value: KQGeneralInterface.userScreenIntensity
        when: !root.isMoved()
        restoreMode: Binding.RestoreNone
    }
}
