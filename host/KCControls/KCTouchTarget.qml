import QtQuick
import QtQuick.Templates as T
import KCSupport

/// What a finger can touch: every button, switch and row. It emits clicked() when the finger leaves
/// the screen inside. Rows and light buttons need no more than this; what looks different when pressed
/// has a background of its own and asks drawnPressed.
T.AbstractButton {
    id: root

    /// To be drawn pressed: at once, and for as long as an eye needs.
    readonly property bool drawnPressed: pressed || glimpse.running
    /// What is drawn smaller than a finger takes touches so far around it.
    property int touchMargin: 0

    focusPolicy: Qt.NoFocus
    // Qt sets the policy only with the bindings: a Tab before them would leave the focus here.
    activeFocusOnTab: false
    containmentMask: touchMargin > 0 ? indicator : null
    onPressedChanged: if (pressed) glimpse.restart()

    background: Rectangle {
        visible: root.drawnPressed
        color: KCStyle.lightBackgroundButtonPress
    }

    // Qt gives a button touches from outside its bounds only where its indicator lies.
    indicator: Item {
        anchors { fill: parent; margins: -root.touchMargin }
        enabled: false
    }

    Timer {
        id: glimpse
        interval: 100
    }
}
