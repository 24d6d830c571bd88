pragma ComponentBehavior: Bound
import QtQuick
import KCSupport

/// A choice from rows [value, name, picture]. They share its height, so it needs one.
Column {
    id: root

    property var options: []
    property int selectedValue: -1

    signal chosen(int value)

    width: parent ? parent.width : 0

    Repeater {
        model: root.options

        KCMenuListWithRadioElement {
            id: row

            height: Math.min(implicitHeight, root.height / root.options.length)
            isThisItemSelected: modelData[KCSettings.menuItemButtonIndex] === root.selectedValue
            onSelected: root.chosen(modelData[KCSettings.menuItemButtonIndex])

            KCIcon {
                anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
                size: KCStyle.standardIconSize
                file: row.modelData[2] ?? ""
            }
        }
    }
}
