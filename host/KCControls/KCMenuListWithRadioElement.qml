import QtQuick
import KCSupport

/// An option of a list from which one is chosen.
KCTouchTarget {
    id: root

    required property var modelData
    required property int index
    property bool isThisItemSelected: false

    signal selected(int index)

    implicitWidth: parent ? parent.width : 0
    implicitHeight: KCStyle.menuRowHeight
    onClicked: selected(index)

    KCRadioButton {
        x: KCStyle.largeSpacingSize
        anchors.verticalCenter: parent.verticalCenter
        on: root.isThisItemSelected
    }

    KCText {
        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
        // A row beyond the end of a shorter list is there for a moment longer.
        text: (root.modelData ?? [])[KCSettings.menuItemNameIndex] ?? ""
        elide: Text.ElideRight
        wrapMode: Text.Wrap
        maximumLineCount: 2
        color: root.enabled ? KCStyle.menuFirstLineText : KCStyle.buttonTextDisabled
        font.bold: root.isThisItemSelected
    }

    KCMenuItemDivider {
        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; bottom: parent.bottom }
    }
}
