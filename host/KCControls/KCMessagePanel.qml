pragma ComponentBehavior: Bound
import QtQuick
import KCSupport

/// A question or a message with its buttons, at the top of what it lies on: whoever is typing must not answer it.
Rectangle {
    id: root

    property alias imageSource: picture.file
    property alias title: title.text
    property alias text: body.text
    /// Rows [code, text, enabled], left to right. The last one confirms.
    property var buttons: []
    /// Down to the keys, where there are some.
    readonly property real highest: (KCSettings.openKeyboard || KCTextKeys.areShown ? 0.55 : 0.97) * (parent?.height ?? 0)
    readonly property real heightWithoutText: title.height + body.anchors.topMargin + buttonRow.height + (buttons.length > 0 ? 3 : 2) * KCStyle.largeSpacingSize

    signal answered(var code)

    anchors { top: parent.top; topMargin: KCStyle.smallSpacingSize; horizontalCenter: parent.horizontalCenter }
    width: 0.7 * KCSize.screenWidth
    height: heightWithoutText + body.height
    radius: KCStyle.popupItemRadius
    color: KCStyle.white

    KCIcon {
        id: picture

        x: KCStyle.largeSpacingSize
        anchors.verticalCenter: title.verticalCenter
        visible: file != ""
        size: KCStyle.standardIconSize
    }

    KCText {
        id: title

        anchors { left: parent.left; right: parent.right; top: parent.top; margins: KCStyle.largeSpacingSize }
        leftPadding: picture.visible ? picture.width + KCStyle.normalSpacingSize : 0
        wrapMode: Text.Wrap
        color: KCStyle.secondaryDarkBlue
        font { pixelSize: KCStyle.titleTextPixelSize; bold: true }
    }

    KCScrollableText {
        id: body

        anchors { left: title.left; leftMargin: title.leftPadding; right: title.right; top: title.bottom; topMargin: text === "" ? 0 : KCStyle.smallSpacingSize }
        height: text === "" ? 0 : Math.min(implicitHeight, root.highest - root.heightWithoutText)
    }

    Row {
        id: buttonRow

        anchors { right: parent.right; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
        spacing: KCStyle.largeSpacingSize

        Repeater {
            // Whoever is about to touch a button keeps it when the list is made anew.
            model: root.buttons.length

            KCButton {
                required property int index
                // One beyond the end of a shorter list is there for a moment longer.
                readonly property var row: root.buttons[index] ?? []

                objectName: textToDisplay
                height: KCStyle.standardTouchTarget
                textToDisplay: row[1] ?? ""
                enabled: row[2] ?? true
                isOutlined: index < root.buttons.length - 1
                onClicked: root.answered(row[0])
            }
        }
    }
}
