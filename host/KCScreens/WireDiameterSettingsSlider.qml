import QtQuick
import KCSupport

/// Sets the diameter of the wire by hand. Left as it is or reset, the printer measures it.
SettingsSlider {
    readonly property string title: qsTr("Wire Diameter") + KQLanguageSupport.retranslate
    readonly property url titleIcon: "qrc:/KCScreens/images/ic_title_measure.svg"

    leftTitleMenuModel: [Qt.resolvedUrl("ScreenTitle.qml")]
    minimumValue: KQWireInfoInterface.minWireDiameter
    maximumValue: KQWireInfoInterface.maxWireDiameter
    stepSize: 10
    initialValue: KQWireInfoInterface.wireDiameter
    defaultValue: KQWireInfoInterface.defaultWireDiameter
    isDefault: currentValue === defaultValue && KQWireInfoInterface.autoWireSizing
    decreaseText: KCDisplayValues.milsToUIStringWithUnits(minimumValue)
    increaseText: KCDisplayValues.milsToUIStringWithUnits(maximumValue)
    overrideTooltip: true
    customTooltipText: KCDisplayValues.milsToUIStringWithUnits(currentValue)
    onDefaultsReset: {
        KQWireInfoInterface.wireDiameter = defaultValue;
        KQWireInfoInterface.autoWireSizing = true;
    }
    onPageHidden: {
        if (currentValue === KQWireInfoInterface.wireDiameter)
            return;
        KQWireInfoInterface.wireDiameter = currentValue;
        KQWireInfoInterface.autoWireSizing = false;
    }
}
