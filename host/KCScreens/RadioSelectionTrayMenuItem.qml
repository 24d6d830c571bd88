import QtQuick
import KCControls
import KCSupport

/// An option of a KCBottomSelectionTray. It has no modelData and no index of its own, so that the
/// delegate can use those of its row.
Item {
    id: root

    property string textToDisplay: ""
    property alias imageSource: picture.file
    property alias on: option.isThisItemSelected

    signal clicked()

    implicitWidth: parent ? parent.width : 0
    implicitHeight: option.height

    KCMenuListWithRadioElement {
        id: option

        modelData: [0, root.textToDisplay]
        index: 0
        onClicked: root.clicked()
    }

    KCIcon {
        id: picture

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
    }
}
