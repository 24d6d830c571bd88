pragma ComponentBehavior: Bound
import QtQuick
import KCSupport

/// A bar of buttons, given by their codes.
Item {
    id: root

    readonly property int exportFile: 0
    property var model: []

    signal clicked(int index)

    function buttonText(code) {
        return code === exportFile ? qsTr("Export Data") + KQLanguageSupport.retranslate : "";
    }

    implicitWidth: parent ? parent.width : 0
    implicitHeight: KCStyle.touchTargetDimensionsMin

    Row {
        anchors.right: parent.right
        height: parent.height
        spacing: KCStyle.normalSpacingSize

        Repeater {
            model: root.model

            KCButton {
                required property int modelData

                // The buttons outlive the panel for a moment.
                textToDisplay: root?.buttonText(modelData) ?? ""
                onClicked: root.clicked(modelData)
            }
        }
    }
}
