import QtQuick
import KCControls
import KCSupport
import Settings

/// The content of a page that moves something on the label: the labels, the offsets, and a joystick.
Item {
    id: root

    readonly property alias preview: preview
    readonly property alias values: values
    readonly property alias joystick: joystick
    property alias numOfLabels: preview.numOfLabels
    property alias labelHeight: preview.itemHeight
    property alias labelPrintableHeight: preview.labelPrintableHeight
    property alias editable: values.editable

    signal stepped(int buttonId)
    signal valueClicked(string offset)
    /// The page's reset button was touched.
    signal resetAsked()

    Connections {
        target: SettingsSettings

        function onRightPanelResetChanged() {
            if (root.visible)
                root.resetAsked();
        }
    }

    OffsetSettingsLabelPreview {
        id: preview

        width: Math.round(parent.width * 2 / 3)
        height: parent.height
    }

    Item {
        anchors { left: preview.right; right: parent.right; top: parent.top; bottom: parent.bottom }

        OffsetSettingsXYDisplayPanel {
            id: values

            precision: 2
            onClicked: offset => root.valueClicked(offset)
        }

        KCJoystickControl {
            id: joystick

            anchors { bottom: parent.bottom; bottomMargin: KCStyle.largeSpacingSize; horizontalCenter: parent.horizontalCenter }
            onClicked: buttonId => root.stepped(buttonId)
        }
    }
}
