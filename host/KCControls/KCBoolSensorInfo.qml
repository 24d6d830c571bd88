import QtQuick
import KCSupport

/// A row that tells a state by a lamp: a disc while it holds, else a ring.
KCTextSensorInfo {
    id: root

    property bool sensorState: false
    property bool monochrome: false
    property real indicatorSize: KCStyle.iconDimensionsMin

    Rectangle {
        readonly property color lamp: root.monochrome ? KCStyle.secondaryDarkBlue : KCStyle.green

        anchors { right: parent.right; rightMargin: root.rightMargin; verticalCenter: parent.verticalCenter }
        // Half a pixel would give the disc corners.
        width: Math.round(root.indicatorSize / 2)
        height: width
        radius: width / 2
        color: root.sensorState ? lamp : KCStyle.transparent
        border { width: 3; color: root.sensorState ? lamp : KCStyle.activatedGray }
    }
}
