import QtQuick
import QtTest
import KCControls
import KCScreens
import KCSupport
import RegexValidator
import "../support"

TestScreen {
    id: screen

    Component {
        id: tabs

        TabControl {
            width: screen.width
            height: screen.height
            dataModel: ["System", "Errors", "Sensors", "Test", "Rfid"]
            viewsWithoutDelay: [1, 2, 3, 4, 6]
            nextView: 1
        }
    }

    Component {
        id: option

        KCSelectionItem {
            property string log: ""

            itemIndex: modelData.identifier
            onOptionSelected: identifier => log += `option ${identifier}`
            onOptionValueSelected: identifier => log += `value ${identifier}`
        }
    }

    Component {
        id: switchButton

        KCDynamicSwitchButton {
            property var log: []

            onSwitchState: state => log.push(state)
        }
    }

    Component {
        id: switches

        KCListView {
            width: screen.width
            height: 200
            model: 20
            delegate: switchButton
        }
    }

    Component {
        id: cover
        KCPage {}
    }

    Component {
        id: field

        TextInput {
            property alias regex: check.regex

            validator: RegexValidator { id: check }
        }
    }

    PageTest {
        name: "Choices"

        function test_tabTellsItsView() {
            const control = createTemporaryObject(tabs, screen);
            const touchTab = tab => mouseClick(control, (tab + 0.5) * control.width / control.dataModel.length, 45);
            touchTab(4);
            compare(control.nextView, 6);
            control.dataModel = ["System", "Errors"];
            control.viewsWithoutDelay = [1, 2];
            waitForRendering(control);
            touchTab(1);
            compare(control.nextView, 2);
        }

        function test_optionAndItsValueAreTouchedApart_data() {
            return [
                { tag: "option", x: 0.2, selected: 0, more: {}, log: "option 5" },
                { tag: "value of another option", x: 0.97, selected: 0, more: {}, log: "option 5" },
                { tag: "value of the chosen option", x: 0.97, selected: 5, more: {}, log: "value 5" },
                { tag: "no value", x: 0.97, selected: 5, more: { value: "" }, log: "option 5" },
                { tag: "not selectable", x: 0.2, selected: 0, more: { selectable: false }, log: "value 5" },
                { tag: "disabled", x: 0.2, selected: 0, more: { enabled: false }, log: "" }
            ];
        }

        function test_optionAndItsValueAreTouchedApart(row) {
            const data = Object.assign({ identifier: 5, text: "Cut", value: "5 rows" }, row.more);
            const item = createTemporaryObject(option, screen, { modelData: data, selectedIndex: row.selected });
            mouseClick(item, row.x * item.width);
            compare(item.log, row.log);
        }

        function test_switchFollowsThePageAndReportsTouches() {
            const button = createTemporaryObject(switchButton, screen, { on: true });
            compare(button.state, button.stateOn);
            mouseClick(button);
            compare(button.state, button.stateOff);
            button.state = button.stateOn;
            mouseClick(button);
            button.on = false;
            button.on = true;
            compare(button.state, button.stateOn);
            compare(button.log, [KCSettings.switchOff, KCSettings.switchOff]);
        }

        /// It begins on a switch that is off, in a list, and goes so many pixels.
        function test_switchTakesTheSideToWhichItIsPushed_data() {
            return [
                { tag: "tap", isOn: true },
                { tag: "to the other side", x: 60, isOn: true },
                { tag: "to its own side", x: -60, isOn: false },
                { tag: "there and back", x: 60, then: [0.5, 0], isOn: false },
                { tag: "scroll", y: -120, scrolls: true, isOn: false },
                { tag: "scroll of a list that fits", rows: 3, y: -120, isOn: false },
                { tag: "under a page", cover: cover, x: 60, isOn: false },
                { tag: "taken away by the system", x: 60, isCancelled: true, isOn: false }
            ];
        }

        function test_switchTakesTheSideToWhichItIsPushed(row) {
            const list = createTemporaryObject(switches, screen, { model: row.rows ?? 20 });
            const button = list.itemAtIndex(1);
            if (row.cover)
                createTemporaryObject(row.cover, screen);
            const {x, y} = button.mapToItem(screen, button.width / 4, button.height / 2);
            mousePress(screen, x, y);
            const shares = [0.25, 0.5, 0.75, 1, ...(row.then ?? [])];
            for (const share of shares) {
                mouseMove(screen, x + share * (row.x ?? 0), y + share * (row.y ?? 0));
                wait(20); // Not each move is drawn.
            }
            if (row.isCancelled)
                TouchScreen.cancelTouches();
            else
                mouseRelease(screen, x + shares[shares.length - 1] * (row.x ?? 0), y + (row.y ?? 0));
            compare([button.log, button.isOn, list.contentY > 0], [row.isOn ? [KCSettings.switchOn] : [], row.isOn, row.scrolls ?? false]);
            if (row.isCancelled) {
                mouseClick(button);
                compare(button.isOn, true);
                mouseClick(button);
                compare(button.isOn, false);
            }
        }

        function test_regexMatchesTheWholeText_data() {
            return [
                { tag: "text", regex: "[0-9]{1,3}", typed: "123", valid: true },
                { tag: "expression", regex: /[0-9]{1,3}/, typed: "123", valid: true },
                { tag: "only a part", regex: "[0-9]{1,3}", typed: "1234", valid: false },
                { tag: "unfinished", regex: "[0-9]{2}", typed: "1", valid: false },
                { tag: "none", regex: undefined, typed: "ä b", valid: true }
            ];
        }

        function test_regexMatchesTheWholeText(row) {
            const input = createTemporaryObject(field, screen, { regex: row.regex, text: row.typed });
            compare(input.acceptableInput, row.valid);
        }
    }
}
