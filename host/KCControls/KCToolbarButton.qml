import QtQuick
import KCSupport

/// A button of the title bar: an icon without a frame.
KCTouchTarget {
    id: root

    property url imageSource: ""
    property bool active: true

    implicitWidth: KCStyle.smallToolBarIconSize
    implicitHeight: KCStyle.smallToolBarIconSize
    topInset: -touchMargin
    bottomInset: -touchMargin
    leftInset: -touchMargin
    rightInset: -touchMargin
    touchMargin: (KCStyle.standardTouchTarget - KCStyle.smallToolBarIconSize) / 2
    enabled: active

    background: Rectangle {
        visible: root.drawnPressed
        radius: KCStyle.popupItemRadius
        color: KCStyle.lightBackgroundButtonPress
    }

    KCIcon {
        size: KCStyle.smallToolBarIconSize
        file: root.imageSource
        color: root.enabled ? KCStyle.blue : KCStyle.activatedGray
    }
}
