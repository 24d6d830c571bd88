import QtQuick
import KCSupport

/// A step of a wizard: what to do at the machine as a picture and in words, what there is to choose, and
/// the way on.
Item {
    id: root

    default property alias content: choices.data
    property url picture: ""
    /// 0: not counted.
    property int stepNumber: 0
    property string instruction: ""
    property alias leftText: left.textToDisplay
    property alias rightText: right.textToDisplay
    property alias rightEnabled: right.enabled

    signal leftClicked()
    signal rightClicked()

    implicitWidth: parent ? parent.width : 0
    implicitHeight: parent ? parent.height : 0

    Image {
        id: drawing

        readonly property real room: left.y - 3 * KCStyle.normalSpacingSize - text.implicitHeight

        anchors { top: parent.top; topMargin: KCStyle.normalSpacingSize; horizontalCenter: parent.horizontalCenter }
        visible: root.picture != ""
        height: visible ? Math.max(KCStyle.getOptimumSize(60, 120), Math.min(room, KCStyle.getOptimumSize(88, 211))) : 0
        sourceSize.height: KCStyle.getOptimumSize(88, 211)
        fillMode: Image.PreserveAspectFit
        source: root.picture
    }

    KCScrollableText {
        id: text

        objectName: "instruction"
        anchors {
            top: drawing.bottom; topMargin: KCStyle.normalSpacingSize
            left: parent.left; leftMargin: KCStyle.largeSpacingSize
            right: parent.right; rightMargin: KCStyle.largeSpacingSize
            bottom: left.top; bottomMargin: KCStyle.normalSpacingSize
        }
        textFormat: Text.StyledText
        text: (root.stepNumber > 0 ? "<b>" + (qsTr("Step %1: ") + KQLanguageSupport.retranslate).arg(root.stepNumber) + "</b>" : "") + root.instruction
    }

    Item {
        id: choices

        y: text.y + text.implicitHeight + KCStyle.normalSpacingSize
        width: parent.width
        height: left.y - KCStyle.normalSpacingSize - y
    }

    KCButton {
        id: left

        objectName: "left"
        anchors { left: parent.left; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
        visible: textToDisplay !== ""
        height: KCStyle.standardTouchTarget
        isOutlined: true
        onClicked: root.leftClicked()
    }

    KCButton {
        id: right

        objectName: "right"
        anchors { right: parent.right; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
        visible: textToDisplay !== ""
        height: KCStyle.standardTouchTarget
        onClicked: root.rightClicked()
    }

    KCArrivalShield {
        subject: root.instruction
    }

    KCOpenPrinthead { page: root }
}
