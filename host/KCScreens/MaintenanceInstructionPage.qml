import QtQuick
import KCControls
import KCSupport

/// Tells how to clean or replace a part.
KCPage {
    id: root

    property alias header: title.appTitleText
    property alias bodyText: body.text
    /// Beside the text, which takes its place when there is none.
    property alias picture: drawing.source
    property int iconType: KCSettings.iconInfo
    property alias btnText: button.textToDisplay
    property alias btnEnabled: button.enabled
    property alias enableClose: close.visible

    signal btnClicked()
    signal closeBtnClicked()

    KCTypeTitle {
        id: title

        iconType: root.iconType

        KCToolbarButton {
            id: close

            objectName: "close"
            anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
            visible: false
            imageSource: "qrc:/KCControls/images/cancel_icon.svg"
            onClicked: root.closeBtnClicked()
        }
    }

    KCScrollableText {
        id: body

        anchors { fill: parent; leftMargin: KCStyle.textColumn; topMargin: title.height + KCStyle.normalSpacingSize; bottomMargin: 2 * KCStyle.largeSpacingSize + (button.visible ? button.height : 0) }
        anchors.rightMargin: drawing.visible ? parent.width - drawing.x : 0
    }

    Image {
        id: drawing

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; top: body.top }
        visible: status === Image.Ready
        sourceSize.width: KCStyle.getOptimumSize(150, 320)
    }

    KCButton {
        id: button

        objectName: "button"
        anchors { right: parent.right; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
        visible: textToDisplay !== ""
        onClicked: root.btnClicked()
    }
}
