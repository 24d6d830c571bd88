import QtQuick
import KCControls
import KCSupport

/// Print position: the panel at the right.
Rectangle {
    readonly property Item touched: joystick.children[3]

    anchors.fill: parent
    color: KCStyle.mainWindowBackground

    Rectangle {
        anchors.right: parent.right
        width: parent.width / 3
        height: parent.height
        color: KCStyle.white

        KCJoystickControl {
            id: joystick

            anchors { bottom: parent.bottom; bottomMargin: KCStyle.largeSpacingSize; horizontalCenter: parent.horizontalCenter }
            leftButtonEnabled: false
        }
    }
}
