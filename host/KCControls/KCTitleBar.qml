import QtQuick
import KCSupport

/// The bar over a page. Its components come from files; one that has a property "page" gets the page.
Rectangle {
    id: root

    required property KCPage page
    property var leftModel: []
    property var rightModel: []
    // "visible" is false while the page is hidden too; its list would then grow and lose its place.
    readonly property bool isFilled: leftModel.length + rightModel.length > 0

    readonly property var shownTitles: page?.wasShown ? leftModel : []
    readonly property var shownButtons: page?.wasShown ? rightModel : []

    function fill(row, urls) {
        for (const old of Array.from(row.children))
            old.destroy();
        for (const url of urls) {
            const item = KCFunctional.loadComponent(url, row);
            if (!item)
                continue;
            item.anchors.verticalCenter = row.verticalCenter;
            if ("page" in item)
                item.page = Qt.binding(() => page);
        }
    }

    visible: isFilled
    width: parent ? parent.width : 0
    height: isFilled ? KCStyle.titleBarHeight : 0
    color: KCStyle.white
    onShownTitlesChanged: fill(titles, shownTitles)
    onShownButtonsChanged: fill(buttons, shownButtons)

    Rectangle {
        anchors.bottom: parent.bottom
        width: parent.width
        height: 1
        color: KCStyle.appTitleDividerGrey
    }

    Row {
        id: titles

        anchors { left: parent.left; right: buttons.left; rightMargin: KCStyle.normalSpacingSize }
        height: parent.height
    }

    Row {
        id: buttons

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize }
        height: parent.height
        spacing: KCStyle.standardTouchTarget - KCStyle.smallToolBarIconSize
    }
}
