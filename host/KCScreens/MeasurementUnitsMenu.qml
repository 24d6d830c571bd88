import QtQuick
import KCSupport

/// Chooses the unit of all lengths on the screen.
MenuListWithRadio {
    readonly property string title: qsTr("Measurement Units") + KQLanguageSupport.retranslate
    readonly property url titleIcon: "qrc:/KCScreens/images/ic_title_measure.svg"

    leftTitleMenuModel: [Qt.resolvedUrl("ScreenTitle.qml")]
    model: [
        [KCEnums.inches, qsTr("Inches") + KQLanguageSupport.retranslate],
        [KCEnums.milliMeters, qsTr("Millimeters") + KQLanguageSupport.retranslate]
    ]
    selectedIndex: KCDisplayValues.showsInches() ? KCEnums.inches : KCEnums.milliMeters
    onSelected: unit => KQDisplayPreferences.measurementUnit = unit
}
