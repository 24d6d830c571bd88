import QtQuick
import KCControls
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: menu

        KCPage {
            id: page

            readonly property SubPages subPages: SubPages {
                menu: page
                pages: [
                    { on: 4, name: "asks", url: Qt.resolvedUrl("../support/NotingPage.qml") },
                    { on: 5, name: "hides", url: Qt.resolvedUrl("../support/NotingPage.qml"), back: "hide", home: "hide close" },
                    { on: 6, item: embedded, back: "close" },
                    { on: 7, name: "later", url: "qrc:/Settings/NoSuchPage.qml" }
                ]
            }

            NotingPage {
                id: embedded
                visible: false
            }
        }
    }

    PageTest {
        name: "SubPages"

        function test_backAndHomeGoToTheOpenPage_data() {
            return [
                { tag: "asks", on: 4, back: "Back ", home: "Home " },
                { tag: "hides", on: 5, back: "hidden ", home: "hidden closed " },
                { tag: "embedded", on: 6, back: "hidden closed ", home: "Home " }
            ];
        }

        function test_backAndHomeGoToTheOpenPage(row) {
            const page = createTemporaryObject(menu, screen);
            compare(page.subPages.back(), undefined);
            const opened = page.subPages.open(row.on);
            page.subPages.back();
            compare(opened.log, row.back);
            opened.log = "";
            verify(page.subPages.open(row.on).visible);
            page.subPages.home();
            compare(opened.log, row.home);
        }

        function test_pageThatIsMissingHasNoAction() {
            const page = createTemporaryObject(menu, screen);
            compare(page.subPages.open(7), undefined);
            compare(page.subPages.readyRows([[6, "There"], [7, "Later"], [8, "Other"]]),
                    [[6, "There"], [KCSettings.menuNoButtonIndex, "Later"], [8, "Other"]]);
        }
    }
}
