import QtQuick
import KCControls
import "../support"

TestScreen {
    id: screen

    property var log: []

    function note(text) {
        log = [...log, text];
    }

    Component {
        id: opener

        KCPage {
            id: page

            property int value: 7

            onPageShown: screen.note(`${objectName} shown`)
            onPageHidden: screen.note(`${objectName} stores ${value}`)
            function handleClose() { screen.note(`${objectName} closed`); }
        }
    }

    PageTest {
        name: "KCPage"

        readonly property url subPage: Qt.resolvedUrl("../support/EmptyPage.qml")

        function test_subPageIsMadeOnceAndFillsItsParent() {
            const page = createTemporaryObject(opener, screen);
            compare(page.dynamicItem("sub"), undefined);
            verify(!page.dynamicItemVisible("sub"));
            const sub = page.showDynamicItem("sub", subPage, page);
            compare(sub.objectName, "sub");
            compare(Qt.size(sub.width, sub.height), Qt.size(screen.width, screen.height));
            verify(page.dynamicItemVisible("sub"));
            sub.close();
            verify(!page.dynamicItemVisible("sub"));
            compare(page.showDynamicItem("sub", subPage, page), sub);
            verify(sub.visible);
            compare(page.showDynamicItem("other", subPage, page, "NoSuchFeature"), undefined);
        }

        function test_pageStoresWheneverItLeavesTheScreen_data() {
            return [
                { tag: "closed", leave: page => page.close(), log: ["main shown", "main stores 7", "main closed"] },
                { tag: "closed twice", leave: page => { page.close(); page.close(); }, log: ["main shown", "main stores 7", "main closed"] },
                { tag: "hidden", leave: page => page.visible = false, log: ["main shown", "main stores 7"] },
                { tag: "hidden and closed", leave: page => { page.visible = false; page.close(); }, log: ["main shown", "main stores 7", "main closed"] },
                { tag: "Back", leave: page => verify(page.handleBack()), log: ["main shown", "main stores 7", "main closed"] },
                { tag: "parent hidden", leave: page => { screen.visible = false; screen.visible = true; }, log: ["main shown", "main stores 7", "main shown"] },
                { tag: "destroyed", leave: page => { page.destroy(); wait(0); }, log: ["main shown", "main stores 7"] }
            ];
        }

        function test_pageStoresWheneverItLeavesTheScreen(row) {
            screen.log = [];
            const page = createTemporaryObject(opener, screen, { objectName: "main" });
            row.leave(page);
            compare(screen.log, row.log);
        }

        // A further page lies elsewhere, and one inside waits for its close().
        function test_forgottenPagesStoreNothing() {
            const page = createTemporaryObject(opener, screen, { objectName: "main" });
            const inner = createTemporaryObject(opener, page, { objectName: "inner" });
            const sub = page.showDynamicItem("sub", Qt.resolvedUrl("../support/NotingPage.qml"), screen);
            inner.visible = false;
            screen.log = [];
            page.forget();
            verify(!page.visible && !sub.visible);
            for (const forgotten of [inner, sub, page])
                forgotten.close();
            compare(screen.log, []);
            compare(sub.log, "");
            page.visible = true;
            page.close();
            compare(screen.log, ["main shown", "main stores 7", "main closed"]);
        }

        function test_subPageGoesWithItsOpener() {
            const page = createTemporaryObject(opener, screen);
            const sub = page.showDynamicItem("sub", subPage, screen);
            let gone = false;
            sub.Component.destruction.connect(() => gone = true);
            page.destroy();
            tryVerify(() => gone);
        }

        function test_backAndHomeGoToTheFrontPage() {
            const page = createTemporaryObject(opener, screen);
            const inner = createTemporaryObject(opener, page);
            const [first, second, third] = [page, page, inner].map((owner, number) => owner.showDynamicItem(`sub${number}`, subPage, page));
            for (const front of [first, second]) {
                page.showDynamicItem(front.objectName, subPage, page);
                compare(page.frontPage(), front);
                verify([first, second].every(other => other === front || other.z < front.z));
            }
            const seen = () => [second, first, third, page].map(shown => shown.visible);
            for (let left = 1; left <= 4; ++left) {
                verify(page.handleBack());
                compare(seen(), [false, left < 2, left < 3, left < 4]);
            }
            page.visible = true;
            const noting = page.showDynamicItem("noting", Qt.resolvedUrl("../support/NotingPage.qml"), page);
            page.handleHome();
            verify(noting.log.startsWith("Home") && !page.visible);
        }

        function test_touchesStayOnThePage() {
            const below = createTemporaryObject(touched, screen);
            const page = createTemporaryObject(opener, screen);
            mouseClick(screen);
            compare(below.count, 0);
            page.blockBackground = false;
            mouseClick(screen);
            compare(below.count, 1);
        }
    }

    Component {
        id: touched

        KCTouchTarget {
            property int count: 0

            anchors.fill: parent
            onClicked: ++count
        }
    }
}
