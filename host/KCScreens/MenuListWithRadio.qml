pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// A choice from rows [value, name]. It stays open.
MenuListView {
    id: root

    property int selectedIndex: -1

    onPageShown: showChoice(model.findIndex(row => row[KCSettings.menuItemButtonIndex] === selectedIndex))
    listModel: model.length
    delegate: KCMenuListWithRadioElement {
        modelData: root.model[index] ?? []
        isThisItemSelected: modelData[KCSettings.menuItemButtonIndex] === root.selectedIndex
        onSelected: root.selected(modelData[KCSettings.menuItemButtonIndex])
    }
}
