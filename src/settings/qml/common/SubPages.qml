import QtQuick
import KCControls

/// The pages that a menu opens by button index. Back and Home go to the first that is seen.
///
/// A row of the table is { on, url, name, before, after }. A page without a name goes by its file, and an
/// embedded one has "item" in place of both. before() and after(page) are called around the opening, and
/// ahead() while the user still looks at the menu: it makes what the page needs. A menu that shows
/// menuRows() has a row of the table for each of its own, also for one without a page; with "when" it shows
/// only while that function returns true.
QtObject {
    id: root

    required property KCPage menu
    property Item parentOfPages: menu
    property var pages: []

    Component.onCompleted: menu.subPages = root

    readonly property KCReadAhead ahead: KCReadAhead {
        pages: root.pages.filter(row => row.url).map(row => row.url)
        onIsReadChanged: {
            for (const row of root.pages)
                row.ahead?.();
        }
    }

    /// Those of the list, by button index, that this printer has.
    function menuRows(list) {
        return pages.filter(row => row.when?.() ?? true).map(row => list[row.on]);
    }

    function open(index) {
        const row = pages.find(row => row.on === index);
        if (!row?.item && !row?.url)
            return undefined;
        row.before?.();
        const page = row.item ?? menu.showDynamicItem(keyOf(row), row.url, parentOfPages);
        if (!page)
            return undefined;
        page.visible = true;
        row.after?.(page);
        return page;
    }

    /// True when a page was open, unless that leaves Back to the host.
    function back() {
        const page = openPage();
        return page !== undefined && page.handleBack() !== false;
    }

    /// The Back of a menu that closes with it. False when one of its pages needed the key.
    function backOrClose() {
        if (isOpen()) {
            back();
            return false;
        }
        menu.close();
        return true;
    }

    function home() {
        openPage()?.handleHome();
    }

    function isOpen() {
        return openRow() !== undefined;
    }

    function keyOf(row) {
        return row.name ?? row.url;
    }

    function pageOf(row) {
        return row.item ?? menu.dynamicItem(keyOf(row));
    }

    function openRow() {
        return pages.find(row => pageOf(row)?.visible);
    }

    function openPage() {
        const row = openRow();
        return row && pageOf(row);
    }
}
