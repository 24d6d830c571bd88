import QtQuick
import KCSupport

/// A switch. "on" is what the page binds, "state" where the knob stands: a touch moves it and reports;
/// the page takes a refused change back with state = stateOn or stateOff.
KCTouchTarget {
    id: root

    property bool on: false
    readonly property string stateOn: "on"
    readonly property string stateOff: "off"
    readonly property bool isOn: state === stateOn
    readonly property color ground: enabled ? (isOn ? KCStyle.blue : KCStyle.shadowedGray) : KCStyle.activatedGray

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

    implicitWidth: KCStyle.getOptimumSize(36, 76)
    implicitHeight: KCStyle.getOptimumSize(22, 42)
    touchMargin: (KCStyle.touchTargetDimensionsMin - height) / 2
    onOnChanged: settle()
    onClicked: flip()
    Component.onCompleted: settle()

    // The knob goes where it is pushed, and stays when it is there already.
    DragHandler {
        target: null
        yAxis.enabled: false
        onActiveChanged: if (active && root.isOn !== (centroid.position.x > centroid.pressPosition.x)) root.flip()
    }

    background: Rectangle {
        radius: height / 2
        color: root.isOn ? root.ground : root.drawnPressed ? KCStyle.lightBackgroundButtonPress : KCStyle.white
        border { width: 3; color: root.ground }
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
