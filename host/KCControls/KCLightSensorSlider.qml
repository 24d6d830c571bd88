import QtQuick
import KCSupport

/// Moves the label sensor across the labels.
Item {
    id: root

    property bool allowSliderAdjustment: false
    readonly property int position: KQHaldenMediaInterface.labelSensorCurrentPosition
    readonly property bool moves: KQHaldenMediaInterface.adjustLabelSensorPosition !== 0
    /// Where the sensor was sent last.
    property int asked: position
    property int shown: position

    function setSliderValue(value) {
        asked = value;
        shown = value;
        slider.resetToInitialValue();
    }

    // The printer takes one move after the other. Where the sensor stops is shown, also when it was sent
    // further.
    function follow() {
        if (moves || slider.pressed || slider.currentValue === position)
            return;
        if (allowSliderAdjustment && slider.isMoved() && slider.currentValue !== asked) {
            asked = slider.currentValue;
            KQHaldenMediaInterface.moveMediaSensor(asked);
        } else {
            setSliderValue(position);
        }
    }

    implicitWidth: parent ? parent.width : 0
    implicitHeight: slider.implicitHeight
    onPositionChanged: follow()
    onMovesChanged: follow()

    PageLife {
        page: root
        onPageShown: root.setSliderValue(root.position)
    }

    KCOpenPrinthead { page: root }

    KCSlider {
        id: slider

        anchors { fill: parent; topMargin: hint.visible ? hint.height + 2 * KCStyle.largeSpacingSize : 0 }
        enabled: root.allowSliderAdjustment
        // The printer takes 0 for no request.
        minimumValue: 1
        maximumValue: KQHaldenMediaInterface.labelSensorMaxPosition
        initialValue: root.shown
        resetDefaultVisible: false
        onCurrentValueChanged: root.follow()
        onPressedChanged: root.follow()
    }

    KCText {
        id: hint

        anchors { top: parent.top; left: parent.left; right: parent.right; margins: KCStyle.largeSpacingSize }
        visible: !root.allowSliderAdjustment
        text: qsTr("Open the printhead to move the label sensor.") + KQLanguageSupport.retranslate
        wrapMode: Text.Wrap
        color: KCStyle.mainTextBlack
    }
}
