import QtQuick
import KCSupport

/// A square button with a picture, that moves a value by one step. It reports clicked() once, and
/// stepped() again and again while it is held.
KCButton {
    id: root

    property url imageSource: ""
    property bool hasRepeated: false

    signal stepped()

    implicitWidth: KCStyle.stepButtonSize
    implicitHeight: KCStyle.stepButtonSize
    backgroundColor: KCStyle.popupBtnText
    borderWidth: KCStyle.failureHandlerButtonBorderWidth
    onPressedChanged: if (pressed) hasRepeated = false
    onClicked: if (!hasRepeated) stepped()

    contentItem: Item {
        KCIcon {
            anchors.centerIn: parent
            size: KCStyle.standardIconSize
            file: root.imageSource
            color: root.enabled ? KCStyle.blue : KCStyle.activatedGray
        }
    }

    // The button's own repetition adds a step when the finger leaves it.
    Timer {
        running: root.pressed
        interval: root.hasRepeated ? 80 : 400
        repeat: true
        onTriggered: {
            root.hasRepeated = true;
            root.stepped();
        }
    }
}
