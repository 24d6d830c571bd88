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

    SignalSpy {
        id: failed

        target: KQPrintProcessorInstance
        signalName: "templateFailed"
    }

    PageTest {
        id: test

        name: "TemplatePage"

        readonly property string preview: "/PrintingPreferences/ForcePrintPreviewToggle"
        property var page
        property var fields

        function prepare() {
            KQFeatures.present = [KCFeatures.spooledPrintManager];
            page = createTemporaryObject(templatePage, screen);
            page.show("Boxes", Qt.resolvedUrl("template.twk").toString().slice("file://".length));
            fields = findChild(page, "fields");
            printed.clear();
        }

        function cleanup() {
            // Else the next test counts this one's labels.
            printedLabels();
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

        function printedLabels() {
            tryVerify(() => !KQPrintProcessorInstance.isDrawingJobs);
            return printed.count;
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

        function test_designOfAnotherApplicationIsNotFilledIn() {
            scan("Smith");
            KQDesignInstance.open(Qt.resolvedUrl("../labelpages/rows.twx").toString().slice("file://".length));
            verify(!page.visible);
            compare(KQMessagePresenter.title, "Fill in your label again");
        }

        function test_tenLabelsInARowWithoutATap_data() {
            return [{ tag: "at once", preview: false }, { tag: "after a look", preview: true }];
        }

        function test_tenLabelsInARowWithoutATap(row) {
            Printer.set(preview, row.preview);
            for (let label = 1; label <= 10; ++label) {
                fillIn();
                compare(shownTexts(), ["Smith", "", "5901234123457", "4006381333931", "3"]);
                compare(fields.numCopies, 3);
                keyClick(Qt.Key_Return);
                if (row.preview) {
                    verify(findText(page, "Number of copies: 3"));
                    keyClick(Qt.Key_Return);
                }
                compare(printedLabels(), label);
                compare(shownTexts(), ["", "", "", "Box", ""]);
                compare(fields.numCopies, 2);
            }
        }

        /// Each first scan also prints the label before it.
        function test_scannerNeedsNoHandForThePreview() {
            Printer.set(preview, true);
            for (let label = 1; label <= 3; ++label) {
                scan(`Smith ${label}`);
                compare(printedLabels(), label - 1);
                scan("5901234123457");
                scan("4006381333931");
                compare(shownTexts(), [`Smith ${label}`, "", "5901234123457", "4006381333931", ""]);
                keyClick(Qt.Key_Return);
                verify(!fields.visible);
            }
            // Its text is there too when a finger prints.
            type("Jones");
            touch(findChild(page, "print"));
            compare(printedLabels(), 3);
            compare([fields.curFocusIndex, shownTexts()[0]], [0, "Jones"]);
        }

        function test_codeBehindBackIsForTheLabelThatWasRefused_data() {
            return [
                { tag: "copies as they were", copies: "", labels: 0, keptCopies: "3" },
                { tag: "other copies", copies: "5", labels: 1, keptCopies: "" }
            ];
        }

        function test_codeBehindBackIsForTheLabelThatWasRefused(row) {
            Printer.set(preview, true);
            fillIn();
            keyClick(Qt.Key_Return);
            page.handleBack();
            type(row.copies);
            wait(300); // No scanner goes on so late.
            scan("Jones");
            compare(printedLabels(), row.labels);
            compare([fields.curFocusIndex, shownTexts()], [2, ["Jones", "", "", "Box", row.keptCopies]]);
            // The next code behind it is the next label's again.
            scan("5901234123457");
            keyClick(Qt.Key_Return);
            scan("Miller");
            compare(printedLabels(), row.labels + 1);
        }

        /// A page that fills in fields itself ends its labels so.
        function test_refusedLabelPrintsOnceItIsCorrected() {
            fillIn();
            fields.refuseLabel();
            fields.endLabel();
            compare(printedLabels(), 1);
        }

        function test_textOfThePageTakesNoScan() {
            const lot = fields.children[0];
            lot.isSupported = false;
            fields.resetTemplate(false);
            lot.setTemplateFieldText("Lot 5", false, true, true);
            touch(lot.input);
            verify(!fields.isFilledIn());
            scan("5901234123457");
            compare(shownTexts(), ["Lot 5", "", "5901234123457", "Box", ""]);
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
            compare(printedLabels(), 1);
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
            verify(!fields.children[2].input.isValidBarcode);
            keyClick(row.key);
            compare(KQMessagePresenter.title, "Invalid Barcode Data");
            type("7");
            compare(fields.curFocusIndex, 2);
            compare(shownTexts()[2], "Smith");
            keyClick(Qt.Key_Return);
            verify(!KQMessagePresenter.activeMessage);
            // The keys are back, if they were up.
            compare(findChild(page, "keypad").visible, row.key !== Qt.Key_Backtab);
            scan("5901234123457");
            compare(fields.curFocusIndex, 3);
            compare(shownTexts()[2], "5901234123457");
        }

        /// A template with a single barcode.
        function showCode() {
            page.show("Code", Printer.write("/code.twk", `{"Part":{"Width":1,"Height":1},"Prompts":[{"Text":"Article","Type":"barcode"}],"Labels":[{"Items":[
                {"Type":"Barcode","Width":0.9,"Height":0.2,"Symbology":"EAN-13","Prompt":1}]}]}`));
        }

        function test_nextScanReplacesTheOnlyTextThatWasRefused_data() {
            return [{ tag: "seen", isCovered: false }, { tag: "below another message", isCovered: true }];
        }

        /// It is that code again, or the next label's.
        function test_nextScanReplacesTheOnlyTextThatWasRefused(row) {
            Printer.set(preview, false);
            showCode();
            if (row.isCovered)
                KQMessagePresenter.addMessageToQueue(message);
            scan("59012");
            scan("5901234123457");
            compare(printedLabels(), 1);
            if (row.isCovered)
                answer(KQMessagePresenter.oKButton());
            // Nobody has read it yet.
            compare(KQMessagePresenter.activeMessage, row.isCovered);
        }

        function test_keysComeBackBehindACodeThatWasRefusedInThePreview() {
            Printer.set(preview, true);
            showCode();
            scan("5901234123457");
            verify(page.showsPreview);
            scan("59012");
            compare(KQMessagePresenter.title, "Invalid Barcode Data");
            answer(KQMessagePresenter.oKButton());
            verify(findChild(page, "keypad").visible);
        }

        function test_scanPrintsNothingOnceThePageHasClosed() {
            Printer.set(preview, true);
            showCode();
            scan("5901234123457");
            verify(page.showsPreview);
            KQDesignInstance.open(Qt.resolvedUrl("../labelpages/rows.twx").toString().slice("file://".length));
            verify(!page.visible);
            scan("4006381333931");
            compare(printedLabels(), 0);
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

            // By keys the popup comes with the release, which would else answer it.
            for (let step = 0; step < 5; ++step)
                keyClick(Qt.Key_Down);
            keyPress(Qt.Key_Return);
            verify(!KQMessagePresenter.activeMessage);
            keyRelease(Qt.Key_Return);
            compare(KQMessagePresenter.title, "Invalid Barcode Data");
            keyClick(Qt.Key_Return);

            for (const code of ["4006381333932", "Red"]) {
                scan(code);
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

        function test_messageCutsNoScanForAPickList() {
            keyClick(Qt.Key_Return);
            keyClick(Qt.Key_Return);
            type("40063813");
            KQMessagePresenter.addMessageToQueue(message);
            // The host lets go of what is held.
            screen.enabled = false;
            screen.enabled = true;
            scan("33931");
            compare([fields.curFocusIndex, shownTexts()[3]], [4, "4006381333931"]);
        }

        /// Who touches another field has not confirmed the text, but sees it there.
        function test_touchedFieldKeepsTheTextOfTheLast_data() {
            return [{ tag: "keys up", hidesKeys: false }, { tag: "keys hidden", hidesKeys: true }];
        }

        function test_touchedFieldKeepsTheTextOfTheLast(row) {
            const label = findChild(page, "EditorSurface");
            // The label changes its size with the keys.
            const look = () => {
                if (row.hidesKeys && findChild(page, "keypad").visible)
                    page.handleBack();
                return pictureOf(label);
            };
            const before = look();
            type("Smith");
            verify(look().equals(before));
            mouseClick(fields.children[2].input);
            compare(fields.curFocusIndex, 2);
            verify(!look().equals(before));
            mouseClick(fields.children[0].input);
            compare(fields.curFocusIndex, 0);
            // Gloves tap twice or more, and the next scan has to take the place of the text.
            for (let tap = 0; tap < 2; ++tap) {
                wait(270);
                mouseClick(fields.children[0].input);
            }
            compare(fields.children[0].input.selectedText, "Smith");
            wait(550);
            mouseClick(fields.children[0].input);
            type("s");
            compare(shownTexts()[0], "Smiths");
            // A tap also means a field that has got the focus by itself.
            fields.focusOnPreviousField(2);
            mouseClick(fields.children[0].input);
            compare(fields.children[0].input.selectedText, "Smiths");
        }

        /// Some scanners send no Enter, and a list hides the keys that have one.
        function test_touchedFieldKeepsTheTypedAnswerOfTheLast() {
            const article = fields.children[2];
            const box = fields.children[3];
            keyClick(Qt.Key_Return);
            keyClick(Qt.Key_Return);
            type("Red");
            mouseClick(article.input);
            compare([fields.curFocusIndex, KQMessagePresenter.title], [3, "Invalid Barcode Data"]);
            answer(KQMessagePresenter.oKButton());
            type("4006381333931");
            mouseClick(article.input);
            compare([fields.curFocusIndex, box.input.shownText, box.input.isAnswered], [2, "4006381333931", true]);
        }

        /// A finger that chooses the field opens its list, and closes that to go on.
        function test_listKeepsTheTypedAnswerAsItCloses_data() {
            return [
                { tag: "typed into the open list", isOpenFirst: true, isBack: false },
                { tag: "typed before", isOpenFirst: false, isBack: false },
                { tag: "closed by Back", isOpenFirst: true, isBack: true }
            ];
        }

        function test_listKeepsTheTypedAnswerAsItCloses({isOpenFirst, isBack}) {
            keyClick(Qt.Key_Return);
            keyClick(Qt.Key_Return);
            const list = fields.children[3].input;
            if (isOpenFirst)
                mouseClick(list);
            type("4006381333931");
            if (!isOpenFirst)
                mouseClick(list);
            verify(list.isOpen);
            if (isBack)
                page.handleBack();
            else
                mouseClick(screen, screen.width - 20, 20);
            compare([list.isOpen, list.shownText, list.isAnswered], [false, "4006381333931", true]);
        }

        function test_cursorGoesWhereTheFingerTouches() {
            const {input} = fields.children[0];
            scan("M8x40 zinc");
            mouseClick(input);
            wait(550);
            mouseClick(input, input.leftPadding + input.positionToRectangle(5).x, input.height / 2);
            compare(input.cursorPosition, 5);
        }

        function test_fingerGetsToBothEndsOfALongText() {
            const {input} = fields.children[0];
            type("Hydrolic pump with flange and seal kit ".repeat(3));
            for (const [x, end] of [[input.leftPadding, 0], [input.width - input.rightPadding - 1, input.length]]) {
                for (let tap = 0; tap < 30 && input.cursorPosition !== end; ++tap)
                    mouseClick(input, x, input.height / 2);
                compare(input.cursorPosition, end);
            }
        }

        /// Who corrects it comes there a second time.
        function test_endOfALongTextStaysUnderTheFinger() {
            const {input} = fields.children[0];
            type("Hydrolic pump with flange and seal kit ".repeat(3));
            for (const field of [fields.children[2].input, input, input]) {
                mouseClick(field, field.width - field.rightPadding - 1, field.height / 2);
                wait(550);
            }
            compare(input.cursorPosition, input.length);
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

        function test_scanReplacesTheOldTextWhereverTheCursorStands() {
            const {input} = fields.children[0];
            scan("Smith");
            for (const code of ["Jones", "XL"]) {
                mouseClick(input);
                wait(550);
                mouseClick(input);
                compare(input.selectedText, "");
                scan(code);
                compare(shownTexts()[0], code);
            }
            // It goes on behind what has been typed.
            mouseClick(input);
            type("LOT-");
            wait(300);
            scan("4711");
            compare(shownTexts()[0], "LOT-4711");
            // What a finger has typed wrong is old as well, once it chooses the field again.
            mouseClick(input);
            type("O");
            wait(550);
            mouseClick(input);
            scan("4712");
            compare(shownTexts()[0], "4712");
            // Who has begun to correct it by hand gives that up.
            mouseClick(input);
            input.cursorPosition = 2;
            type("\b");
            wait(300);
            scan("4713");
            compare(shownTexts()[0], "4713");
            // Also where the code begins like what is left behind the cursor.
            mouseClick(input);
            input.cursorPosition = 3;
            type("\b");
            wait(300);
            scan("3714");
            compare(shownTexts()[0], "3714");
            // And at its end, with or without a new letter.
            for (const correction of ["\b\b", "\b7"]) {
                mouseClick(input);
                input.cursorPosition = 4;
                type(correction);
                wait(300);
                scan("4715");
                compare(shownTexts()[0], "4715");
            }
            // A scanner without Enter leaves that to the finger, which may also go on in another field.
            for (const [code, goOn] of [["4716", () => keyClick(Qt.Key_Return)], ["4717", () => mouseClick(fields.children[2].input)]]) {
                mouseClick(input);
                input.cursorPosition = 4;
                type("\b\b");
                wait(300);
                type(code);
                wait(300);
                goOn();
                compare(shownTexts()[0], code);
            }
            // What is left of a code that a finger takes back is old as well, but not what was typed before it.
            // That may be corrected too, once the code is gone.
            for (const [typed, correction, kept] of [["", "\b\b", ""], ["LT", "\b\b", "LT"], ["ROHR55-", "\b\b", "ROHR55-"], ["LT", "\b\b\b\b\b\b\bX", "LX"]]) {
                mouseClick(input);
                for (const part of [...typed, "ROHR55", correction]) {
                    type(part);
                    wait(300);
                }
                scan("4717");
                compare(shownTexts()[0], kept + "4717");
            }
            // Who touches the field behind such a code has finished with it: Enter keeps what shows, another code replaces it.
            for (const [next, shown] of [["", "LOT-4718"], ["4719", "4719"]]) {
                mouseClick(input);
                type("LOT");
                wait(35);
                type("-");
                wait(300);
                type("4718");
                wait(300);
                mouseClick(input);
                type(next);
                wait(300);
                keyClick(Qt.Key_Return);
                compare(shownTexts()[0], shown);
            }
            // A last letter that is typed anew is no code, however soon its Enter comes.
            mouseClick(input);
            input.cursorPosition = 4;
            type("\b");
            wait(300);
            type("8");
            wait(35);
            keyClick(Qt.Key_Return);
            compare(shownTexts()[0], "4718");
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

        function test_heldKeyIsNoCode_data() {
            return [
                { tag: "Delete", place: 0, typed: "", key: Qt.Key_Delete, text: "\x7f", shown: "4711" },
                { tag: "digit", place: 8, typed: "", key: Qt.Key_0, text: "0", shown: "OLD-47110000" },
                { tag: "equal digits of a scanner", place: 8, typed: "47", key: Qt.Key_0, text: "0", shown: "470000" }
            ];
        }

        /// It repeats as fast as a scanner types.
        function test_heldKeyIsNoCode(row) {
            const {input} = fields.children[0];
            scan("OLD-4711");
            mouseClick(input);
            input.cursorPosition = row.place;
            type(row.typed);
            TouchScreen.repeatKey(row.key, row.text, 4);
            keyClick(Qt.Key_Return);
            compare(shownTexts()[0], row.shown);
        }

        function test_textsOfThePageAreKeptByEnterAndReplacedByAScan() {
            const fillIn = (field, text) => fields.children[field].setTemplateFieldText(text, false, true, true);
            fillIn(0, "Smith");
            fillIn(3, "4006381333931");
            scan("Jones");
            keyClick(Qt.Key_Return);
            keyClick(Qt.Key_Return);
            compare([fields.curFocusIndex, shownTexts()[0], shownTexts()[3]], [4, "Jones", "4006381333931"]);
        }

        /// A template that cannot print: no label has this number. What it tells then has the label's texts.
        function showLot() {
            page.show("Lot", Printer.write("/lot.twk", `{"Options":"UseRange=true;PrintRange=9","Part":{"Width":1,"Height":1},
                "Prompts":[{"Text":"Article","Type":"text"},{"Text":"Lot","Type":"text"}],"Labels":[{"Items":[
                {"Type":"Text","Prompt":1},{"Type":"Text","Prompt":2}]}]}`));
            failed.clear();
        }

        /// A page with a button for it ends its labels so.
        function test_labelHasTheTextThatShowsAlsoWithoutEnter() {
            showLot();
            scan("K7");
            type("26-118");
            fields.endLabel();
            tryCompare(failed, "count", 1);
            compare(failed.signalArguments[0][0], "K7, 26-118");
        }

        function test_answerWithoutEnterMakesALabel() {
            fields.updateFieldFocus(3);
            type("4006381333931");
            fields.endLabel();
            compare(printedLabels(), 1);
        }

        /// What is typed goes into the field with the focus.
        function test_onlyTheFieldWithTheFocusOffersTheKeys() {
            scan("Smith");
            fields.endLabel();
            compare(Array.from(fields.children, field => findChild(field, "keyboard").visible), [true, false, false, false, false]);
        }

        /// Else each label behind it would get texts of two.
        function test_scansBehindALabelThatCannotPrintFillInTheNext() {
            Printer.set(preview, false);
            showLot();
            for (const code of ["K7", "26-118", "M4"])
                scan(code);
            compare(shownTexts(), ["M4", ""]);
            tryCompare(failed, "count", 1);
            compare(failed.signalArguments[0][0], "K7, 26-118");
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

        function test_touchedKeysMakeTheCopiesThatShow_data() {
            return [
                { tag: "point", touched: ["3", "."], labels: 1 },
                { tag: "zero first", touched: ["0", "3"], labels: 1 },
                { tag: "text of the next label", touched: ["4", "0", "0", "6", "3"], labels: 0 },
                { tag: "behind a code", scanned: "40063", touched: ["7"], labels: 0 },
                { tag: "after a code that is gone", scanned: "a", touched: ["3"], labels: 1 },
                { tag: "in place of a code", scanned: "40063\b\b\b\b", touched: ["7"], labels: 1 },
                { tag: "none after a code that was taken back", scanned: "471\b\b\b", touched: [], labels: 1 }
            ];
        }

        function test_touchedKeysMakeTheCopiesThatShow(row) {
            Printer.set(preview, false);
            for (let field = 0; field < 3; ++field)
                keyClick(Qt.Key_Return);
            type(row.scanned ?? "");
            for (const key of [...row.touched, "Enter"])
                touchText(findChild(page, "keypad"), key);
            compare([printedLabels(), shownTexts()[0]], [row.labels, ""]);
        }

        /// A scanner may send no Enter.
        function test_codeLeftInTheCopiesIsNoNumber() {
            fillIn();
            type("4006381333931");
            verify(fields.numCopies > 1000);
            fields.updateFieldFocus(0);
            compare([fields.curFocusIndex, fields.numCopies], [0, KQPrintProcessorInstance.getNumTWXCopies()]);
        }

        function test_codeScannedIntoTheCopiesBeginsTheNextLabel_data() {
            return [{ tag: "too long", code: "5901234123457" }, { tag: "letters", code: "LOT-77" }, { tag: "like a number of copies", code: "471" },
                    { tag: "with a pause in it", code: "5901234123457", pause: 300 }, { tag: "right behind a finger", code: "5901234123457", touched: "3", copies: 3 },
                    { tag: "with a finger's Enter", code: "471", enter: "Enter" },
                    { tag: "after one that ended without Enter", earlier: "40063", touched: "7", code: "LOT-77" }];
        }

        function test_codeScannedIntoTheCopiesBeginsTheNextLabel(row) {
            Printer.set(preview, false);
            type("Smith");
            for (let field = 0; field < 3; ++field)
                keyClick(Qt.Key_Return);
            type(row.earlier ?? "");
            if (row.touched)
                touchText(findChild(page, "keypad"), row.touched);
            const begun = row.pause ? 4 : 0;
            type(row.code.slice(0, begun));
            wait(row.pause ?? 0);
            type(row.code.slice(begun));
            let copies = 2;
            fields.numCopiesChanged.connect(() => copies = Math.max(copies, fields.numCopies));
            if (row.enter)
                touchText(findChild(page, "keypad"), row.enter);
            else
                keyClick(Qt.Key_Return);
            compare([printedLabels(), copies], [1, row.copies ?? 2]);
            compare([fields.curFocusIndex, shownTexts()[0], fields.numCopies], [2, row.code, 2]);
        }

        function test_codeScannedBehindEmptyFieldsPrintsNoEmptyLabel_data() {
            return [{ tag: "into the copies", preview: false }, { tag: "while the label is shown", preview: true }];
        }

        function test_codeScannedBehindEmptyFieldsPrintsNoEmptyLabel(row) {
            Printer.set(preview, row.preview);
            for (let field = 0; field < 3; ++field)
                keyClick(Qt.Key_Return);
            touchText(findChild(page, "keypad"), "3");
            if (row.preview)
                keyClick(Qt.Key_Return);
            scan("LOT-77");
            compare([printedLabels(), fields.curFocusIndex, shownTexts()[0], fields.numCopies], [0, 2, "LOT-77", 3]);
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
            for (let label = 1; label <= 2; ++label) {
                keyClick(Qt.Key_Return);
                compare(printedLabels(), label);
            }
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

        function test_damagedTemplateIsRefused() {
            page.close();
            page.visible = true;
            page.show("Broken", Qt.resolvedUrl("tst_TemplatePage.qml").toString().slice("file://".length));
            compare(KQMessagePresenter.title, "Cannot open this template");
            verify(!page.visible);
        }
    }
}
