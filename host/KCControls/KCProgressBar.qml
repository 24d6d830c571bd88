import QtQuick
import KCSupport

/// How much of something is done or left.
Rectangle {
    id: root

    /// 0 to 1
    property real share: 0

    implicitHeight: KCStyle.getOptimumSize(6, 12)
    radius: height / 2
    color: KCStyle.lightGray

    Rectangle {
        width: parent.width * Math.max(0, Math.min(1, root.share))
        height: parent.height
        radius: parent.radius
        color: KCStyle.secondaryDarkBlue
    }
}
