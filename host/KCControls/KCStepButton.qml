import QtQuick
import KCSupport

/// A square button with a picture, that moves a value by one step. It reports clicked() once, and
/// stepped() again and again while it is held.
KCButton {
    id: root

    property url imageSource: ""
    property int repetitions: 0

    signal stepped()

    implicitWidth: KCStyle.stepButtonSize
    implicitHeight: KCStyle.stepButtonSize
    isOutlined: true
    onPressedChanged: if (pressed) repetitions = 0
    onClicked: if (repetitions === 0) stepped()

    contentItem: Item {
        KCIcon {
            anchors.centerIn: parent
            size: KCStyle.standardIconSize
            file: root.imageSource
            color: root.enabled ? KCStyle.blue : KCStyle.activatedGray
        }
    }

    // The button's own repetition adds a step when the finger leaves it, and a second one would soon
    // follow where a gloved finger only taps slowly.
    Timer {
        running: root.pressed
        interval: root.repetitions < 2 ? 400 : 80
        repeat: true
        onTriggered: {
            ++root.repetitions;
            root.stepped();
        }
    }
}
