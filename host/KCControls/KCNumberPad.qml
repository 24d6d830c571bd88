pragma ComponentBehavior: Bound
import QtQuick
import KCSupport

/// Keys for numbers.
Rectangle {
    id: root

    /// At most two keys beside the zero: a sign and the decimal point.
    property var signs: []
    property bool enterWorks: true

    signal typed(string text)
    signal erased()
    signal entered()

    implicitHeight: keys.height + 2 * KCStyle.smallSpacingSize
    color: KCStyle.keyboardGround

    component PadKey: KCTouchTarget {
        id: key

        property int column: 0
        property int row: 0
        property int columns: 1
        property int rows: 1
        property alias imageSource: face.imageSource
        property alias isFunction: face.isFunction
        property alias isEnter: face.isEnter
        property alias isActive: face.isActive

        x: column * KCStyle.getOptimumSize(60, 120)
        y: row * KCStyle.getOptimumSize(33, 66)
        width: columns * KCStyle.getOptimumSize(60, 120)
        height: rows * KCStyle.getOptimumSize(33, 66)

        KCKeyFace {
            id: face

            anchors { fill: parent; margins: 3 }
            isPressed: key.drawnPressed
            text: key.text
        }
    }

    component SignKey: PadKey {
        required property string modelData

        objectName: modelData
        text: modelData
    }

    Item {
        id: keys

        anchors.centerIn: parent
        width: enterKey.x + enterKey.width
        height: enterKey.y + enterKey.height

        Repeater {
            model: ["7", "8", "9", "4", "5", "6", "1", "2", "3"]

            SignKey {
                required property int index

                column: index % 3
                row: Math.floor(index / 3)
                onClicked: root.typed(modelData)
            }
        }

        Repeater {
            model: root.signs.length > 1 ? [root.signs[0], "0", root.signs[1]] : ["0", ...root.signs]

            SignKey {
                required property int index

                columns: modelData === "0" ? 3 - root.signs.length : 1
                column: index === 0 ? 0 : 3 - root.signs.length + index - 1
                row: 3
                onClicked: root.typed(modelData)
            }
        }

        PadKey {
            objectName: "erase"
            column: 3
            isFunction: true
            imageSource: "qrc:/KCControls/images/key_backspace.svg"
            onClicked: root.erased()
        }

        PadKey {
            id: enterKey

            objectName: "enter"
            column: 3
            row: 1
            rows: 3
            isEnter: true
            isActive: root.enterWorks
            text: qsTr("Enter") + KQLanguageSupport.retranslate
            onClicked: root.entered()
        }
    }
}
