import QtQuick
import KCSupport

/// Dims its parent and takes every touch while it is enabled.
KCTouchTarget {
    readonly property real yOffset: 0

    anchors.fill: parent

    background: Rectangle {
        color: KCStyle.black
        opacity: 0.5
    }
}
