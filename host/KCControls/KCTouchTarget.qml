import QtQuick
import QtQuick.Templates as T

/// What a finger can touch: every button, switch and row. It emits clicked() when the finger leaves
/// the screen inside. What is drawn smaller than a finger still takes touches around it.
T.AbstractButton {
    id: root

    /// To be drawn pressed: at once, and for as long as an eye needs.
    readonly property bool drawnPressed: pressed || glimpse.running
    property int touchMargin: 0

    focusPolicy: Qt.NoFocus
    containmentMask: touchMargin > 0 ? touchArea : null
    onPressedChanged: if (pressed) glimpse.restart()

    Timer {
        id: glimpse
        interval: 100
    }

    Item {
        id: touchArea
        anchors { fill: parent; margins: -root.touchMargin }
    }
}
