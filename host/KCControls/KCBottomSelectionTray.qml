import QtQuick
import KCSupport

/// A choice at the lower edge of a page. The tick keeps it, the arrow and a touch beside it do not.
Item {
    id: root

    property string trayTitle: ""
    property var modelToDisplay: []
    property Component delegateToDisplay: null

    signal hideSelectionTray()
    signal backButtonClicked()
    signal checkmarkOnClicked()

    anchors.fill: parent

    KCBackgroundDim {
        onClicked: root.hideSelectionTray()
    }

    Rectangle {
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: rows.y + rows.height
        color: KCStyle.white

        KCTouchShield {}

        KCTypeTitle {
            id: title

            appTitleText: root.trayTitle

            KCToolbarButton {
                objectName: "back"
                x: KCStyle.largeSpacingSize - (width - KCStyle.iconDimensionsMin) / 2
                anchors.verticalCenter: parent.verticalCenter
                imageSource: "qrc:/KCControls/images/back.svg"
                onClicked: root.backButtonClicked()
            }

            KCToolbarButton {
                objectName: "checkmark"
                anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
                imageSource: "qrc:/KCControls/images/tick.svg"
                onClicked: root.checkmarkOnClicked()
            }
        }

        Column {
            id: rows

            anchors { left: parent.left; right: parent.right; top: title.bottom }

            Repeater {
                model: root.modelToDisplay
                delegate: root.delegateToDisplay
            }
        }
    }
}
