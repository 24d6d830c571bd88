import QtQuick
import KCControls
import KCSupport

/// An option of a KCBottomSelectionTray.
KCMenuListWithRadioElement {
    id: root

    property string textToDisplay: ""
    property alias imageSource: picture.file
    property alias on: root.isThisItemSelected

    modelData: [0, textToDisplay]
    index: 0

    KCIcon {
        id: picture

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
    }
}
