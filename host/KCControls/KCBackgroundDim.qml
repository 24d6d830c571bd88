import QtQuick
import KCSupport

/// Dims its parent and takes every touch while it is enabled.
KCTouchShield {
    id: root

    readonly property real yOffset: 0

    signal clicked()

    background: Rectangle {
        color: KCStyle.black
        opacity: 0.5
    }

    MouseArea {
        anchors.fill: parent
        onClicked: root.clicked()
    }
}
