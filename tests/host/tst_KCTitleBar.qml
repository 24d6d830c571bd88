import QtQuick
import KCControls
import "../support"

TestScreen {
    id: screen

    Component {
        id: pageWithMenu

        KCDynamicAppSecondPage {
            leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]
            rightTitleMenuModel: [Qt.resolvedUrl("../support/SampleMoreMenuButton.qml")]
        }
    }

    PageTest {
        name: "KCTitleBar"

        function test_pageWithoutTitleHasNoBar() {
            const page = createTemporaryObject(pageWithMenu, screen);
            verify(page.appTitleBottom > 0);
            page.leftTitleMenuModel = [];
            page.rightTitleMenuModel = [];
            compare(page.appTitleBottom, 0);
        }

        function test_moreMenuIsMadeOnceOverThePage() {
            const page = createTemporaryObject(pageWithMenu, screen);
            const before = page.children.length;
            const button = { x: page.width - 30, y: page.appTitleBottom / 2 };
            mouseClick(page, button.x, button.y);
            compare(page.children.length, before + 1);
            const menu = page.children[before];
            compare(Qt.size(menu.width, menu.height), Qt.size(page.width, page.height));
            menu.dropDownVisible = false;
            mouseClick(page, button.x, button.y);
            compare(page.children.length, before + 1);
        }
    }
}
