import QtQuick
import QtTest
import KCControls
import KCScreens
import KCSupport
import KQPopupMessage
import "../../host/screen"
import "../support"

TestScreen {
    id: screen

    property var log: []

    function note(text) {
        log = [...log, text];
    }

    KCTouchTarget {
        anchors.fill: parent
        onClicked: screen.note("page")
    }

    Item {
        id: view

        width: 10
        height: 10
    }

    Component {
        id: prompt

        PrintTestLabel {
            onStartPrintChanged: if (startPrint) screen.note(visible ? "start while shown" : "start")
        }
    }

    Component {
        id: tray

        KCBottomSelectionTray {
            modelToDisplay: ["Dots", "Inches"]
            delegateToDisplay: RadioSelectionTrayMenuItem {
                textToDisplay: modelData
                onClicked: screen.note(`${index} ${modelData}`)
            }
            onHideSelectionTray: screen.note("hide")
            onBackButtonClicked: screen.note("back")
            onCheckmarkOnClicked: screen.note("keep")
        }
    }

    Component {
        id: calibration

        CalibrationInProgress {}
    }

    KQPopupMessage {
        id: complaint

        title: KQMessagePresenter.titleOf("Head Open Error")
        buttonType: KQMessagePresenter.oKButton()
    }

    KCWizardStep {
        id: instructions

        visible: false
    }

    Component {
        id: messages

        Item {
            property alias shield: shield

            anchors.fill: parent

            MessageWindow {
                id: message

                anchors.fill: parent
            }

            KCArrivalShield {
                id: shield

                subject: KQMessagePresenter.title
                uncovers: !message.isAnswered
            }
        }
    }

    Component {
        id: longMessage

        KCMessagePanel {
            text: "word ".repeat(500)
        }
    }

    Component {
        id: keyboard

        KCDynamicVirtualKeyboard {
            visible: true
        }
    }

    Component {
        id: scrollableText

        KCScrollableText {
            width: 300
            height: 100
        }
    }

    Component {
        id: busySign

        PopupWorkInProgress {
            text: "Searching"
        }
    }

    PageTest {
        name: "Overlays"

        function prepare() {
            screen.log = [];
            KCSettings.arrivalTime = 0;
            KCSettings.testPrintFolder = "";
            while (Printer.takePrintFile() !== "") {
            }
        }

        function writeLabel(name) {
            const path = Printer.write(`/labels/${name}.prn`, name);
            KCSettings.testPrintFolder = path.slice(0, path.lastIndexOf("/"));
        }

        function test_complaintsAboutAnOpenPrinterAreHeldBackOnlyWhileStepsShow() {
            instructions.visible = true;
            KQMessagePresenter.addMessageToQueue(complaint);
            verify(!KQMessagePresenter.activeMessage);
            // The queue of jobs lies over them.
            instructions.enabled = false;
            KQMessagePresenter.addMessageToQueue(complaint);
            answer(KQMessagePresenter.oKButton());
            instructions.enabled = true;
            instructions.visible = false;
            KQMessagePresenter.addMessageToQueue(complaint);
            answer(KQMessagePresenter.oKButton());
        }

        function test_tapMeantForAMessageThatGoesByItselfIsLost_data() {
            return [
                { tag: "answered", end: item => touchText(item, "OK"), log: ["page"] },
                { tag: "gone by itself", end: () => KQMessagePresenter.removeMessageFromQueue(complaint), log: [] }
            ];
        }

        function test_tapMeantForAMessageThatGoesByItselfIsLost(row) {
            const item = createTemporaryObject(messages, screen);
            KCSettings.arrivalTime = 1;
            KQMessagePresenter.addMessageToQueue(complaint);
            tryVerify(() => !item.shield.visible);
            KCSettings.arrivalTime = 60000;
            row.end(item);
            mouseClick(screen);
            compare(screen.log, row.log);
        }

        function test_messageCoversNoKeys() {
            const message = createTemporaryObject(longMessage, screen);
            verify(message.height > 0.9 * screen.height);
            const keys = createTemporaryObject(keyboard, screen);
            verify(message.height < 0.6 * screen.height);
            keys.cancel();
            verify(message.height > 0.9 * screen.height);
        }

        function test_eachTextBeginsAtItsTop() {
            const item = createTemporaryObject(scrollableText, screen, { text: "old\n".repeat(20) });
            const area = item.children[0];
            area.contentY = 50;
            item.text = "new\n".repeat(20);
            compare(area.contentY, 0);
        }

        function test_promptPrintsTheLabelOfThePrinter_data() {
            const accessory = KCFeatures.plugAndPlayAccessory;
            return [
                { tag: "TestPrint_300", features: [], product: "K100", dots: 300 },
                { tag: "TestPrint_600", features: [], product: "K100", dots: 600 },
                { tag: "AccessoryTestPrint_300", features: [accessory], product: "K100", dots: 300 },
                { tag: "AccessoryTestPrint_600", features: [accessory], product: "K100", dots: 600 },
                { tag: "K204_300", features: [accessory], product: "K204", dots: 300 },
                { tag: "CmykTestPrint", features: [KCFeatures.inkjet], product: "K204", dots: 1200 }
            ];
        }

        function test_promptPrintsTheLabelOfThePrinter(row) {
            writeLabel(row.tag);
            KQFeatures.present = row.features;
            Printer.set("FirmwareDriver/ProductInfo/ProductName", row.product);
            Printer.set("FirmwareDriver/General/DotsPerInch", row.dots);
            const item = createTemporaryObject(prompt, view);
            item.visible = true;
            mouseClick(findChild(screen, "Print"));
            compare(Printer.takePrintFile(), row.tag);
            verify(!item.visible);
        }

        function test_promptStaysWhenTheLabelIsNotSent() {
            const item = createTemporaryObject(prompt, view);
            item.visible = true;
            mouseClick(findChild(screen, "Print"));
            verify(item.visible);
            writeLabel("TestPrint_300");
            mouseClick(findChild(screen, "Print"));
            verify(!item.visible);
        }

        function test_promptLeavesPrintingToThePage_data() {
            return [
                { tag: "Print", log: ["start"] },
                { tag: "Cancel", log: [] }
            ];
        }

        function test_promptLeavesPrintingToThePage(row) {
            const item = createTemporaryObject(prompt, view, { usePrintFile: false });
            for (let time = 0; time < 2; ++time) {
                screen.log = [];
                item.visible = true;
                mouseClick(findChild(screen, row.tag));
                verify(!item.visible);
                compare(screen.log, row.log);
            }
            compare(Printer.takePrintFile(), "");
        }

        function test_trayTellsWhatWasTouched() {
            const item = createTemporaryObject(tray, screen);
            waitForRendering(item);
            mouseClick(screen, 100, screen.height - 1.5 * KCStyle.menuRowHeight);
            mouseClick(findChild(item, "checkmark"));
            mouseClick(findChild(item, "back"));
            mouseClick(screen, 100, 10);
            compare(screen.log, ["0 Dots", "keep", "back", "hide"]);
        }

        function test_busySignLocksTheApplicationAtOnce() {
            mouseClick(screen);
            const item = createTemporaryObject(calibration, view);
            mouseClick(screen);
            compare(screen.log, ["page"]);
            item.visible = false;
            mouseClick(screen);
            compare(screen.log, ["page", "page"]);
        }

        function test_busySignTellsAtOnceWhereNothingIsToBeSeen() {
            const sign = createTemporaryObject(busySign, screen);
            const isTold = () => Array.from(sign.children).some(part => findText(part, "Searching"));
            verify(!isTold());
            sign.coversNothing = true;
            verify(isTold());
        }
    }
}
