import QtQuick
import KCSupport

/// The mark of an option. Its row takes the touch.
Rectangle {
    property bool on: false

    implicitWidth: KCStyle.iconDimensionsMin
    implicitHeight: KCStyle.iconDimensionsMin
    radius: width / 2
    color: KCStyle.white
    border { width: 3; color: !enabled ? KCStyle.activatedGray : on ? KCStyle.blue : KCStyle.shadowedGray }

    Rectangle {
        anchors.centerIn: parent
        visible: parent.on
        width: parent.width / 2
        height: width
        radius: width / 2
        color: parent.border.color
    }
}
