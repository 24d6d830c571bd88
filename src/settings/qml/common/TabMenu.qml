import KCScreens
import Settings

/// The menu of a tab. Its pages cover it, and each gets its row's name as its title.
MenuListSingleLine {
    id: root

    /// Rows of the menu: [button index, name].
    property var rows: []
    /// { on, name, url } as SubPages has them.
    property alias pages: subPages.pages

    // Asked by the tabs: false when Back was needed here.
    function handleBack() {
        return subPages.backOrClose();
    }

    anchors { fill: parent; topMargin: DiagnosticsSettings.tabAreaClearanceMargin }
    headerBlockAnchors.top: headerBlockParent.top
    model: rows.map(([index, name]) => [index, name, ""])
    onSelected: index => subPages.open(index)?.setTitle(rows.find(row => row[0] === index)[1])

    SubPages {
        id: subPages

        menu: root
        parentOfPages: root.parent
    }
}
