import QtQuick
import KCControls

Item {
    anchors.fill: parent

    KCDynamicVirtualKeyboard {
        labelText: "Enter New Offset (-1.00 in to 10.00 in)"
        inputMethodHints: Qt.ImhFormattedNumbersOnly
        enteredInputText: "-0.25"
        Component.onCompleted: visible = true
    }
}
