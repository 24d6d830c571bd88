import QtQuick
import KCControls
import KCSupport

/// An outlined button with a picture in place of a text.
KCButton {
    id: root

    property url picture: ""

    implicitWidth: KCStyle.getOptimumSize(60, 120)
    implicitHeight: KCStyle.standardTouchTarget
    isOutlined: true

    contentItem: Item {
        KCIcon {
            anchors.centerIn: parent
            size: KCStyle.standardIconSize
            file: root.picture
            color: root.enabled ? KCStyle.blue : KCStyle.activatedGray
        }
    }
}
