import QtQuick
import KCSupport

/// A text that wraps, and scrolls where it is higher than its place.
Item {
    id: root

    property string text: ""
    property color textColor: KCStyle.mainTextBlack
    property bool showScrollbarAlways: false
    property alias horizontalAlignment: label.horizontalAlignment
    property alias textFormat: label.textFormat

    implicitWidth: label.implicitWidth + scrollBar.width + KCStyle.smallSpacingSize
    implicitHeight: label.implicitHeight
    onTextChanged: area.contentY = 0

    Flickable {
        id: area

        anchors.fill: parent
        clip: true
        boundsBehavior: Flickable.StopAtBounds
        contentHeight: label.height

        KCText {
            id: label

            width: area.width - scrollBar.width - KCStyle.smallSpacingSize
            text: root.text
            wrapMode: Text.Wrap
            color: root.textColor
        }
    }

    KCScrollBar {
        id: scrollBar

        flickableArea: area
        showAlways: root.showScrollbarAlways
    }
}
