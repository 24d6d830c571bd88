import QtQuick
import KCControls
import KCSupport

/// The base of all menus: a title bar, a header text and a list under them. Without a delegate it is a
/// page for free content. Rows are made only while they are seen.
KCPage {
    id: root

    property var model: []
    property var listModel: model
    property alias delegate: list.delegate
    property alias leftTitleMenuModel: titleBar.leftModel
    property alias rightTitleMenuModel: titleBar.rightModel
    readonly property real appTitleBottom: header.y + titleBar.height
    property string headerText: ""
    property alias headerBlockAnchors: header.anchors
    readonly property Item headerBlockParent: root

    signal selected(var index)

    /// Shows again what holds, as after a switch whose change was refused.
    function refresh() {
        modelChanged();
        // Since Qt 6.11, the same array as before tells nobody that a row has changed within it.
        for (const item of Array.from(list.contentItem.children))
            item.rowChanged?.();
    }

    function fillList() {
        if (wasShown)
            list.fill(listModel);
    }

    function showChoice(position) {
        list.showChoice(position);
    }

    onListModelChanged: fillList()
    onWasShownChanged: fillList()

    KCListView {
        id: list

        objectName: "rows"

        anchors { top: header.bottom; left: parent.left; right: parent.right; bottom: parent.bottom }
        // Snapping earlier would end a quick swipe, and under the finger it would not get past rows of
        // different heights.
        snapMode: moving ? ListView.NoSnap : ListView.SnapToItem
        reuseItems: true
    }

    KCScrollBar {
        flickableArea: list
    }

    Item {
        id: header

        width: parent.width
        height: titleBar.height + (headerLabel.visible ? headerLabel.height : 0)

        KCTitleBar {
            id: titleBar
            page: root
        }

        KCText {
            id: headerLabel

            anchors { top: titleBar.bottom; left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; rightMargin: KCStyle.largeSpacingSize }
            visible: text !== ""
            topPadding: KCStyle.normalSpacingSize
            bottomPadding: KCStyle.normalSpacingSize
            text: root.headerText
            wrapMode: Text.Wrap
            color: KCStyle.mainTextBlack
        }
    }
}
