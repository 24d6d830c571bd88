import QtQuick
import KCSupport

/// One option of a choice, with a description and a value that is edited by a touch of its own. A row that cannot be chosen
/// is all value.
KCTouchTarget {
    id: root

    /// { identifier, text, description, value, enabled, selectable }
    required property var modelData
    property int itemIndex: 0
    property int selectedIndex: -1
    property bool enableEditWithoutSelection: false
    property bool wrapText: false
    readonly property int descriptionLineCount: description.visible ? description.lineCount : 0

    readonly property bool isSelected: itemIndex === selectedIndex
    readonly property color textColor: enabled ? KCStyle.mainTextBlack : KCStyle.buttonTextDisabled

    signal optionSelected(var identifier)
    signal optionValueSelected(var identifier)

    implicitWidth: parent ? parent.width : 0
    implicitHeight: Math.max(KCStyle.menuDoubleRowHeight, texts.height + KCStyle.normalSpacingSize)
    enabled: modelData.enabled ?? true
    onClicked: (modelData.selectable ?? true) ? optionSelected(modelData.identifier) : optionValueSelected(modelData.identifier)

    KCRadioButton {
        x: KCStyle.largeSpacingSize
        anchors.verticalCenter: parent.verticalCenter
        visible: root.modelData.selectable ?? true
        on: root.isSelected
    }

    Column {
        id: texts

        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: valueTarget.left; verticalCenter: parent.verticalCenter }

        KCText {
            width: parent.width
            text: root.modelData.text ?? ""
            wrapMode: root.wrapText ? Text.Wrap : Text.NoWrap
            elide: Text.ElideRight
            color: root.textColor
            font.bold: root.isSelected
        }

        KCText {
            id: description

            width: parent.width
            visible: text !== ""
            text: root.modelData.description ?? ""
            wrapMode: Text.Wrap
            color: KCStyle.darkerGray
            font.pixelSize: KCStyle.detailTextPixelSize
        }
    }

    KCTouchTarget {
        id: valueTarget

        anchors { top: parent.top; bottom: parent.bottom; right: parent.right }
        width: value.text === "" ? KCStyle.largeSpacingSize : arrow.width + value.implicitWidth + 2 * KCStyle.normalSpacingSize + KCStyle.largeSpacingSize
        // Else a touch here means the option: a greyed button would take it.
        visible: value.text !== "" && (root.isSelected || root.enableEditWithoutSelection)
        onClicked: root.optionValueSelected(root.modelData.identifier)
    }

    KCText {
        id: value

        anchors { right: arrow.left; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
        text: root.modelData.value ?? ""
        horizontalAlignment: Text.AlignRight
        color: valueTarget.visible ? KCStyle.blue : KCStyle.darkerGray
    }

    KCIcon {
        id: arrow

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
        visible: value.text !== ""
        size: KCStyle.smallIconSize
        file: "qrc:/KCControls/images/arrow_right.svg"
        color: value.color
    }
}
