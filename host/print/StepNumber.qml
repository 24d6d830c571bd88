import QtQuick
import KCControls
import KCSupport

/// A number between minus and plus. A touch on the number itself is clicked().
Item {
    id: root

    property alias text: number.text
    property bool isLowest: false
    property bool isHighest: false
    property bool canType: true

    signal stepped(int by)
    signal clicked()

    implicitHeight: KCStyle.stepButtonSize

    KCStepButton {
        id: minus

        objectName: "minus"
        imageSource: "qrc:/KCControls/images/minus.svg"
        enabled: root.enabled && !root.isLowest
        onStepped: root.stepped(-1)
    }

    KCTouchTarget {
        objectName: "number"
        anchors { left: minus.right; right: plus.left; top: parent.top; bottom: parent.bottom; leftMargin: KCStyle.smallSpacingSize; rightMargin: KCStyle.smallSpacingSize }
        enabled: root.enabled && root.canType
        onClicked: root.clicked()

        KCText {
            id: number

            anchors.fill: parent
            horizontalAlignment: Text.AlignHCenter
            verticalAlignment: Text.AlignVCenter
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: KCStyle.titleTextPixelSize
            color: root.enabled ? KCStyle.blue : KCStyle.activatedGray
            font { pixelSize: KCStyle.valuePixelSize; bold: true }
        }
    }

    KCStepButton {
        id: plus

        objectName: "plus"
        anchors.right: parent.right
        imageSource: "qrc:/KCControls/images/plus.svg"
        enabled: root.enabled && !root.isHighest
        onStepped: root.stepped(1)
    }
}
