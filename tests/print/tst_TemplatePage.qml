import QtQuick
import QtTest
import KCControls
import KCSupport
import KQPopupMessage
import Print
import "../support"

TestScreen {
    id: screen

    Component {
        id: templatePage

        TemplatePage {}
    }

    Component {
        id: queuePage

        QueuePage {}
    }

    SignalSpy {
        id: printed

        target: KQStoredPrintJobsManager
        signalName: "printJobAdded"
    }

    PageTest {
        id: test

        name: "TemplatePage"

        readonly property string preview: "/PrintingPreferences/ForcePrintPreviewToggle"
        property var page
        property var fields

        function prepare() {
            KQFeatures.present = [KCFeatures.spooledPrintManager, KCFeatures.importAndPrintTWKFiles];
            page = createTemporaryObject(templatePage, screen);
            page.show("Boxes", Qt.resolvedUrl("template.twk").toString().slice("file://".length));
            fields = findChild(page, "fields");
            printed.clear();
        }

        function cleanup() {
            if (KQMessagePresenter.activeMessage)
                answer(KQMessagePresenter.oKButton());
        }

        function type(text) {
            for (const character of text)
                keyClick(character === "\b" ? Qt.Key_Backspace : character);
        }

        /// A scanner types, and ends with Enter.
        function scan(code) {
            type(code);
            keyClick(Qt.Key_Return);
        }

        function shownTexts() {
            return Array.from(fields.children, field => field.input.shownText);
        }

        /// Customer, article, box and copies; the logo cannot be filled in.
        function fillIn() {
            type("Smith");
            keyClick(Qt.Key_Return);
            type("5901234123457");
            keyClick(Qt.Key_Tab);
            keyClick(Qt.Key_Down);
            keyClick(Qt.Key_Down);
            keyClick(Qt.Key_Return);
            type("3");
        }

        function test_tenLabelsInARowWithoutATap_data() {
            return [
                { tag: "at once", isChosen: false, preview: false },
                { tag: "after a look", isChosen: true, preview: true },
                { tag: "where nobody can choose", isChosen: true, lacks: KCFeatures.importAndPrintTWKFiles, preview: false }
            ];
        }

        function test_tenLabelsInARowWithoutATap(row) {
            KQFeatures.present = KQFeatures.present.filter(feature => feature !== row.lacks);
            Printer.set(preview, row.isChosen);
            for (let label = 1; label <= 10; ++label) {
                fillIn();
                compare(shownTexts(), ["Smith", "", "5901234123457", "4006381333931", "3"]);
                compare(fields.numCopies, 3);
                keyClick(Qt.Key_Return);
                if (row.preview) {
                    verify(findText(page, "Number of copies: 3"));
                    keyClick(Qt.Key_Return);
                }
                compare(printed.count, label);
                compare(shownTexts(), ["", "", "", "Box", ""]);
                compare(fields.numCopies, 2);
            }
        }

        /// Who scans does not look up, and the label that shows may be wrong.
        function test_onlyAnEnterAlonePrintsWhatThePreviewShows() {
            Printer.set(preview, true);
            fillIn();
            keyClick(Qt.Key_Return);
            scan("Jones");
            keyClick(Qt.Key_Tab);
            KQMessagePresenter.addMessageToQueue(message);
            keyClick(Qt.Key_Return);
            answer(KQMessagePresenter.oKButton());
            compare([page.showsPreview, printed.count], [true, 0]);
            keyClick(Qt.Key_Return);
            compare([page.showsPreview, printed.count, shownTexts()[0]], [false, 1, ""]);
        }

        /// It would type into the next label.
        function test_secondTouchOnPrintMeetsNoKey() {
            Printer.set(preview, true);
            fillIn();
            keyClick(Qt.Key_Return);
            const button = findChild(page, "print");
            const lowest = button.mapToItem(screen, 0, button.height).y;
            touch(button);
            const keys = findChild(page, "keypad");
            verify(keys.visible && keys.height > 0);
            verify(keys.mapToItem(screen, 0, 0).y > lowest);
        }

        /// The file brings sample texts, and none of them may print for a field that was left out.
        function test_firstLabelBeginsAsEmptyAsTheNext() {
            Printer.set(preview, false);
            const first = grabImage(page);
            for (let field = 0; field < 4; ++field)
                keyClick(Qt.Key_Return);
            compare(printed.count, 1);
            verify(grabImage(page).equals(first));
        }

        function test_barcodeRefusesWhatItCannotHold_data() {
            return [{ tag: "Enter", key: Qt.Key_Return }, { tag: "Tab", key: Qt.Key_Tab }, { tag: "Shift+Tab", key: Qt.Key_Backtab }];
        }

        function test_barcodeRefusesWhatItCannotHold(row) {
            if (row.key === Qt.Key_Backtab)
                page.handleBack();
            keyClick(Qt.Key_Return);
            type("Smith");
            tryVerify(() => !fields.children[2].input.isValidBarcode);
            keyClick(row.key);
            compare(KQMessagePresenter.title, "Invalid Barcode Data");
            type("7");
            compare(fields.curFocusIndex, 2);
            compare(shownTexts()[2], "Smith");
            // The first only ends what was scanned.
            keyClick(Qt.Key_Return);
            verify(KQMessagePresenter.activeMessage);
            keyClick(Qt.Key_Return);
            verify(!KQMessagePresenter.activeMessage);
            // The keys are back, if they were up.
            compare(findChild(page, "keypad").visible, row.key !== Qt.Key_Backtab);
            scan("5901234123457");
            compare(fields.curFocusIndex, 3);
            compare(shownTexts()[2], "5901234123457");
        }

        function test_keysPrintNothingOnceThePageHasClosed() {
            Printer.set(preview, true);
            fillIn();
            keyClick(Qt.Key_Return);
            verify(page.showsPreview);
            page.close();
            keyClick(Qt.Key_Return);
            compare(printed.count, 0);
        }

        function test_pickListTakesNoAnswerThatItsBarcodeCannotHold() {
            keyClick(Qt.Key_Return);
            keyClick(Qt.Key_Return);
            const list = fields.children[3].input;
            mouseClick(list);
            touchText(screen, "Red");
            compare(KQMessagePresenter.title, "Invalid Barcode Data");
            compare(list.shownText, "Box");
            answer(KQMessagePresenter.oKButton());

            // By keys the popup comes with the release.
            for (let step = 0; step < 5; ++step)
                keyClick(Qt.Key_Down);
            keyPress(Qt.Key_Return);
            verify(!KQMessagePresenter.activeMessage);
            keyRelease(Qt.Key_Return);
            compare(KQMessagePresenter.title, "Invalid Barcode Data");
            keyClick(Qt.Key_Return);

            for (const goOn of [() => keyClick(Qt.Key_Return), () => mouseClick(fields.children[0].input)]) {
                type("Red");
                goOn();
                compare(KQMessagePresenter.title, "Invalid Barcode Data");
                compare([fields.curFocusIndex, list.shownText], [3, "Box"]);
                answer(KQMessagePresenter.oKButton());
            }

            mouseClick(list);
            touchText(screen, "4006381333931");
            compare(fields.curFocusIndex, 4);
            mouseClick(list);
            touchText(screen, "Box");
            compare(list.shownText, "Box");
        }

        function test_pickListTakesOnlyItsAnswers() {
            fields.updateFieldFocus(3);
            scan("4006381333932");
            compare(KQMessagePresenter.title, "Not in the list");
            compare([fields.curFocusIndex, shownTexts()[3]], [3, "Box"]);
        }

        function test_longTextsDifferByTheirEnd_data() {
            return [{ tag: "question", field: 0, shown: "placeholderText" }, { tag: "picked answer", field: 3, shown: "shownText" }];
        }

        function test_longTextsDifferByTheirEnd(row) {
            page.handleBack(); // closes the keys, which lie over the list
            const { input } = fields.children[row.field];
            const pictures = [1, 2].map(end => {
                input[row.shown] = "Sheet steel ".repeat(5) + end;
                return pictureOf(input);
            });
            verify(!pictures[0].equals(pictures[1]));
        }

        function test_typingGoesOnAfterALookAtTheQueue() {
            type("Smi");
            createTemporaryObject(queuePage, screen).close();
            type("th");
            compare(shownTexts()[0], "Smith");
        }

        KQPopupMessage {
            id: message

            buttonType: KQMessagePresenter.oKButton()
        }

        function test_messageCutsNoScan_data() {
            return [{ tag: "text", field: 0, text: "Smith" }, { tag: "pick list", field: 3, text: "4006381333931" }];
        }

        function test_messageCutsNoScan(row) {
            fields.updateFieldFocus(row.field);
            type(row.text.slice(0, 3));
            KQMessagePresenter.addMessageToQueue(message);
            // The host lets go of what is held.
            screen.enabled = false;
            screen.enabled = true;
            scan(row.text.slice(3));
            verify(fields.curFocusIndex > row.field);
            compare(shownTexts()[row.field], row.text);
        }

        /// Who touches another field has not confirmed the text, but sees it there.
        function test_touchedFieldKeepsTheTextOfTheLast() {
            const label = findChild(page, "EditorSurface");
            const before = pictureOf(label);
            type("Smith");
            verify(pictureOf(label).equals(before));
            mouseClick(fields.children[2].input);
            compare(fields.curFocusIndex, 2);
            verify(!pictureOf(label).equals(before));
        }

        function test_touchedFieldKeepsTheAnswerOfAPickList_data() {
            return [{ tag: "typed at once", opensList: false }, { tag: "typed into the open list", opensList: true }];
        }

        /// Some scanners send no Enter.
        function test_touchedFieldKeepsTheAnswerOfAPickList(row) {
            const label = findChild(page, "EditorSurface");
            const before = pictureOf(label);
            fields.updateFieldFocus(3);
            if (row.opensList)
                mouseClick(fields.children[3].input);
            type("4006381333931");
            if (row.opensList)
                mouseClick(screen, screen.width - 20, 20);
            mouseClick(fields.children[0].input);
            compare([fields.curFocusIndex, shownTexts()[3]], [0, "4006381333931"]);
            verify(!pictureOf(label).equals(before));
        }

        /// However often a glove taps.
        function test_touchedTextIsReplaced() {
            scan("Smith");
            const {input} = fields.children[0];
            for (let tap = 0; tap < 3; ++tap)
                mouseClick(input);
            type("Jones");
            compare(shownTexts()[0], "Jones");
        }

        function test_heldFingerPutsTheCursor_data() {
            return [{ tag: "in the middle", text: "M8x40 zinc", place: 5 }, { tag: "at the end of a long text", text: "Hydraulic pump with seal kit ".repeat(4), place: 116 }];
        }

        function test_heldFingerPutsTheCursor(row) {
            const {input} = fields.children[0];
            scan(row.text);
            mouseClick(input);
            const x = Math.min(input.leftPadding + input.positionToRectangle(row.place).x, input.width - input.rightPadding - 1);
            mousePress(input, x, input.height / 2);
            tryCompare(input, "selectedText", "");
            mouseRelease(input, x, input.height / 2);
            compare(input.cursorPosition, row.place);
        }

        /// A finger on the number would stand between its digits, and what comes next would make it thousands.
        function test_touchedCopiesAreTypedAnew_data() {
            return [{ tag: "at once", typed: "30" }, { tag: "after Backspace", typed: "\b\b30" }];
        }

        function test_touchedCopiesAreTypedAnew(row) {
            fillIn();
            type("\b20");
            const {input} = fields.children[4];
            mouseClick(input, input.leftPadding + input.positionToRectangle(1).x, input.height / 2);
            type(row.typed);
            compare(fields.numCopies, 30);
        }

        function test_textTypedAnewBeginsWithACapitalToo() {
            const keypad = findChild(page, "keypad");
            for (const letter of ["S", "m"])
                touchText(keypad, letter);
            for (const field of [2, 0])
                mouseClick(fields.children[field].input);
            touchText(keypad, "J");
            compare(shownTexts()[0], "J");
        }

        /// What is typed goes into the field with the focus.
        function test_onlyTheFieldWithTheFocusOffersTheKeys() {
            scan("Smith");
            compare(Array.from(fields.children, field => findChild(field, "keyboard").visible), [false, false, true, false, false]);
        }

        function test_labelThatCannotPrintKeepsItsTexts_data() {
            return [{ tag: "at once", preview: false }, { tag: "after a look", preview: true }];
        }

        function test_labelThatCannotPrintKeepsItsTexts(row) {
            Printer.set(preview, row.preview);
            // No label has this number.
            page.show("Lot", Printer.write("/lot.twk", `{"Options":"UseRange=true;PrintRange=9","Part":{"Width":1,"Height":1},
                "Prompts":[{"Text":"Article","Type":"text"},{"Text":"Lot","Type":"text"}],"Labels":[{"Items":[
                {"Type":"Text","Prompt":1},{"Type":"Text","Prompt":2}]}]}`));
            scan("K7");
            scan("26-118");
            if (row.preview)
                keyClick(Qt.Key_Return);
            compare(KQMessagePresenter.title, "Cannot print this label");
            scan("M4");
            keyClick(Qt.Key_Return);
            verify(!KQMessagePresenter.activeMessage);
            compare([printed.count, fields.curFocusIndex, page.showsPreview, shownTexts()], [0, 1, false, ["K7", "26-118"]]);
            tryVerify(() => findChild(page, "keypad").visible);
        }

        /// An application may fill in texts without the fields.
        function test_labelDoesNotPrintWithoutItsBarcode() {
            KQDesignInstance.setTemplateItemValue(3, "59012");
            const folder = KQStoredPrintJobsManager.getInternalJobProcessingTempFolder() + "/";
            compare(KQPrintProcessorInstance.setupTemplateDirectoryAndDataForPrint(folder, 1), "");
            Printer.set(preview, false);
            fillIn();
            KQDesignInstance.setTemplateItemValue(3, "59012");
            keyClick(Qt.Key_Return);
            compare([KQMessagePresenter.title, KQMessagePresenter.message], ["Cannot print this label", "A barcode cannot hold its text."]);
        }

        function test_fieldsScrollUnderTheFinger_data() {
            return [{ tag: "keys up", hidesKeys: false }, { tag: "keys hidden", hidesKeys: true }];
        }

        function test_fieldsScrollUnderTheFinger(row) {
            const prompts = Array(12).fill('{"Text":"Name","Type":"text"}');
            page.show("Long", Printer.write("/long.twk", `{"Part":{"Width":1,"Height":1},"Prompts":[${prompts}],"Labels":[{}]}`));
            if (row.hidesKeys)
                page.handleBack();
            const area = fields.parent.parent;
            const finger = touchEvent(screen);
            const { x, y } = fields.children[1].input.mapToItem(screen, 50, 20);
            finger.press(0, screen, x, y).commit();
            for (let way = 10; way <= 60; way += 10) {
                finger.move(0, screen, x, y - way).commit();
                wait(5);
            }
            finger.release(0, screen, x, y - 60).commit();
            verify(area.contentY > 0);
            compare([fields.curFocusIndex, findChild(page, "keypad").visible], [0, !row.hidesKeys]);
        }

        /// Who taps twice would fill in the one above.
        function test_touchedFieldStaysUnderTheFinger() {
            for (let field = 0; field < 3; ++field)
                keyClick(Qt.Key_Return);
            const area = fields.parent.parent;
            const place = area.contentY;
            verify(place > 0);
            mouseClick(fields.children[2].input);
            compare([fields.curFocusIndex, area.contentY], [2, place]);
        }

        function test_lockedCopiesAreNotAskedFor() {
            page.show("Locked", Printer.write("/locked.twk", `{"Options":"PrintCopies=2;LockPrintCopies=true","AsksForCopies":true,
                "Part":{"Width":1,"Height":1},"Prompts":[{"Text":"Article","Type":"text"}],"Labels":[{}]}`));
            compare([fields.children.length, fields.numCopies], [1, 2]);
        }

        /// A page that keeps the samples of the next one does not reset it.
        function test_copiesEndWithTheirTemplate() {
            fields.setNumberOfCopies(5);
            fields.deleteAllFields();
            compare(fields.numCopies, 0);
        }

        function test_copiesAreANumber_data() {
            return [
                { tag: "five digits", typed: "12345", copies: 1234 },
                { tag: "zero first", typed: "01", copies: 1 },
                { tag: "letters", typed: "a2b", copies: 2 },
                { tag: "taken back", typed: "7\b", copies: 2 }
            ];
        }

        function test_copiesAreANumber(row) {
            for (let field = 0; field < 3; ++field)
                keyClick(Qt.Key_Return);
            compare(fields.curFocusIndex, 4);
            type(row.typed);
            compare(fields.numCopies, row.copies);
        }

        function test_copiesRefuseWhatIsNoNumberOfThem_data() {
            return [{ tag: "barcode", typed: "5901234123457" }, { tag: "letters", typed: "LOT-77" }, { tag: "zero", typed: "0" }];
        }

        /// A part of a barcode would make thousands of labels.
        function test_copiesRefuseWhatIsNoNumberOfThem(row) {
            Printer.set(preview, false);
            fields.updateFieldFocus(4);
            for (const goOn of [() => keyClick(Qt.Key_Return), () => fields.updateFieldFocus(0)]) {
                type(row.typed);
                goOn();
                compare(KQMessagePresenter.title, "Invalid Number of Copies");
                answer(KQMessagePresenter.oKButton());
                compare([printed.count, fields.curFocusIndex, shownTexts()[4], fields.numCopies], [0, 4, "", 2]);
            }
            type("7\b5");
            keyClick(Qt.Key_Return);
            compare(printed.count, 1);
        }

        function test_enterPassesAClosedListAsAnyField() {
            const keypad = findChild(page, "keypad");
            keyClick(Qt.Key_Return);
            keyClick(Qt.Key_Return);
            compare(fields.curFocusIndex, 3);
            verify(!keypad.visible);
            keyClick(Qt.Key_Return);
            compare(fields.curFocusIndex, 4);
            verify(keypad.visible);
        }

        function test_templateWithoutFieldsPrints_data() {
            return [{ tag: "no prompt", prompts: "" }, { tag: "only a picture", prompts: '{"Text":"Logo","Type":"image"}' }];
        }

        function test_templateWithoutFieldsPrints(row) {
            page.show("Logo", Printer.write("/logo.twk", `{"Part":{"Width":1,"Height":1},"Prompts":[${row.prompts}],"Labels":[{}]}`));
            keyClick(Qt.Key_Return);
            compare([printed.count, page.visible], [1, false]);
        }

        function test_backClosesTheListThenTheKeysThenLeaves() {
            keyClick(Qt.Key_Return);
            keyClick(Qt.Key_Return);
            const list = fields.children[3].input;
            mouseClick(list);
            verify(list.isOpen);
            mouseClick(screen, screen.width - 20, 20);
            verify(!list.isOpen);
            mouseClick(list);
            page.handleBack();
            verify(!list.isOpen && page.visible);
            mouseClick(fields.children[0].input);
            type("Smi");
            page.handleBack();
            verify(page.visible);
            type("th");
            compare(shownTexts()[0], "Smith");
            page.handleBack();
            verify(!page.visible);
            verify(!KQPrintAppInterface.templateMainActive);
        }

        /// Steps for new labels come over the page, and each message for a moment.
        function test_openListIsHiddenWhileItsPageIsOff() {
            keyClick(Qt.Key_Return);
            keyClick(Qt.Key_Return);
            keyClick(Qt.Key_Down);
            tryVerify(() => findText(screen, "Red"));
            page.enabled = false;
            verify(!findText(screen, "Red"));
            page.enabled = true;
            verify(findText(screen, "Red"));
        }

        function test_damagedTemplateIsRefused() {
            page.close();
            page.visible = true;
            page.show("Broken", Qt.resolvedUrl("tst_TemplatePage.qml").toString().slice("file://".length));
            compare(KQMessagePresenter.title, "Cannot open this template");
            verify(!page.visible);
        }

        function test_templateWithoutItsFontIsRefused() {
            const file = Printer.write("/foreign.twk", `{"Part":{"Width":1,"Height":1},"Labels":[{"Items":[
                {"Type":"Text","Text":"A","Font":"Nowhere Sans"}]}]}`);
            page.show("Foreign", file);
            compare([KQStoredPrintJobsManager.twxJobProcessingUserError, page.visible], [KCEnums.jobFontsMissing, false]);
            // Nor does an application print it, which needs no page.
            KQDesignInstance.open(file);
            const folder = KQStoredPrintJobsManager.getInternalJobProcessingTempFolder() + "/";
            compare(KQPrintProcessorInstance.setupTemplateDirectoryAndDataForPrint(folder, 1), "");
        }
    }
}
