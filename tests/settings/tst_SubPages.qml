import QtQuick
import KCControls
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: menu

        KCPage {
            id: page

            SubPages {
                menu: page
                pages: [
                    { on: 5, name: "made", url: Qt.resolvedUrl("../support/NotingPage.qml") },
                    { on: 6, item: embedded },
                    { on: 7, url: Qt.resolvedUrl("../support/EmptyPage.qml") },
                    { on: 8, url: Qt.resolvedUrl("../support/NotingPage.qml") }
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
                { tag: "made when it opens", on: 5 },
                { tag: "embedded", on: 6 }
            ];
        }

        function test_backAndHomeGoToTheOpenPage(row) {
            const page = createTemporaryObject(menu, screen);
            const opened = page.subPages.open(row.on);
            verify(opened.visible && page.handleBack());
            compare([opened.log, page.visible], ["Back ", true]);
            opened.visible = false;
            page.handleBack();
            verify(!page.visible);

            page.visible = true;
            page.subPages.open(row.on);
            page.handleHome();
            compare([opened.log, page.visible], ["Back hidden Home hidden ", false]);
        }

        function test_pagesNeedNoNames() {
            const page = createTemporaryObject(menu, screen);
            verify(page.subPages.open(7) !== page.subPages.open(8));
        }
    }
}
