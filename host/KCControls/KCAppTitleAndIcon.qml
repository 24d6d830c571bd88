import QtQuick
import KCSupport

/// The title of a page and its icon.
Item {
    id: root

    property string appTitleText: ""
    property url appIconSource: ""
    property real iconDimension: KCStyle.iconDimensionsMin
    property alias iconFillMode: icon.fillMode

    implicitWidth: KCStyle.textColumn + Math.ceil(title.implicitWidth)
    implicitHeight: KCStyle.titleBarHeight
    width: parent ? Math.min(implicitWidth, parent.width - x) : implicitWidth

    KCIcon {
        id: icon

        anchors.verticalCenter: parent.verticalCenter
        x: KCStyle.largeSpacingSize + (KCStyle.iconDimensionsMin - width) / 2
        size: root.iconDimension
        file: root.appIconSource
    }

    KCNameText {
        id: title

        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; verticalCenter: parent.verticalCenter }
        name: root.appTitleText
        color: KCStyle.secondaryDarkBlue
        font { pixelSize: KCStyle.titleTextPixelSize; bold: true }
    }
}
