import QtQuick
import KCSupport
import KCControls

/// One supply: what it is and how much of it is left.
Item {
    id: root

    property url picture
    property bool isLoaded: true
    property string name: ""
    property int remaining: 0

    Rectangle {
        anchors { left: content.left; right: parent.right }
        height: 1
        color: KCStyle.lightGray
    }

    KCIcon {
        id: icon

        anchors.verticalCenter: parent.verticalCenter
        size: KCStyle.standardIconSize
        file: root.picture
        color: KCStyle.secondaryDarkBlue
    }

    Column {
        id: content

        anchors { left: icon.right; leftMargin: KCStyle.normalSpacingSize; right: parent.right; verticalCenter: parent.verticalCenter }
        spacing: KCStyle.smallSpacingSize

        Item {
            width: parent.width
            height: nameText.height

            Text {
                id: nameText

                anchors { left: parent.left; right: percent.left; rightMargin: KCStyle.normalSpacingSize }
                text: root.name
                textFormat: Text.PlainText
                elide: Text.ElideRight
                color: root.isLoaded ? KCStyle.mainTextBlack : KCStyle.darkerGray
                font { family: KCStyle.screenFont; pixelSize: KCStyle.standardFontPixelSize }
            }

            Text {
                id: percent

                anchors { right: parent.right; baseline: nameText.baseline }
                visible: root.isLoaded
                text: root.remaining + " %"
                textFormat: Text.PlainText
                color: KCStyle.mainTextBlack
                font { family: KCStyle.screenFont; pixelSize: KCStyle.titleTextPixelSize; bold: true }
            }
        }

        Rectangle {
            width: parent.width
            height: KCStyle.getOptimumSize(6, 12)
            radius: height / 2
            color: KCStyle.lightGray

            Rectangle {
                visible: root.isLoaded
                width: parent.width * Math.min(100, root.remaining) / 100
                height: parent.height
                radius: height / 2
                color: KCStyle.secondaryDarkBlue
            }
        }
    }
}
