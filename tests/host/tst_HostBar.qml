import QtQuick
import QtTest
import KCSupport
import "../../host/screen"
import "../support"

TestScreen {
    id: screen

    /// What the program tells of itself.
    readonly property QtObject printerScreen: QtObject {
        readonly property bool connected: true
        readonly property bool lost: false
    }

    Component {
        id: hostBar

        HostBar {
            width: screen.width
            height: KCSettings.menuAreaHeight
        }
    }

    SignalSpy {
        id: queue

        signalName: "queueWanted"
    }

    PageTest {
        name: "HostBar"

        readonly property string error: "/PrinterError/LeadingEdgeError"

        function prepare() {
            KQFeatures.present = [KCFeatures.spooledPrintManager];
            Printer.spool(3);
            tryVerify(() => KCCurrentJob.exists);
            KQManualPrintManager.currentPage = 1;
            Printer.set("FirmwareDriver/PrintOperations/PrintJobStatus", "Printing");
        }

        function cleanup() {
            KCCurrentJob.waitsForSetup = false;
            Printer.set(error, "Inactive");
            Printer.spool(0);
            tryVerify(() => !KCCurrentJob.exists);
        }

        function test_currentJobOpensItsQueue_data() {
            return [
                { tag: "page", isOpen: true, texts: ["2 / 3", "job"], opens: [true, true] },
                { tag: "page while the labels are not set up", isOpen: true, waits: true, texts: ["Next: 2 / 3", "job"], opens: [true, true] },
                { tag: "page beside an error", isOpen: true, hasError: true, texts: [], opens: [true, false] },
                { tag: "page after an error", isOpen: true, hasError: true, hasEnded: true, texts: ["2 / 3", "job"], opens: [true, true] },
                { tag: "home screen, which tells the job itself", isOpen: false, texts: [], opens: [false, false] }
            ];
        }

        /// Behind Back, and before the clock.
        function test_currentJobOpensItsQueue(row) {
            const bar = createTemporaryObject(hostBar, screen, { applicationOpen: row.isOpen });
            queue.target = bar;
            KCCurrentJob.waitsForSetup = row.waits ?? false;
            if (row.hasError) {
                Printer.set(error, "Active");
                tryVerify(() => KQMessagePresenter.activeMessage);
                answer(KQMessagePresenter.oKButton());
                if (row.hasEnded)
                    Printer.set(error, "Inactive");
            }
            compare(["2 / 3", "Next: 2 / 3", "job"].filter(text => findText(bar, text)), row.texts);
            const back = findChild(bar, "back");
            const clock = findText(bar, KCClock.timeText);
            const opens = x => {
                queue.clear();
                mouseClick(bar, x, bar.height / 2);
                return queue.count > 0;
            };
            compare([opens(back.mapToItem(bar, back.width + 2, 0).x), opens(clock.x - 2 * KCStyle.largeSpacingSize)], row.opens);
        }
    }
}
