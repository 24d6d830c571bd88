import QtQuick
import QtQuick.Controls.Basic

ListView {
    id: menu

    signal chosen()

    model: 9
    delegate: ItemDelegate {
        required property int index

        width: menu.width
        text: "Row " + index
        onClicked: menu.chosen()
    }
}
