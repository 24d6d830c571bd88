import QtQuick
import QtQuick.Templates as T
import QtTest
import KCControls
import KCSupport
import "../../host/screen"
import "../support"

TestScreen {
    id: screen

    Component {
        id: questions
        PrinterQuestions {}
    }

    Component {
        id: entry
        KCDynamicVirtualKeyboard {}
    }

    Component {
        id: field

        T.TextField {
            onActiveFocusChanged: if (activeFocus && focusReason !== Qt.PopupFocusReason) selectAll()
        }
    }

    PageTest {
        name: "PrinterQuestions"

        readonly property string phone: "FirmwareDriver/Bluetooth/BluetoothPairRequest"
        readonly property string waits: "JobHandler/General/IsScriptPrompt"
        readonly property string value: "JobHandler/General/ScriptPromptValue"

        function test_phoneAsksToPair() {
            createTemporaryObject(questions, screen);
            Printer.set(phone, "Anna's phone");
            compare(KQMessagePresenter.message, "Anna's phone");
            answer("No");
            compare(Printer.get("FirmwareDriver/Bluetooth/BluetoothPairResponse"), "No");
            Printer.set(phone, "");
            Printer.set(phone, "Anna's phone");
            verify(KQMessagePresenter.activeMessage);
            Printer.set(phone, "");
            verify(!KQMessagePresenter.activeMessage);
        }

        function test_printerLetsGoOnlyWhenAsked_data() {
            return [
                { tag: "cutter", property: "EnterCutterRepairMode", title: "Printer On Hold", isOver: () => Printer.sent("FirmwareDriver/General/ExitCutterRepairMode") === true },
                { tag: "labels", property: "LoadLabels", title: "Load Position", isOver: () => !KQGeneralInterface.loadLabels },
                { tag: "cleaning", property: "CleaningMode", title: "Cleaning Mode", isOver: () => KQGeneralInterface.exitCleaningMode },
                { tag: "calibration", group: "TrackOperation", property: "MotionSuspended", title: "Printer On Hold", isOver: () => Printer.sent("FirmwareDriver/TrackOperation/RequestMotionSuspension") === false }
            ];
        }

        function test_printerLetsGoOnlyWhenAsked(row) {
            KQFeatures.present = [KCFeatures.haldenMediaSupport];
            const mode = `FirmwareDriver/${row.group ?? "General"}/${row.property}`;
            Printer.set(mode, true);
            const shown = createTemporaryObject(questions, screen);
            verify(!KQMessagePresenter.activeMessage);
            shown.isConnected = true;
            compare([KQMessagePresenter.title, row.isOver()], [row.title, false]);
            answer("OK");
            verify(row.isOver());
        }

        function test_printerIsNotAskedWhileAPageHoldsIt() {
            Printer.set("FirmwareDriver/General/EnterCutterRepairMode", true);
            KCSettings.setHolding(screen, true);
            createTemporaryObject(questions, screen, { isConnected: true });
            verify(!KQMessagePresenter.activeMessage);
            KCSettings.setHolding(screen, false);
            verify(!KQMessagePresenter.activeMessage);
        }

        function test_scriptGetsItsValue() {
            const shown = createTemporaryObject(questions, screen);
            const keyboard = () => findChild(shown, "keyboard");
            Printer.set(value, "5");
            Printer.set("JobHandler/General/ScriptPromptText", "Quantity");
            Printer.set(waits, true);
            compare(KQMessagePresenter.message, 'Quantity [default: 5]\n\nTap "OK" before you type or scan the value.');
            answer("OK");
            compare(keyboard().enteredInputText, "5");
            keyboard().cancel();
            answer("OK");
            tryVerify(() => keyboard()?.form);
            keyClick("7");
            keyboard().enter();
            compare(Printer.get(value), "7");
            Printer.set(waits, false);
            verify(!KQMessagePresenter.activeMessage);

            Printer.set(waits, true);
            answer("Cancel");
            compare(Printer.get(waits), false);
        }

        function test_userGoesOnTypingBehindTheScript() {
            const shown = createTemporaryObject(questions, screen);
            const own = createTemporaryObject(entry, screen, { visible: true });
            keyClick("a");
            Printer.set(waits, true);
            answer("OK");
            tryVerify(() => findChild(shown, "keyboard").form);
            keyClick("5");
            keyClick(Qt.Key_Enter);
            compare(Printer.get(value), "5");
            keyClick("b");
            compare(own.inputText, "ab");
            compare(KCSettings.openKeyboard, own);
            verify(KCTextKeys.panel.visible);
            Printer.set(waits, false);
        }

        function test_scriptKeepsTheTextOfAField() {
            const shown = createTemporaryObject(questions, screen);
            const typed = createTemporaryObject(field, screen, { focus: true });
            keyClick("a");
            Printer.set(waits, true);
            answer("OK");
            tryVerify(() => findChild(shown, "keyboard").form);
            keyClick(Qt.Key_Enter);
            keyClick("b");
            compare(typed.text, "ab");
            Printer.set(waits, false);
        }
    }
}
