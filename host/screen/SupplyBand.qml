import QtQuick
import KCSupport
import KCControls

/// One supply: what it is and how much of it is left. A touch leads to what it still needs.
KCTouchTarget {
    id: root

    property url picture
    property bool isLoaded: true
    property string name: ""
    /// In percent; -1: not known.
    property int remaining: 0
    readonly property bool isCounted: isLoaded && remaining >= 0
    /// What is still to be done with it.
    property string notice: ""

    enabled: notice !== ""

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

        anchors { left: icon.right; leftMargin: KCStyle.normalSpacingSize; right: arrow.visible ? arrow.left : parent.right; verticalCenter: parent.verticalCenter }
        spacing: KCStyle.smallSpacingSize

        Item {
            width: parent.width
            height: nameText.height

            KCNameText {
                id: nameText

                anchors { left: parent.left; right: percent.left; rightMargin: KCStyle.normalSpacingSize }
                name: root.name
                color: root.isLoaded ? KCStyle.mainTextBlack : KCStyle.darkerGray
            }

            KCText {
                id: percent

                anchors { right: parent.right; baseline: nameText.baseline }
                visible: root.isCounted
                text: root.remaining + " %"
                color: KCStyle.mainTextBlack
                font { pixelSize: KCStyle.titleTextPixelSize; bold: true }
            }
        }

        KCProgressBar {
            width: parent.width
            visible: root.isCounted || !root.isLoaded
            share: root.isLoaded ? root.remaining / 100 : 0
        }

        KCText {
            width: parent.width
            visible: root.notice !== ""
            text: root.notice
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: KCStyle.detailTextPixelSize
            elide: Text.ElideRight
            color: KCStyle.red
        }
    }

    KCIcon {
        id: arrow

        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
        visible: root.notice !== ""
        size: KCStyle.smallIconSize
        file: "qrc:/KCControls/images/arrow_right.svg"
        color: KCStyle.shadowedGray
    }
}
