import QtQuick
import KCSupport

/// What is drawn of a key, on the keyboard and on the number pad.
Rectangle {
    id: root

    property string text: ""
    property url imageSource: ""
    property bool isFunction: false
    property bool isEnter: false
    property bool isActive: true
    property bool isPressed: false
    readonly property color textColor: isActive ? KCStyle.white : KCStyle.sliderBarFillColorDisabled

    radius: KCStyle.popupItemRadius
    color: isEnter && isActive ? (isPressed ? KCStyle.buttonPressed : KCStyle.blue)
         : isPressed ? KCStyle.blue : isFunction || isEnter ? KCStyle.functionKeyColor : KCStyle.keyColor

    KCText {
        anchors { fill: parent; margins: KCStyle.smallSpacingSize }
        horizontalAlignment: Text.AlignHCenter
        verticalAlignment: Text.AlignVCenter
        text: root.text
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: KCStyle.detailTextPixelSize / 2
        color: root.textColor
        font.pixelSize: root.isFunction || root.isEnter ? KCStyle.detailTextPixelSize : KCStyle.titleTextPixelSize
    }

    KCIcon {
        anchors.centerIn: parent
        file: root.imageSource
        color: root.textColor
    }
}
