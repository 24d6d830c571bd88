import QtQuick
import KCSupport

/// A line between rows.
Rectangle {
    implicitWidth: parent ? parent.width : 0
    implicitHeight: 1
    color: KCStyle.lightGray
}
