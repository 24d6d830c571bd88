import QtQuick
import KCSupport

/// A small picture in the corner of a launcher button.
KCIconDisplay {
    id: root

    property alias imageSource: root.file
    property color backgroundColor: KCStyle.transparent

    anchors { top: parent?.top; right: parent?.right; margins: KCStyle.normalSpacingSize }
    size: KCStyle.smallToolBarIconSize
    color: KCStyle.white

    Rectangle {
        anchors.fill: parent
        z: -1
        radius: KCStyle.popupItemRadius
        color: root.backgroundColor
    }
}
