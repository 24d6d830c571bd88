import QtQuick
import KCSupport

/// A popup with content of a page, which hangs it into the window.
Item {
    id: root

    default property alias content: body.data
    property alias titleText: area.title
    property alias titleIconType: area.iconType
    property alias confirmButtonText: confirm.textToDisplay
    property real heightScale: 0.9
    property real widthScale: 0.9

    signal confirmButtonClicked()

    anchors.fill: parent
    visible: false

    KCBackgroundDim {}

    KCPopupArea {
        id: area

        width: root.width * root.widthScale
        height: root.height * root.heightScale

        Item {
            id: body

            y: area.contentTop
            width: parent.width
            height: area.contentBottom - y
        }

        KCButton {
            id: confirm

            objectName: "confirm"
            anchors { right: parent.right; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
            onClicked: root.confirmButtonClicked()
        }
    }
}
