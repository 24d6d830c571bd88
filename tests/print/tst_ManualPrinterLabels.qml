import QtQuick
import KCSupport
import "../../host/screen"
import "../support"

TestScreen {
    JobMessages {}

    PageTest {
        name: "ManualPrinterLabels"

        readonly property string labels: "FirmwareDriver/SubstratePrinterProperties/SubstratePartNumber"

        function prepare() {
            Printer.set(labels, "LABEL-4X6");
            for (const number of [1, 2, 3])
                KQStoredPrintJobsManager.createAndAddTemplateJobToPrintQueue(Printer.write(`/${number}/MetaData.json`, `{"JobName": "Wire", "SubstratePart": "WRAP-1X1.5"}`).replace("/MetaData.json", ""));
            KQManualPrintManager.pauseQueue = false;
        }

        function cleanup() {
            while (KQPrintQueueManager.numJobs > 0)
                KQManualPrintManager.cancelJob(0);
        }

        function test_eachJobHasItsQuestion() {
            for (const waiting of [2, 1, 0]) {
                compare(KQMessagePresenter.title, "Print on these labels?");
                compare(KQMessagePresenter.message, "The job needs WRAP-1X1.5. Loaded: LABEL-4X6.\n\"No\" ends the job.\nWire");
                answer(KQMessagePresenter.noButton());
                compare(KQPrintQueueManager.numJobs, waiting);
            }
            verify(!KQMessagePresenter.activeMessage);
        }

        function test_rightLabelsTakeTheQuestionBack() {
            Printer.set(labels, "WRAP-1X1.5");
            verify(!KQMessagePresenter.activeMessage);
        }
    }
}
