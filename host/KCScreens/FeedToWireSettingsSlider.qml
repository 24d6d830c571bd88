import QtQuick
import KCSupport

/// Sets how far a label is fed before it goes on the wire, against the usual way.
SettingsSlider {
    readonly property string title: qsTr("Feed to Wire") + KQLanguageSupport.retranslate
    readonly property url titleIcon: "qrc:/KCScreens/images/ic_title_measure.svg"

    leftTitleMenuModel: [Qt.resolvedUrl("ScreenTitle.qml")]
    minimumValue: -250
    maximumValue: 250
    stepSize: 10
    initialValue: KQWireInfoInterface.userFeedToWireAdjustmentInMils
    decreaseText: qsTr("Less Feed") + KQLanguageSupport.retranslate
    increaseText: qsTr("More Feed") + KQLanguageSupport.retranslate
    overrideTooltip: true
    customTooltipText: (currentValue > 0 ? "+" : "") + KCDisplayValues.milsToUIStringWithUnits(currentValue)
    onPageHidden: KQWireInfoInterface.userFeedToWireAdjustmentInMils = currentValue
}
