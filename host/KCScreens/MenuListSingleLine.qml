pragma ComponentBehavior: Bound
import QtQuick
import KCSupport

/// A menu of rows with a name and a value, or with a switch.
MenuListView {
    id: root

    property color noButtonTextColor: KCStyle.menuFirstLineTextNoButton
    property bool shrinkRows: false
    property bool wrapNames: true
    property bool wrapValues: false
    property bool multipleLinesLeftAlignment: false
    property int minimumFieldWidth: 0
    /// Pictures before the names, by button index.
    property var icons: ({})

    property var shownRows: model
    property bool showsDescriptions: false
    property bool onlySwitches: false

    signal switchState(int index, int state)

    listModel: shownRows.length
    delegate: MenuRow {
        required property int index

        row: root.shownRows[index] ?? []
        isSwitch: root.onlySwitches || namesSwitch
        showsDescription: root.showsDescriptions
        iconSource: root.icons[button] ?? ""
        noButtonTextColor: root.noButtonTextColor
        shrinks: root.shrinkRows
        wrapsName: root.wrapNames
        wrapsValue: root.wrapValues || root.multipleLinesLeftAlignment
        alignsLinesLeft: root.multipleLinesLeftAlignment
        minimumNameWidth: KCStyle.getOptimumSize(root.minimumFieldWidth, 2 * root.minimumFieldWidth)
        onClicked: if (!isSwitch) root.selected(button)
        onSwitched: state => root.switchState(root.onlySwitches ? button : index, state)
    }
}
