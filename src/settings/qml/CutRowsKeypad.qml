import QtQuick
import KCControls

/// Enters after how many label rows the cutter cuts.
KCDynamicVirtualKeyboard {
    property int minimum: 1
    readonly property int maximum: 999

    inputMethodHints: Qt.ImhDigitsOnly
    currentTextValid: inputText !== "" && Number(inputText) >= minimum && Number(inputText) <= maximum
}
