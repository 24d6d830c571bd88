import QtQuick
import KCSupport

/// Sets a value exactly, also with a glove. The buttons go to the next stop. The handle follows only
/// the way of the finger, so that touching it changes nothing. All stops lie equally far apart, so that
/// each can be met.
Item {
    id: root

    property int type: KCSettings.sliderNumeric
    property real minimumValue: 0
    property real maximumValue: 100
    property real stepSize: 1
    /// When given, the only values to choose from.
    property var stops: []
    /// Shown as it is until the user moves the slider, also between two stops or outside the range.
    property real initialValue: 0
    property real defaultValue: 0
    property var chosenValue
    readonly property real currentValue: chosenValue ?? initialValue

    property string unit: ""
    property bool displayUnit: false
    property bool displayValue: true
    property bool spaceBeforeUnit: true
    property string decreaseText: ""
    property string increaseText: ""
    property string maxText: ""
    property bool specialMinText: false
    property bool specialMaxText: false
    property bool overrideTooltip: false
    property string customTooltipText: ""

    property bool sliderMovementEnabled: true
    property bool adjustButtonsVisible: true
    property bool adjustButtonsEnabled: true
    property bool resetDefaultVisible: true
    property color handleColor: enabled && sliderMovementEnabled ? KCStyle.sliderHandleColor : KCStyle.sliderHandleColorDisabled
    property color valueTextColor: enabled ? KCStyle.buttonTextEnabled : KCStyle.buttonTextDisabled
    property color fillColor: enabled ? KCStyle.sliderBarFillColor : KCStyle.sliderBarFillColorDisabled
    readonly property alias pressed: finger.pressed

    /// False while the reset button has something to do.
    property bool isDefault: currentValue === defaultValue

    // The places of the handle, counted from 0: the minimum, each further step, and the maximum even when
    // it is less than a step away.
    readonly property real lastPlace: stops.length > 0 ? stops.length - 1 : stepSize > 0 ? Math.max(0, Math.ceil((maximumValue - minimumValue) / stepSize)) : 0
    readonly property real lowest: valueAt(0)
    readonly property real highest: valueAt(lastPlace)

    signal defaultsReset()

    /// By the user, since it was shown.
    function isMoved() {
        return chosenValue !== undefined;
    }

    function resetToInitialValue() {
        chosenValue = undefined;
    }

    function setSliderValue(value) {
        chosenValue = value;
    }

    function valueAt(place) {
        if (stops.length > 0)
            return stops[place];
        return place > 0 && place === lastPlace ? maximumValue : minimumValue + place * stepSize;
    }

    /// The first place with this value or a higher one; one too many when there is none.
    function placeOf(value) {
        let first = 0;
        let end = lastPlace + 1;
        while (first < end) {
            const middle = Math.floor((first + end) / 2);
            if (valueAt(middle) >= value)
                end = middle;
            else
                first = middle + 1;
        }
        return first;
    }

    // Where a value lies on the track, from 0 to 1.
    function shareOf(value) {
        const next = placeOf(value);
        if (next === 0 || next > lastPlace)
            return next === 0 ? 0 : 1;
        const gap = (valueAt(next) - value) / (valueAt(next) - valueAt(next - 1));
        return (next - gap) / lastPlace;
    }

    function valueText() {
        if (overrideTooltip)
            return customTooltipText;
        if (specialMinText && currentValue <= lowest)
            return decreaseText;
        if (specialMaxText && currentValue >= highest)
            return maxText;
        if (!displayValue)
            return "";
        return currentValue + (displayUnit ? (spaceBeforeUnit ? " " : "") + unit : "");
    }

    implicitWidth: parent ? parent.width : 0
    implicitHeight: parts.height
    onInitialValueChanged: if (!pressed && isMoved()) resetToInitialValue()
    onVisibleChanged: if (visible) resetToInitialValue()

    Column {
        id: parts

        anchors { left: parent.left; right: parent.right; margins: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
        spacing: KCStyle.normalSpacingSize

        Item {
            width: parent.width
            height: KCStyle.valuePixelSize * 1.5
            visible: value.text !== "" || root.resetDefaultVisible

            KCText {
                id: value

                objectName: "value"
                anchors.horizontalCenter: parent.horizontalCenter
                width: Math.min(implicitWidth, parent.width - 2 * (reset.width + KCStyle.largeSpacingSize + reset.touchMargin))
                height: parent.height
                text: root.valueText()
                verticalAlignment: Text.AlignVCenter
                fontSizeMode: Text.HorizontalFit
                minimumPixelSize: KCStyle.standardFontPixelSize
                elide: Text.ElideRight
                color: root.valueTextColor
                font { pixelSize: KCStyle.valuePixelSize; bold: true }
            }

            KCToolbarButton {
                id: reset

                objectName: "reset"
                anchors { left: value.right; leftMargin: KCStyle.largeSpacingSize + touchMargin; verticalCenter: parent.verticalCenter }
                visible: root.resetDefaultVisible
                active: !root.isDefault
                imageSource: "qrc:/KCControls/images/settings_backup_restore-24px.svg"
                onClicked: {
                    root.chosenValue = root.defaultValue;
                    root.defaultsReset();
                }
            }
        }

        Item {
            width: parent.width
            height: KCStyle.stepButtonSize

            KCStepButton {
                id: minus

                objectName: "minus"
                visible: root.adjustButtonsVisible
                enabled: root.adjustButtonsEnabled && root.currentValue > root.lowest
                imageSource: "qrc:/KCControls/images/minus.svg"
                onClicked: root.chosenValue = root.valueAt(root.placeOf(root.currentValue) - 1)
            }

            KCStepButton {
                id: plus

                objectName: "plus"
                anchors.right: parent.right
                visible: root.adjustButtonsVisible
                enabled: root.adjustButtonsEnabled && root.currentValue < root.highest
                imageSource: "qrc:/KCControls/images/plus.svg"
                onClicked: {
                    const place = root.placeOf(root.currentValue);
                    root.chosenValue = root.valueAt(root.valueAt(place) > root.currentValue ? place : place + 1);
                }
            }

            MouseArea {
                id: finger

                /// From the middle of the handle to the finger that pulls it.
                property real grip
                property point start
                property bool drags
                property var formerValue

                objectName: "track"
                anchors {
                    fill: parent
                    leftMargin: root.adjustButtonsVisible ? minus.width + KCStyle.largeSpacingSize : 0
                    rightMargin: anchors.leftMargin
                }
                enabled: root.sliderMovementEnabled
                preventStealing: drags
                onPressed: mouse => {
                    // A glove may miss the handle by a half of it. What begins further away wipes over the page.
                    mouse.accepted = Math.abs(mouse.x - handle.middle) <= handle.width;
                    formerValue = root.chosenValue;
                    start = Qt.point(mouse.x, mouse.y);
                    drags = false;
                }
                onPositionChanged: mouse => {
                    const way = mouse.x - start.x;
                    if (!drags) {
                        const threshold = Application.styleHints.startDragDistance;
                        if (Math.abs(way) < Math.max(threshold, Math.abs(mouse.y - start.y)))
                            return;
                        grip = start.x + Math.sign(way) * threshold - handle.middle;
                        drags = true;
                    }
                    const share = Math.max(0, Math.min(1, (mouse.x - grip - track.x) / track.width));
                    root.chosenValue = root.valueAt(Math.round(share * root.lastPlace));
                }
                onCanceled: root.chosenValue = formerValue

                Rectangle {
                    id: track

                    anchors.verticalCenter: parent.verticalCenter
                    x: handle.width / 2
                    width: parent.width - handle.width
                    height: KCStyle.getOptimumSize(8, 14)
                    radius: height / 2
                    color: KCStyle.lightGray

                    Rectangle {
                        readonly property real origin: root.lowest < 0 ? root.shareOf(0) * track.width : 0
                        readonly property real end: handle.middle - track.x

                        x: Math.min(origin, end)
                        width: Math.abs(end - origin)
                        height: parent.height
                        radius: origin > 0 ? 0 : parent.radius
                        color: root.fillColor
                    }

                    Rectangle {
                        x: root.shareOf(root.defaultValue) * track.width - width / 2
                        anchors { top: parent.bottom; topMargin: KCStyle.smallSpacingSize }
                        visible: root.resetDefaultVisible
                        width: KCStyle.getOptimumSize(2, 4)
                        height: KCStyle.getOptimumSize(6, 12)
                        color: KCStyle.shadowedGray
                    }
                }

                Rectangle {
                    id: handle

                    readonly property real middle: track.x + root.shareOf(root.currentValue) * track.width

                    x: middle - width / 2
                    anchors.verticalCenter: parent.verticalCenter
                    width: KCStyle.standardTouchTarget
                    height: width
                    radius: width / 2
                    color: root.pressed ? KCStyle.buttonPressed : root.handleColor
                    border { width: 4; color: KCStyle.white }
                }
            }
        }

        Item {
            width: parent.width
            height: decrease.height

            KCText {
                id: decrease

                width: (parent.width - KCStyle.normalSpacingSize) / 2
                text: root.decreaseText
                elide: Text.ElideRight
                color: KCStyle.darkerGray
            }

            KCText {
                anchors.right: parent.right
                width: decrease.width
                horizontalAlignment: Text.AlignRight
                text: root.increaseText
                elide: Text.ElideRight
                color: KCStyle.darkerGray
            }
        }
    }
}
