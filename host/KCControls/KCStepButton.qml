import QtQuick
import KCSupport

/// A square button with a picture, that moves a value by one step.
KCButton {
    id: root

    property url imageSource: ""

    implicitWidth: KCStyle.stepButtonSize
    implicitHeight: KCStyle.stepButtonSize
    backgroundColor: KCStyle.popupBtnText
    borderWidth: KCStyle.failureHandlerButtonBorderWidth

    contentItem: Item {
        KCIcon {
            anchors.centerIn: parent
            size: KCStyle.standardIconSize
            source: root.imageSource
            color: root.enabled ? KCStyle.blue : KCStyle.activatedGray
        }
    }
}
