import QtQuick
import KCControls

Item {
    anchors.fill: parent

    KCScrollableText {
        anchors { fill: parent; margins: 100 }
        text: "Lift the printhead and clean it with a swab. ".repeat(20)
    }
}
