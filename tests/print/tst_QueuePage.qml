import QtQuick
import QtTest
import KCSupport
import Print
import "../support"

TestScreen {
    id: screen

    Component {
        id: queuePage

        QueuePage {}
    }

    Component {
        id: signalSpy

        SignalSpy {}
    }

    PageTest {
        name: "QueuePage"

        readonly property string status: "FirmwareDriver/PrintOperations/PrintJobStatus"
        readonly property string resumed: "PrintSpooler/PrintOperations/ResumePrintingPageRange"
        readonly property string ended: "PrintSpooler/PrintOperations/CancelPrintJob"
        readonly property string nextPeeled: "FirmwareDriver/PrintOperations/CompleteCurrentLabelAndProceedNextLabel"
        property var page

        function prepare() {
            KQFeatures.present = [KCFeatures.spooledPrintManager];
            Printer.spool(3);
            tryVerify(() => KCCurrentJob.exists);
            page = createTemporaryObject(queuePage, screen);
        }

        function cleanup() {
            Printer.spool(0);
            tryVerify(() => !KCCurrentJob.exists);
        }

        function printOnDemand(label) {
            KQManualPrintManager.currentJobPrintStyle = KQPrintingPreferences.printStylePrintOnDemand();
            KQManualPrintManager.currentPage = label - 1;
            Printer.set(status, "Printing");
            Printer.set(status, "Print Paused");
        }

        /// Nobody can press a button that has just been made.
        function test_pauseStaysFromJobToJob() {
            Printer.set(status, "Printing");
            const pause = findChild(page, "pause");
            const changes = createTemporaryObject(signalSpy, screen, { target: pause, signalName: "visibleChanged" });
            for (const next of ["Print Complete", "", "Printing"])
                Printer.set(status, next);
            compare(changes.count, 0);
            press(page, ["pause"]);
            compare(Printer.get("FirmwareDriver/PrintOperations/PausePrinting"), true);
            Printer.set(status, "Print Paused");
            verify(findChild(page, "resume").visible && !pause.visible);
        }

        function test_jobThatWaitsForAnAnswerCanOnlyEnd() {
            Printer.set(status, "Printing");
            Printer.set(status, "");
            Printer.set("/PrintOperations/MediaMismatchWaitingForACK", true);
            verify(findChild(page, "end").visible && !findChild(page, "pause").visible);
        }

        function placeOf(name) {
            const button = findChild(page, name);
            return button.mapToItem(page, 0, 0, button.width, button.height);
        }

        function test_secondTouchOnPauseEndsNothing_data() {
            return [
                { tag: "all labels", style: KQPrintingPreferences.printStylePrintAll() },
                { tag: "on demand", style: KQPrintingPreferences.printStylePrintOnDemand() }
            ];
        }
        function test_secondTouchOnPauseEndsNothing(data) {
            KQManualPrintManager.currentJobPrintStyle = data.style;
            Printer.set(status, "Printing");
            const pause = placeOf("pause");
            Printer.set(status, "Print Paused");
            verify(placeOf("end").right <= pause.left);
        }

        function test_onlyTheJobAskedAboutIsClosed_data() {
            return [
                { tag: "yes", answer: "Yes", hasEnded: false, closes: true },
                { tag: "no", answer: "No", hasEnded: false, closes: false },
                { tag: "it has ended by itself", answer: "Yes", hasEnded: true, closes: false }
            ];
        }

        function test_onlyTheJobAskedAboutIsClosed(row) {
            Printer.set(status, "Print Paused");
            press(page, ["end"]);
            compare([KQMessagePresenter.title, KQMessagePresenter.message], ["Close this job?", "job"]);
            if (row.hasEnded) {
                Printer.spool(0);
                tryVerify(() => !KCCurrentJob.exists);
            }
            answer(row.answer);
            compare(Printer.get(ended) !== "", row.closes);
        }

        /// Its list begins with the second "twice".
        function test_rowsStayWhereAJobWaitsTwice_data() {
            return [
                { tag: "the last one leaves", paths: ["twice", "b", "c", "twice", "d", "e"], first: 3 },
                { tag: "one above leaves", paths: ["twice", "c", "twice", "d", "e", "f"], first: 2 },
                { tag: "one passes several", paths: ["twice", "e", "b", "c", "twice", "d", "f"], first: 4 }
            ];
        }

        /// Else a finger would take another job out of the queue.
        function test_rowsStayWhereAJobWaitsTwice(row) {
            const list = findChild(page, "jobs");
            list.show(["twice", "b", "c", "twice", "d", "e", "f"]);
            list.positionViewAtIndex(3, ListView.Beginning);
            list.show(row.paths);
            compare(row.paths.map((_, place) => list.model.get(place).path), row.paths);
            compare(list.indexAt(0, list.contentY), row.first);
        }

        /// An application may know no place where it stood before.
        function test_currentJobIsFoundByItsPath() {
            compare(KCCurrentJob.placeInQueue(KQPrintQueueManager.object.jobPathAt(0)), 0);
        }

        function test_lastLabelIsPrintedAgainOnlyOnPurpose() {
            printOnDemand(2);
            verify(findChild(page, "one").enabled);
            printOnDemand(3);
            verify(findText(page, "Last Label Printed"));
            verify(!findChild(page, "one").enabled && !findChild(page, "all").enabled);
            press(page, ["minus", "one"]);
            compare(Printer.get(resumed), "2");
        }

        function test_pausedJobTellsWhatPrintsNext_data() {
            const onDemand = KQPrintingPreferences.printStylePrintOnDemand();
            return [
                { tag: "label", label: 2, style: onDemand, text: "Next: 2 / 3", share: 1 / 3 },
                { tag: "none", label: 3, style: onDemand, text: "3 / 3", share: 1 },
                { tag: "last of all", label: 3, style: KQPrintingPreferences.printStylePrintAll(), text: "Next: 3 / 3", share: 2 / 3 }
            ];
        }

        function test_pausedJobTellsWhatPrintsNext(row) {
            printOnDemand(row.label);
            KQManualPrintManager.currentJobPrintStyle = row.style;
            compare([KCCurrentJob.progressText, KCCurrentJob.progress], [row.text, row.share]);
        }

        function test_peeledLabelIsReleasedForTheNext() {
            KQFeatures.present = [KCFeatures.spooledPrintManager, KCFeatures.plugAndPlayAccessory];
            KQPrinterAccessoryMode.currentMode = 1;
            KQPrinterAccessoryMode.allowUserPrintOnDemandToggle = false;
            KQPrintingPreferences.printStyle = KQPrintingPreferences.printStylePrintOnDemand();
            printOnDemand(1);
            verify(!findChild(page, "all").visible);
            press(page, ["one"]);
            compare(Printer.get(nextPeeled), true);
            compare(Printer.get(resumed), "0");
        }

        function test_resumeShowsTheErrorThatStillStopsTheJob_data() {
            return [
                { tag: "stopped", status: "Print Error", shown: "Reactivate" },
                { tag: "only paused", status: "Print Paused", shown: "OK" }
            ];
        }

        function test_resumeShowsTheErrorThatStillStopsTheJob(row) {
            const error = "/PrinterError/LeadingEdgeError";
            Printer.set(error, "Active");
            tryVerify(() => KQMessagePresenter.activeMessage);
            answer(KQMessagePresenter.oKButton());
            Printer.set(status, row.status);
            press(page, ["resume"]);
            compare(Printer.get(error), row.shown);
            Printer.set(error, "Inactive");
        }
    }
}
