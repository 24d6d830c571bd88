import QtQuick
import KCControls
import KCSupport

/// A framed text that a touch edits and its cross clears.
Rectangle {
    id: root

    property alias text: label.text

    signal clicked()
    signal clear()

    radius: KCStyle.popupItemRadius
    border { width: 1; color: KCStyle.activatedGray }

    Flickable {
        id: area

        anchors { left: parent.left; right: cross.left; top: parent.top; bottom: parent.bottom; margins: 1 }
        contentHeight: target.height
        boundsBehavior: Flickable.StopAtBounds
        clip: true

        KCTouchTarget {
            id: target

            width: area.width
            height: Math.max(area.height, label.height)
            onClicked: root.clicked()

            KCText {
                id: label

                anchors { left: parent.left; leftMargin: KCStyle.smallEditBoxLeftMargin; right: parent.right; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
                wrapMode: Text.WrapAnywhere
                color: KCStyle.mainTextBlack
            }
        }
    }

    KCScrollBar {
        flickableArea: area
    }

    KCClearButton {
        id: cross

        objectName: "clear"
        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
        onClicked: root.clear()
    }
}
