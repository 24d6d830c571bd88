import QtQuick.Controls.Basic

ApplicationWindow {
    width: 1024
    height: 600
    visible: true
    title: "Settings"
    header: Label { text: "Settings" }

    StackView {
        id: stack

        anchors.fill: parent
        initialItem: BareMenu { onChosen: stack.push("BarePage.qml", StackView.Immediate) }
    }
}
