import QtQuick
import KCControls
import KCSupport
import Print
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
        id: queuePage

        QueuePage {}
    }

    Component {
        id: jobsPage

        JobsPage {}
    }

    Component {
        id: holding

        KCPrinterHold {
            page: screen
        }
    }

    Component {
        id: printerState

        PrinterState {}
    }

    PageTest {
        name: "ManualPrinterQueue"

        property var page

        function prepare() {
            for (const name of ["first", "second", "third", "fourth"])
                KQStoredPrintJobsManager.createAndAddTemplateJobToPrintQueue(Printer.write(`/${name}/0.thumbnail.bmp`, "P1 1 1 0").replace("/0.thumbnail.bmp", ""));
            KQManualPrintManager.currentPage = KQManualPrintManager.invalidPageNumber();
            page = createTemporaryObject(queuePage, screen);
        }

        function cleanup() {
            KQPrintingPreferences.enablePrintQueue = true;
            while (KQPrintQueueManager.numJobs > 0)
                KQManualPrintManager.cancelJob(0);
        }

        function test_jobPrintsOnlyDuringACycle() {
            KQManualPrintManager.pauseQueue = false;
            KQManualPrintManager.currentPage = 0;
            Printer.set("FirmwareDriver/Gpio/RemoteReady", true);
            verify(KCCurrentJob.isReady && findChild(page, "pause").visible);
            compare(KCCurrentJob.progress, 0);
            Printer.set("FirmwareDriver/Gpio/RemoteReady", false);
            verify(KCCurrentJob.isPrinting && findChild(page, "pause").visible);
            compare(KCCurrentJob.progress, 1);
            KQManualPrintManager.pauseQueue = true;
            verify(KCCurrentJob.isPausing && !findChild(page, "pause").enabled);
            Printer.set("FirmwareDriver/Gpio/RemoteReady", true);
            verify(KCCurrentJob.isPaused && findChild(page, "resume").visible);
        }

        function test_nobodyClosesTheJobThatHasJustFollowed() {
            KQManualPrintManager.pauseQueue = true;
            KCSettings.arrivalTime = 5000;
            KQManualPrintManager.cancelJob(0);
            press(page, ["end"]);
            compare(KQPrintQueueManager.numJobs, 3);
            KCSettings.arrivalTime = 0;
            press(page, ["end"]);
            compare(KQPrintQueueManager.numJobs, 2);
        }

        /// The printer goes on to no label and no job by itself.
        function test_userStepsWithoutAPause() {
            KQPrintingPreferences.printMode = KCEnums.printModeManual;
            KQManualPrintManager.pauseQueue = false;
            KQManualPrintManager.currentPage = 0;
            for (const isReady of [true, false]) {
                Printer.set("FirmwareDriver/Gpio/RemoteReady", isReady);
                verify(["minus", "plus", "end", "pause"].every(name => findChild(page, name).visible));
            }
            press(page, ["end"]);
            compare(KQPrintQueueManager.numJobs, 3);
            KQPrintingPreferences.printMode = KCEnums.printModeAuto;
            verify(!findChild(page, "plus").visible && !findChild(page, "end").visible);
        }

        /// A job that is ready for the machine's next signal moves none, and one from the network is in no queue of the screen.
        function test_pagesWaitForALabelThatMoves() {
            const hold = createTemporaryObject(holding, screen);
            KQManualPrintManager.pauseQueue = false;
            for (const [isReady, isPrinting] of [[true, false], [false, false], [true, true], [true, false]]) {
                Printer.set("FirmwareDriver/Gpio/RemoteReady", isReady);
                Printer.set("FirmwareDriver/PrintOperations/IsPrinting", isPrinting);
                compare(hold.isStill, isReady && !isPrinting);
            }
        }

        /// A job from the network prints also while the queue is paused, and nothing while hands are in the printer.
        function test_shownStateIsThatOfThePrinter() {
            const state = createTemporaryObject(printerState, screen);
            Printer.set("FirmwareDriver/Gpio/RemoteReady", true);
            KQManualPrintManager.pauseQueue = true;
            const changes = [["PrintOperations/IsPrinting", true, "Printing"], ["General/EnterCutterRepairMode", true, "Paused"], ["General/EnterCutterRepairMode", false, "Printing"], ["PrintOperations/IsPrinting", false, "Paused"]];
            for (const [name, value, text] of changes) {
                Printer.set("FirmwareDriver/" + name, value);
                compare(state.shown[0], text);
            }
        }

        function test_pauseFollowsOtherPrograms() {
            const pause = "PerMainAndApps/ManualPrintQueue/PauseQueue";
            for (const isPaused of [true, false, true]) {
                Printer.set(pause, isPaused);
                compare(KCCurrentJob.isPaused, isPaused);
            }
        }

        function test_withoutQueueOneJobIsOpen() {
            const jobs = createTemporaryObject(jobsPage, screen);
            verify(jobs.takesJobs);
            KQPrintingPreferences.enablePrintQueue = false;
            verify(!jobs.takesJobs);
            while (KQPrintQueueManager.numJobs > 0)
                KQManualPrintManager.cancelJob(0);
            verify(jobs.takesJobs);
        }

        /// Else a finger would take the job out that waits beside the one it means, or none: a new row loses it.
        function test_rowsStayWhenTheCurrentJobEnds() {
            KQStoredPrintJobsManager.createAndAddTemplateJobToPrintQueue("/fifth");
            const list = findChild(page, "jobs");
            tryCompare(list, "count", 4);
            list.forceLayout();
            list.contentY = Math.round(1.5 * list.itemAtIndex(0).height);
            const top = place => list.itemAtIndex(place).y - list.contentY;
            const row = list.itemAtIndex(2);
            const before = top(2);
            KQManualPrintManager.cancelJob(0);
            tryCompare(list, "count", 3);
            list.forceLayout();
            verify(list.itemAtIndex(1) === row);
            compare(top(1), before);
        }
    }
}
