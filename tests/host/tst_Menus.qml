import QtQuick
import QtTest
import KCScreens
import KCSupport
import "../support"

TestScreen {
    id: screen

    Component {
        id: singleLine
        MenuListSingleLine {}
    }

    Component {
        id: ownRows

        MenuListSingleLine {
            model: [[KCSettings.menuSwitchButtonIndex, "Old name", false]]
        }
    }

    Component {
        id: doubleLine
        MenuListDoubleLine {}
    }

    Component {
        id: withSwitch
        MenuListWithSwitch {}
    }

    Component {
        id: withRadio
        MenuListWithRadio {}
    }

    Component {
        id: embedded

        MenuListSingleLine {
            anchors { fill: parent; topMargin: 40 }
            headerBlockAnchors.top: headerBlockParent.top
        }
    }

    SignalSpy {
        id: selected
        signalName: "selected"
    }

    SignalSpy {
        id: switched
        signalName: "switchState"
    }

    PageTest {
        name: "Menus"

        function open(menu, properties) {
            const page = createTemporaryObject(menu, screen, properties);
            selected.target = page;
            selected.clear();
            switched.target = page instanceof MenuListSingleLine ? page : null;
            switched.clear();
            return page;
        }

        // Touches the middle of a row; the first one seen is row 0.
        function touchRow(page, row) {
            const height = page instanceof MenuListDoubleLine || page instanceof MenuListWithSwitch ? KCStyle.menuDoubleRowHeight : KCStyle.menuRowHeight;
            mouseClick(page, page.width / 2, page.appTitleBottom + (row + 0.5) * height);
        }

        function swipe(page) {
            mousePress(page, 100, 400);
            for (let y = 380; y >= 200; y -= 30) {
                mouseMove(page, 100, y);
                wait(5);
            }
            mouseRelease(page, 100, 200);
        }

        function test_touchReportsButtonOrSwitch_data() {
            const rows = [
                [7, "Opens a page"],
                [KCSettings.menuNoButtonIndex, "Only told"],
                [KCSettings.menuSwitchButtonIndex, "Off", 0],
                [KCSettings.menuSwitchButtonIndex, "On", true],
                [KCSettings.menuSwitchButtonIndex, "Locked", true, "", "tag", "", false, false, false]
            ];
            const switches = [[5, "Hidden", 1], [6, "Off", KCSettings.switchOff], [7, "On", KCSettings.switchOn]];
            const options = [[4, "Four"], [0, "None"]];
            return [
                { tag: "button", menu: singleLine, model: rows, row: 0, selected: [[7]], switched: [] },
                { tag: "no action", menu: singleLine, model: rows, row: 1, selected: [], switched: [] },
                { tag: "switched on", menu: singleLine, model: rows, row: 2, selected: [], switched: [[2, KCSettings.switchOn]] },
                { tag: "switched off", menu: doubleLine, model: rows, row: 3, selected: [], switched: [[3, KCSettings.switchOff]] },
                { tag: "locked switch", menu: doubleLine, model: rows, row: 4, selected: [], switched: [] },
                { tag: "only switches", menu: withSwitch, model: switches, row: 0, selected: [], switched: [[6, KCSettings.switchOn]] },
                { tag: "option", menu: withRadio, model: options, row: 1, selected: [[0]], switched: [] }
            ];
        }

        function test_touchReportsButtonOrSwitch(row) {
            const page = open(row.menu, { model: row.model });
            if (row.menu === withSwitch)
                page.skipList = [[5, true], [6, false]];
            touchRow(page, row.row);
            compare(selected.signalArguments.map(args => [...args]), row.selected);
            compare(switched.signalArguments.map(args => [...args]), row.switched);
        }

        function test_switchIsPushedFromBesideIt_data() {
            return [{ tag: "to its own side", way: KCStyle.getOptimumSize(36, 76), switched: [] }, { tag: "to the other", way: -40, switched: [KCSettings.switchOff] }];
        }

        function test_switchIsPushedFromBesideIt(row) {
            const page = open(singleLine, { model: [[KCSettings.menuSwitchButtonIndex, "On", true]] });
            mouseDrag(page, page.width - 2 * KCStyle.largeSpacingSize - KCStyle.getOptimumSize(36, 76), KCStyle.menuRowHeight / 2, row.way, 0);
            compare(switched.signalArguments.map(args => args[1]), row.switched);
        }

        function test_refusedSwitchGoesBack() {
            const model = [[KCSettings.menuSwitchButtonIndex, "Override", false]];
            const page = open(singleLine, { model: model });
            touchRow(page, 0);
            page.model = model;
            touchRow(page, 0);
            compare(switched.signalArguments.map(args => args[1]), [KCSettings.switchOn, KCSettings.switchOn]);
        }

        function test_refreshShowsWhatHolds() {
            const page = open(ownRows, {});
            touchRow(page, 0);
            page.model[0][KCSettings.menuItemNameIndex] = "New name";
            page.refresh();
            verify(findText(page, "New name"));
            touchRow(page, 0);
            compare(switched.signalArguments.map(args => args[1]), [KCSettings.switchOn, KCSettings.switchOn]);
        }

        function test_newRowsKeepThePlace() {
            const rows = count => Array.from({ length: count }, (_, i) => [i, `Row ${i}`]);
            const page = open(singleLine, { model: rows(30) });
            const list = findChild(page, "rows");
            list.contentY = 10 * KCStyle.menuRowHeight;
            page.model = rows(31);
            tryCompare(list, "contentY", 10 * KCStyle.menuRowHeight);
            touchRow(page, 0);
            compare(selected.signalArguments[0][0], 10);
        }

        function test_listStaysAtItsEndWhileHidden() {
            const page = open(doubleLine, { model: Array.from({ length: 9 }, (_, i) => [i, `Row ${i}`]), leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")] });
            const list = findChild(page, "rows");
            list.positionViewAtEnd();
            const end = list.contentY;
            page.visible = false;
            page.visible = true;
            waitForRendering(page);
            compare(list.contentY, end);
        }

        function test_choiceIsSeen_data() {
            return [{ tag: "first", choice: 0, top: 0 }, { tag: "middle", choice: 9, top: 6 }, { tag: "last", choice: 16, top: 11 }];
        }

        function test_choiceIsSeen(row) {
            const page = open(withRadio, { model: Array.from({ length: 17 }, (_, i) => [i, `Zone ${i}`]), selectedIndex: row.choice, leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")] });
            waitForRendering(page);
            touchRow(page, 0);
            compare(selected.signalArguments[0][0], row.top);
        }

        function test_listFollowsTheFingerOverRowsOfAllHeights() {
            const text = "A long description that takes more than one line on every screen. ".repeat(3);
            const page = open(doubleLine, { model: Array.from({ length: 18 }, (_, i) => [i, `Row ${i}`, "", i % 7 ? "Short" : text]) });
            const list = findChild(page, "rows");
            waitForRendering(page);
            const start = screen.height - 40;
            mousePress(page, 100, start);
            for (let way = 40; way <= 320; way += 40) {
                mouseMove(page, 100, start - way);
                waitForRendering(page); // Moves between two pictures are one.
            }
            // The first two steps only begin the movement.
            fuzzyCompare(list.contentY, 240, 8);
            mouseRelease(page, 100, start - 320);
        }

        function test_embeddedMenuCoversItsParent() {
            const page = createTemporaryObject(embedded, screen, { model: [[0, "Row"]] });
            compare(page.appTitleBottom, 0);
            const list = findChild(page, "rows");
            compare(list.mapToItem(screen, 0, 0).y, 40);
            compare(list.height, screen.height - 40);
        }

        function test_whoSwipesAgainGoesOnAtOnce() {
            const page = open(singleLine, { model: Array.from({ length: 200 }, (_, i) => [i, `Row ${i}`]) });
            const list = findChild(page, "rows");
            swipe(page);
            tryVerify(() => list.flicking);
            const stopped = list.contentY;
            swipe(page);
            verify(list.contentY > stopped + 100);
            compare(selected.count, 0);
            tryVerify(() => !list.moving && list.contentY % KCStyle.menuRowHeight === 0);
        }

        function test_tapCountsAsSoonAsTheListIsAtItsEnd() {
            const page = open(singleLine, { model: Array.from({ length: 20 }, (_, i) => [i, `Row ${i}`]) });
            const list = findChild(page, "rows");
            list.contentY = list.contentHeight - list.height - 300;
            swipe(page);
            tryVerify(() => list.atYEnd);
            touchRow(page, 2);
            compare(selected.count, 1);
        }

        function test_tapCountsAfterAnInterruptedScroll() {
            const page = open(singleLine, { model: Array.from({ length: 200 }, (_, i) => [i, `Row ${i}`]) });
            mousePress(page, 100, 400);
            for (let y = 380; y >= 200; y -= 30) {
                mouseMove(page, 100, y);
                waitForRendering(page);
            }
            TouchScreen.cancelTouches();
            const list = findChild(page, "rows");
            verify(list.contentY > KCStyle.menuRowHeight);
            touchRow(page, 0);
            compare(selected.count, 1);
        }
    }
}
