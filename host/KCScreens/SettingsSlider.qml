pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// A page with a slider, and buttons under it.
KCDynamicAppSecondPage {
    id: root

    property alias type: slider.type
    property alias minimumValue: slider.minimumValue
    property alias maximumValue: slider.maximumValue
    property alias stepSize: slider.stepSize
    property alias stops: slider.stops
    property alias initialValue: slider.initialValue
    property alias defaultValue: slider.defaultValue
    readonly property alias currentValue: slider.currentValue
    property alias unit: slider.unit
    property alias displayUnit: slider.displayUnit
    property alias displayValue: slider.displayValue
    property alias spaceBeforeUnit: slider.spaceBeforeUnit
    property alias decreaseText: slider.decreaseText
    property alias increaseText: slider.increaseText
    property alias maxText: slider.maxText
    property alias specialMinText: slider.specialMinText
    property alias specialMaxText: slider.specialMaxText
    property alias overrideTooltip: slider.overrideTooltip
    property alias customTooltipText: slider.customTooltipText
    property alias sliderMovementEnabled: slider.sliderMovementEnabled
    property alias adjustButtonsVisible: slider.adjustButtonsVisible
    property alias adjustButtonsEnabled: slider.adjustButtonsEnabled
    property alias resetDefaultVisible: slider.resetDefaultVisible
    property alias handleColor: slider.handleColor
    property alias valueTextColor: slider.valueTextColor
    property alias fillColor: slider.fillColor
    property alias isDefault: slider.isDefault
    readonly property alias pressed: slider.pressed
    /// Rows [index, text].
    property var buttonModel: []

    signal defaultsReset()
    signal buttonSelected(int index)

    function isMoved() {
        return slider.isMoved();
    }

    function resetToInitialValue() {
        slider.resetToInitialValue();
    }

    function setSliderValue(value) {
        slider.setSliderValue(value);
    }

    KCSlider {
        id: slider

        anchors { fill: parent; topMargin: root.appTitleBottom }
        onDefaultsReset: root.defaultsReset()
    }

    Row {
        anchors { bottom: parent.bottom; bottomMargin: KCStyle.largeSpacingSize; horizontalCenter: parent.horizontalCenter }
        spacing: KCStyle.largeSpacingSize

        Repeater {
            model: root.buttonModel

            KCButton {
                required property var modelData

                textToDisplay: modelData[1]
                onClicked: root.buttonSelected(modelData[0])
            }
        }
    }
}
