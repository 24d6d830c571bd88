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

    signal switchState(int state)

    function settle() {
        state = on ? stateOn : stateOff;
    }

    implicitWidth: KCStyle.getOptimumSize(36, 76)
    implicitHeight: KCStyle.getOptimumSize(22, 42)
    focusPolicy: Qt.NoFocus
    activeFocusOnTab: false
    containmentMask: touchArea
    onOnChanged: settle()
    onStateChanged: checked = state === stateOn
    onToggled: {
        // Qt also takes a finger that has left its row, such as one that tries to scroll.
        if (!contains(Qt.point(width / 2, pressY))) {
            checked = isOn;
            return;
        }
        glide.enabled = true;
        state = checked ? stateOn : stateOff;
        glide.enabled = false;
        switchState(checked ? KCSettings.switchOn : KCSettings.switchOff);
    }
    Component.onCompleted: settle()

    background: Rectangle {
        radius: height / 2
        color: root.isOn ? root.ground : root.pressed ? KCStyle.lightBackgroundButtonPress : KCStyle.white
        border { width: 3; color: root.ground }
    }

    // A finger pushes the switch from here.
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
