import QtQuick
import KCSupport

/// A row that tells a value.
Item {
    id: root

    property string dataTitle: ""
    property string dataToDisplay: ""
    property bool border: false
    property int rightMargin: KCStyle.normalSpacingSize

    implicitWidth: parent ? parent.width : 0
    implicitHeight: KCStyle.touchTargetDimensionsMin

    Rectangle {
        anchors.fill: parent
        visible: root.border
        color: KCStyle.transparent
        border { width: 1; color: KCStyle.activatedGray }
    }

    KCText {
        anchors { left: parent.left; leftMargin: KCStyle.smallSpacingSize; right: value.left; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
        text: root.dataTitle
        elide: Text.ElideRight
        color: KCStyle.mainTextBlack
        font.pixelSize: KCStyle.detailTextPixelSize
    }

    KCText {
        id: value

        anchors { right: parent.right; rightMargin: root.rightMargin; verticalCenter: parent.verticalCenter }
        width: Math.min(implicitWidth, parent.width / 2)
        text: root.dataToDisplay
        elide: Text.ElideRight
        color: KCStyle.mainTextBlack
        font.pixelSize: KCStyle.detailTextPixelSize
    }
}
