import QtQuick
import QtTest
import KCControls
import "../support"

TestScreen {
    id: screen

    Component {
        id: joystick

        KCJoystickControl {
            property var steps: []

            leftButtonEnabled: false
            upButtonEnabled: steps.length < 4
            onClicked: buttonId => steps = [...steps, buttonId]
        }
    }

    Component {
        id: lowButton

        KCDynamicButton {
            property int count: 0

            y: 100
            height: 20
            onClicked: ++count
        }
    }

    Component {
        id: command

        KCCommandButton {
            height: 32
            textToDisplay: "Print"
        }
    }

    Component {
        id: panel

        KCBottomPanel {
            property int reported: -1

            model: [exportFile]
            onClicked: index => reported = index
        }
    }

    Component {
        id: madeWhileTyping

        Item {
            KCTouchTarget {
                objectName: "button"
                width: 60
                height: 60
            }

            Item {
                readonly property bool isTyped: test.typeTab()
            }
        }
    }

    PageTest {
        id: test

        name: "Buttons"

        function typeTab() {
            keyClick(Qt.Key_Tab);
            return true;
        }

        function test_keyBeforeTheBindingsLeavesTheFocus() {
            const button = findChild(createTemporaryObject(madeWhileTyping, screen), "button");
            verify(!button.activeFocus);
        }

        function test_joystickTellsEachStep_data() {
            return [
                { tag: "up", steps: [0] },
                { tag: "down", steps: [1] },
                { tag: "left", steps: [] },
                { tag: "right", steps: [3] }
            ];
        }

        function test_joystickTellsEachStep(row) {
            const control = createTemporaryObject(joystick, screen);
            mouseClick(findChild(control, row.tag));
            compare(control.steps, row.steps);
        }

        function test_joystickRepeatsWhileHeld_data() {
            return [{ tag: "released" }, { tag: "taken away by the system", isCancelled: true }];
        }

        function test_joystickRepeatsWhileHeld(row) {
            const control = createTemporaryObject(joystick, screen);
            const down = findChild(control, "down");
            const start = Date.now();
            mousePress(down);
            tryVerify(() => control.steps.length >= 2);
            // A slow tap is one step.
            verify(Date.now() - start > 700);
            const steps = control.steps.length;
            if (row.isCancelled)
                TouchScreen.cancelTouches();
            else
                mouseRelease(down);
            wait(100); // longer than between two repetitions
            compare(control.steps.length, steps);

            const up = findChild(control, "up");
            mousePress(up);
            tryVerify(() => !up.enabled);
            mouseRelease(up);
            compare(control.steps.length, Math.max(steps, 4));
        }

        function test_lowButtonTakesTouchesAroundIt() {
            const button = createTemporaryObject(lowButton, screen);
            mouseClick(screen, 20, button.y - 12);
            mouseClick(screen, 20, button.y + button.height + 12);
            compare(button.count, 2);
            mouseClick(screen, 20, button.y - 20);
            compare(button.count, 2);
        }

        function test_lowButtonHasItsNameInTheMiddle() {
            const button = createTemporaryObject(command, screen);
            button.setButtonImages("Print", "KCControls/images/printer.svg", "KCControls/images/printer.svg");
            const name = findText(button, "Print");
            if (isPolishScheduled(name.parent))
                waitForItemPolished(name.parent);
            fuzzyCompare(name.mapToItem(button, 0, name.height / 2).y, button.height / 2, 1);
        }

        function test_panelReportsTheCodeOfItsButton() {
            const control = createTemporaryObject(panel, screen);
            mouseClick(control, control.width - 20);
            compare(control.reported, control.exportFile);
        }
    }
}
