import QtQuick
import QtQuick.Templates as T
import KCSupport

/// A switch. "on" is what the page binds, "state" where the knob stands: a touch moves it and reports;
/// the page takes a refused change back with state = stateOn or stateOff.
T.Switch {
    id: root

    property bool on: false
    readonly property string stateOn: "on"
    readonly property string stateOff: "off"
    readonly property bool isOn: state === stateOn
    readonly property color ground: enabled ? (isOn ? KCStyle.blue : KCStyle.shadowedGray) : KCStyle.activatedGray
    /// Its middle is that of the switch.
    property size touchSize: Qt.size(KCStyle.touchTargetDimensionsMin + width - height, KCStyle.touchTargetDimensionsMin)
    // As of a KCTouchTarget.
    readonly property bool isFinal: true
    /// Where the finger came down, and how far it has gone from there. One that turns back rubs, and means nothing.
    property point start
    property real reach: 0

    signal switchState(int state)

    function settle() {
        state = on ? stateOn : stateOff;
    }

    function flip() {
        glide.enabled = true;
        state = isOn ? stateOff : stateOn;
        glide.enabled = false;
        switchState(isOn ? KCSettings.switchOn : KCSettings.switchOff);
    }

    function follow() {
        const way = Math.max(Math.abs(pressX - start.x), Math.abs(pressY - start.y));
        reach = way > reach - Application.styleHints.startDragDistance ? Math.max(reach, way) : Infinity;
    }

    implicitWidth: KCStyle.getOptimumSize(36, 76)
    implicitHeight: KCStyle.getOptimumSize(22, 42)
    focusPolicy: Qt.NoFocus
    activeFocusOnTab: false
    containmentMask: touchArea
    onOnChanged: settle()
    onPressed: {
        start = Qt.point(pressX, pressY);
        reach = 0;
    }
    onPressXChanged: follow()
    onPressYChanged: follow()
    // Also beside the switch. The knob goes where it is pushed, and stays when it is there already. Who
    // wanted to scroll has pushed nothing, nor has a finger that wiped over the page.
    onClicked: {
        const [x, y] = [pressX - start.x, pressY - start.y];
        const isTap = reach < Application.styleHints.startDragDistance;
        const isPushed = Math.abs(x) > Math.max(Math.abs(y), Application.styleHints.startDragDistance) && reach < 2 * width;
        if (isTap || isPushed && isOn !== x > 0)
            flip();
    }
    Component.onCompleted: settle()

    background: Rectangle {
        radius: height / 2
        color: root.isOn ? root.ground : root.pressed ? KCStyle.lightBackgroundButtonPress : KCStyle.white
        border { width: 3; color: root.ground }
    }

    // From here the switch keeps the finger that pushes it. What goes far beside it is a wipe over the row.
    indicator: Item { width: root.width }

    Item {
        id: touchArea
        anchors.centerIn: parent
        width: root.touchSize.width
        height: root.touchSize.height
    }

    Rectangle {
        id: knob

        readonly property int margin: (root.height - height) / 2

        x: root.isOn ? root.width - width - margin : margin
        anchors.verticalCenter: parent.verticalCenter
        width: height
        height: root.height - (root.isOn ? 10 : 16)
        radius: height / 2
        color: root.isOn ? KCStyle.white : root.ground

        // Only a touch moves the knob; what the page sets is simply so.
        Behavior on x {
            id: glide
            enabled: false
            NumberAnimation { duration: 120 }
        }

        KCIcon {
            anchors.centerIn: parent
            visible: root.isOn
            size: knob.height * 0.75
            file: "qrc:/KCControls/images/switch_on.svg"
            color: root.ground
        }
    }
}
