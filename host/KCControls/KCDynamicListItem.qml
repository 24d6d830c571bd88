import QtQuick
import KCSupport

/// An entry of a KCMoreMenuDropDown.
KCTouchTarget {
    id: root

    property string textToDisplay: ""
    property url imageSource: ""
    property bool active: true

    implicitWidth: Math.max(KCStyle.menuItemWidth, label.x + label.implicitWidth + KCStyle.normalSpacingSize)
    implicitHeight: KCStyle.touchTargetDimensionsMin
    enabled: active

    KCIcon {
        id: icon

        anchors { left: parent.left; leftMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
        file: root.imageSource
        color: root.enabled ? KCStyle.transparent : KCStyle.activatedGray
    }

    KCText {
        id: label

        anchors { left: icon.right; right: parent.right; margins: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
        text: root.textToDisplay
        elide: Text.ElideRight
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: KCStyle.detailTextPixelSize
        color: root.enabled ? KCStyle.mainTextBlack : KCStyle.buttonTextDisabled
    }
}
