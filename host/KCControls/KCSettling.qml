import QtQuick

/// Lies over what has just changed: the touches of that moment were meant for what stood there before.
/// The place where a finger comes down decides, since a glove presses for long.
MouseArea {
    function restart() {
        time.restart();
    }

    objectName: "settling"
    anchors.fill: parent
    visible: time.running

    Timer {
        id: time

        interval: 300
    }
}
