import QtQuick
import KCSupport

/// A button that is a picture.
KCTouchTarget {
    id: root

    property url imageNormal: ""
    property url imageDown: imageNormal
    property int imageSize: KCStyle.smallToolBarIconSize
    property color imageColor: KCStyle.blue
    property color backgroundColor: KCStyle.transparent

    implicitWidth: KCStyle.standardTouchTarget
    implicitHeight: KCStyle.standardTouchTarget

    background: Rectangle {
        radius: KCStyle.popupItemRadius
        color: root.drawnPressed ? KCStyle.lightBackgroundButtonPress : root.backgroundColor
    }

    contentItem: Item {
        KCIcon {
            anchors.centerIn: parent
            size: root.imageSize
            file: root.drawnPressed ? root.imageDown : root.imageNormal
            color: root.enabled ? root.imageColor : KCStyle.activatedGray
        }
    }
}
