import QtQuick
import KCControls

Item {
    anchors.fill: parent

    KCBackgroundDim {}

    KCMessagePanel {
        imageSource: "qrc:/KCControls/images/state_warning.svg"
        title: "Are you sure?"
        text: "Resetting these values will undo any changes you have made and set print adjustment settings back to Talvo default values."
        buttons: [[0, "Cancel"], [1, "Confirm", false]]
    }
}
