pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// A choice from options with descriptions and values. A value is edited by a touch of its own: that of
/// the chosen option, or of one that cannot be chosen.
Item {
    id: root

    /// Entries of KCSelectionItem.
    property var options: []
    property int selected: -1
    property bool wrapText: false
    property color dividerColor: KCStyle.lightGray
    readonly property alias contentHeight: list.contentHeight

    signal chosen(int identifier)
    signal valueTapped(int identifier)

    PageLife {
        page: root
        onPageShown: list.showChoice(root.options.findIndex(option => option.identifier === root.selected))
    }

    KCListView {
        id: list

        anchors.fill: parent
        // The count alone, so that a new value does not scroll the list to its begin.
        model: root.options.length
        delegate: KCSelectionItem {
            id: item

            required property int index

            modelData: root.options[index] ?? {}
            itemIndex: modelData.identifier ?? -1
            selectedIndex: root.selected
            enableEditWithoutSelection: modelData.selectable === false
            wrapText: root.wrapText
            onOptionSelected: identifier => root.chosen(identifier)
            onOptionValueSelected: identifier => root.valueTapped(identifier)

            KCMenuItemDivider {
                anchors { left: item.left; leftMargin: KCStyle.textColumn; right: item.right; bottom: item.bottom }
                color: root.dividerColor
            }
        }
    }

    KCScrollBar {
        flickableArea: list
    }
}
