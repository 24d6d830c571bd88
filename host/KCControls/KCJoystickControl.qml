import QtQuick
import KCSupport

/// Moves something by single steps in four directions; a held button repeats.
Item {
    id: root

    readonly property int buttonUp: 0
    readonly property int buttonDown: 1
    readonly property int buttonLeft: 2
    readonly property int buttonRight: 3
    property bool upButtonEnabled: true
    property bool downButtonEnabled: true
    property bool leftButtonEnabled: true
    property bool rightButtonEnabled: true

    signal clicked(int buttonId)

    implicitWidth: 3 * KCStyle.stepButtonSize + 2 * KCStyle.smallSpacingSize
    implicitHeight: implicitWidth

    KCStepButton {
        objectName: "up"
        anchors { top: parent.top; horizontalCenter: parent.horizontalCenter }
        enabled: root.upButtonEnabled
        imageSource: "qrc:/KCControls/images/move_up.svg"
        onStepped: root.clicked(root.buttonUp)
    }

    KCStepButton {
        objectName: "down"
        anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
        enabled: root.downButtonEnabled
        imageSource: "qrc:/KCControls/images/move_down.svg"
        onStepped: root.clicked(root.buttonDown)
    }

    KCStepButton {
        objectName: "left"
        anchors { left: parent.left; verticalCenter: parent.verticalCenter }
        enabled: root.leftButtonEnabled
        imageSource: "qrc:/KCControls/images/move_left.svg"
        onStepped: root.clicked(root.buttonLeft)
    }

    KCStepButton {
        objectName: "right"
        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
        enabled: root.rightButtonEnabled
        imageSource: "qrc:/KCControls/images/move_right.svg"
        onStepped: root.clicked(root.buttonRight)
    }
}
