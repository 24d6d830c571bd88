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
                { tag: "not selectable", x: 0.2, selected: 0, more: { selectable: false }, log: "" },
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

        function test_draggedSwitchTakesTheSideOfTheFinger() {
            const button = createTemporaryObject(switchButton, screen, { x: 100 });
            for (const way of [-30, 30, 60, -60])
                mouseDrag(button, button.width / 2, button.height / 2, way, 0);
            compare(button.log, [KCSettings.switchOn, KCSettings.switchOff]);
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
