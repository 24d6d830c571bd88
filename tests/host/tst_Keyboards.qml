import QtQuick
import QtTest
import KCControls
import KCSupport
import RegexValidator
import "../support"

TestScreen {
    id: screen

    Item {
        id: view

        y: 100
        width: parent.width / 2
        height: 100
    }

    Component {
        id: numberKeyboard

        KCDynamicVirtualKeyboard {
            property var log: []

            inputMethodHints: Qt.ImhDigitsOnly
            maxCharactersAllowed: 3
            currentTextValid: isInputValid(inputText) && inputText !== "0"
            onSearch: value => log = [...log, `${value}, ${visible ? "shown" : "hidden"}`]
            onCancelled: log = [...log, `cancelled, ${visible ? "shown" : "hidden"}`]
        }
    }

    Component {
        id: textKeyboard

        KCDynamicVirtualKeyboard {
            property RegexValidator hexadecimal: RegexValidator { regex: "^[0-9a-fA-F]+$" }
        }
    }

    Component {
        id: addressKeyboard

        KCIPAddressVirtualKeyboard {
            property string address: ""

            onEntered: value => address = value
        }
    }

    PageTest {
        name: "Keyboards"

        function test_keyboardReportsAfterHiding_data() {
            return [
                { tag: "number", keys: ["1", "2", "enter"], log: ["12, hidden"] },
                { tag: "corrected", keys: ["1", "2", "erase", "5", "enter"], log: ["15, hidden"] },
                { tag: "replaced", keys: ["1", "clear", "5", "enter"], log: ["5, hidden"] },
                { tag: "too long", keys: ["1", "2", "3", "4", "enter"], log: ["123, hidden"] },
                { tag: "nothing", keys: ["enter"], log: [] },
                { tag: "zero, then mended", keys: ["0", "enter", "7", "enter"], log: ["7, hidden"] },
                { tag: "Cancel", keys: ["1", "cancel"], log: ["cancelled, hidden"] }
            ];
        }

        function test_keyboardReportsAfterHiding(row) {
            const keyboard = createTemporaryObject(numberKeyboard, view);
            keyboard.visible = true;
            press(screen, row.keys);
            compare(keyboard.log, row.log);
        }

        function test_enterTellsWhyItIsOff_data() {
            return [
                { tag: "empty", text: "", reason: "Nothing entered" },
                { tag: "value that is not there", text: undefined, reason: "Nothing entered" },
                { tag: "short", text: "abc", reason: "At least 8 characters" },
                { tag: "wrong", text: "abcdefgh", reason: "Not valid" },
                { tag: "works", text: "12345678", reason: "" }
            ];
        }

        function test_enterTellsWhyItIsOff(row) {
            const keyboard = createTemporaryObject(textKeyboard, view, { minLength: 8, visible: true });
            keyboard.inputValidator = keyboard.hexadecimal;
            keyboard.setInputText(row.text);
            compare(findChild(keyboard, "reason").text, row.reason);
        }

        function test_validText_data() {
            return [
                { tag: "fits", text: "00fF", valid: true },
                { tag: "empty", text: "", valid: false },
                { tag: "wrong character", text: "00fG", valid: false },
                { tag: "too short", text: "0", valid: false },
                { tag: "too long", text: "00000", valid: false },
                { tag: "nothing allowed", text: "00", most: 0, valid: false }
            ];
        }

        function test_validText(row) {
            const keyboard = createTemporaryObject(textKeyboard, view, { minLength: 2, maxCharactersAllowed: row.most ?? 4 });
            keyboard.inputValidator = keyboard.hexadecimal;
            compare(keyboard.isInputValid(row.text), row.valid);
        }

        function test_typingEndsABindingOfTheText() {
            const keyboard = createTemporaryObject(numberKeyboard, view, { visible: true });
            keyboard.enteredInputText = Qt.binding(() => String(screen.bound));
            compare(keyboard.inputText, "1");
            screen.bound = 2;
            compare(keyboard.inputText, "2");
            press(screen, ["5"]);
            screen.bound = 3;
            compare(keyboard.inputText, "5");
        }

        function test_firstKeyReplacesAnOldNumber_data() {
            return [
                { tag: "digit", keys: ["5"], text: "5" },
                { tag: "two digits", keys: ["5", "6"], text: "56" },
                { tag: "erased", keys: ["erase"], text: "" },
                { tag: "corrected", keys: ["5", "6", "erase"], text: "5" },
                { tag: "after the user has read the page", isReady: true, keys: ["5"], text: "5" },
                { tag: "after the queue of jobs lay over it", isCovered: true, keys: ["5"], text: "5" }
            ];
        }

        function test_firstKeyReplacesAnOldNumber(row) {
            const keyboard = createTemporaryObject(numberKeyboard, view, { enteredInputText: "12" });
            if (row.isReady)
                tryVerify(() => findChild(screen, "5"));
            keyboard.visible = true;
            screen.enabled = !row.isCovered;
            screen.enabled = true;
            press(screen, row.keys);
            compare(keyboard.inputText, row.text);
        }

        function test_oldTextIsTypedAnew_data() {
            return [
                { tag: "text", isPassword: false, keys: ["b", Qt.Key_Return, "c"], text: "bc" },
                { tag: "old password", isPassword: true, keys: ["b"], text: "b" },
                { tag: "wrong password", isPassword: true, keys: ["b", Qt.Key_Return, "c", "d"], text: "cd" },
                { tag: "wrong code that ended with a Tab", isPassword: true, keys: ["b", Qt.Key_Tab, "c", "d"], text: "cd" },
                { tag: "unfinished number", hints: Qt.ImhFormattedNumbersOnly, keys: ["0", ".", Qt.Key_Return, "5"], text: "0.5" }
            ];
        }

        function test_oldTextIsTypedAnew(row) {
            const keyboard = createTemporaryObject(textKeyboard, view, { isPassword: row.isPassword ?? false, inputMethodHints: row.hints ?? Qt.ImhNone, minLength: 8, enteredInputText: "a", visible: true });
            for (const key of row.keys)
                keyClick(key);
            compare(keyboard.inputText, row.text);
        }

        /// Nobody meant a number that lacks a part of what was typed or scanned.
        function test_usbKeyboardTypesWhatTheNumberPadHas_data() {
            return [
                { tag: "digits", typed: "25", isTaken: true },
                { tag: "other keys", typed: "a2.5", isTaken: false },
                { tag: "too many digits", typed: "4006381333931", isTaken: false },
                { tag: "too many zeros", typed: "0007", isTaken: false },
                { tag: "digits after a wrong code was cleared", cleared: "a2", typed: "25", isTaken: true },
                { tag: "digits after a wrong code was erased", cleared: "a2", by: "erase", typed: "25", isTaken: true }
            ];
        }

        function test_usbKeyboardTypesWhatTheNumberPadHas(row) {
            const keyboard = createTemporaryObject(numberKeyboard, view, { visible: true });
            for (const key of row.cleared ?? "")
                keyClick(key);
            press(screen, [row.by ?? "clear"]);
            for (const key of row.typed)
                keyClick(key);
            keyClick(Qt.Key_Return);
            keyClick(Qt.Key_Return);
            // Hidden, it takes no more keys.
            keyClick("7");
            keyClick(Qt.Key_Return);
            compare(keyboard.log, [row.isTaken ? "25, hidden" : "7, hidden"]);
        }

        function test_usbKeyboardMayHaveACommaForThePoint_data() {
            return [
                { tag: "English", language: 0, text: "15" },
                { tag: "German", language: 1, text: "1.5" },
                { tag: "whole numbers", language: 1, hints: Qt.ImhDigitsOnly, text: "15" }
            ];
        }

        function test_usbKeyboardMayHaveACommaForThePoint(row) {
            KQLanguageSupport.currentLanguageIndex = row.language;
            const keyboard = createTemporaryObject(numberKeyboard, view, { inputMethodHints: row.hints ?? Qt.ImhFormattedNumbersOnly, visible: true });
            for (const key of ["1", ",", "5"])
                keyClick(key);
            compare(keyboard.inputText, row.text);
        }

        function test_keyboardLiesOverTheApplicationUntilItsPageGoes() {
            const keyboard = createTemporaryObject(numberKeyboard, view);
            compare(KCSettings.openKeyboard, null);
            keyboard.visible = true;
            compare(KCSettings.openKeyboard, keyboard);
            mouseClick(screen, screen.width - 40, findChild(keyboard, "cancel").y + 10);
            compare(keyboard.log, ["cancelled, hidden"]);

            keyboard.visible = true;
            view.visible = false;
            view.visible = true;
            verify(!keyboard.visible);
            compare(KCSettings.openKeyboard, null);
            compare(keyboard.log, ["cancelled, hidden"]);
        }

        function test_textKeysTypeInEachLanguage() {
            KQLanguageSupport.activeVirtualKbLocales = "en_US,de_DE,zh_CN";
            const keyboard = createTemporaryObject(textKeyboard, view, { visible: true });
            const language = findChild(keyboard, "language");
            const keyHeight = screen.width * 66 / 1024;
            tryVerify(() => language.visible);
            const typed = () => {
                keyboard.clearInputText();
                mouseClick(screen, screen.width * 0.52, screen.height - 3.6 * keyHeight);
                return keyboard.inputText;
            };
            tryVerify(() => typed() === "y");
            mouseClick(language);
            tryVerify(() => typed() === "z");
            mouseClick(language);
            tryVerify(() => typed() === "y");
        }

        function test_heldKeyStaysTheSameLetter_data() {
            return [
                { tag: "e", x: 0.25, row: 3.6, text: "ex" },
                { tag: "e with a shaking hand", x: 0.25, row: 3.6, slide: 0.02, text: "ex" },
                { tag: "e, then to the right", x: 0.25, row: 3.6, slide: 0.1, text: "ëx" },
                { tag: "o, at the right edge", x: 0.85, row: 3.6, slide: 0.02, text: "ox" },
                { tag: "a, at the left edge", x: 0.1, row: 2.6, slide: 0.02, text: "ax" },
                { tag: "e, then taken away by the system", x: 0.25, row: 3.6, isCancelled: true, text: "x" }
            ];
        }

        function test_heldKeyStaysTheSameLetter(row) {
            const keyboard = createTemporaryObject(textKeyboard, view, { visible: true });
            waitForRendering(keyboard);
            const keyHeight = screen.width * 66 / 1024;
            const [x, y] = [row.x * screen.width, screen.height - row.row * keyHeight];
            mousePress(screen, x, y);
            tryVerify(() => findChild(screen, "alternativeKeys").active);
            mouseMove(screen, x + (row.slide ?? 0) * screen.width, y);
            if (row.isCancelled)
                TouchScreen.cancelTouches();
            else
                mouseRelease(screen, x + (row.slide ?? 0) * screen.width, y);
            mouseClick(screen, screen.width * 0.3, screen.height - 1.6 * keyHeight);
            compare(keyboard.inputText, row.text);
        }

        function test_heldBackspaceEndsWhenTheSystemTakesTheFingerAway() {
            const keyboard = createTemporaryObject(textKeyboard, view, { visible: true });
            waitForRendering(keyboard);
            keyboard.setInputText("a".repeat(100));
            mousePress(screen, screen.width * 0.95, screen.height - 1.6 * screen.width * 66 / 1024);
            tryVerify(() => keyboard.inputText.length < 98);
            TouchScreen.cancelTouches();
            const rest = keyboard.inputText;
            wait(100); // longer than between two repetitions
            compare(keyboard.inputText, rest);
        }

        // The keys outlive their page.
        function test_allKeysAreThereAfterAChangeOfLanguage() {
            const before = textKeyboard.createObject(view, { visible: true });
            waitForRendering(before);
            before.destroy();
            KQLanguageSupport.currentLanguageIndex = 1;
            wait(0);
            const keyboard = createTemporaryObject(textKeyboard, view);
            keyboard.visible = true;
            waitForRendering(keyboard);
            const backspace = { x: screen.width * 0.95, y: screen.height - 1.6 * 66 * screen.width / 1024 };
            tryVerify(() => {
                keyboard.setInputText("ab");
                mouseClick(screen, backspace.x, backspace.y);
                return keyboard.inputText === "";
            });
            KQLanguageSupport.currentLanguageIndex = 0;
        }

        function test_onlyAddressesAreEntered_data() {
            return [
                { tag: "192.168.1.10", address: "192.168.1.10" },
                { tag: "0.0.0.0", address: "0.0.0.0" },
                { tag: "192.168.1", address: "" },
                { tag: "192.168.1.", address: "" },
                { tag: "192.168.1.256", address: "" },
                { tag: "1.2.3.4.5", address: "" },
                { tag: "1.2.3.4.", address: "" },
                { tag: "1..3.4", address: "" }
            ];
        }

        function test_onlyAddressesAreEntered(row) {
            const keyboard = createTemporaryObject(addressKeyboard, view, { ipAddressInitial: row.tag });
            keyboard.visible = true;
            press(screen, ["enter"]);
            compare(keyboard.address, row.address);
        }
    }

    property int bound: 1
}
