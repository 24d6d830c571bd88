import QtQuick
import QtTest
import Print
import "../support"

TestScreen {
    id: screen

    Component {
        id: templatePage

        TemplatePage {}
    }

    PageTest {
        name: "ManualPrinterTemplate"

        function cleanup() {
            while (KQPrintQueueManager.numJobs > 0)
                KQManualPrintManager.cancelJob(0);
        }

        /// The queue is paused while it is empty. Later only the user pauses it.
        function test_labelStartsTheEmptyQueue() {
            KQManualPrintManager.pauseQueue = true;
            const page = createTemporaryObject(templatePage, screen);
            page.show("Name", Printer.write("/name.twk",
                '{"Part":{"Width":1,"Height":1},"Prompts":[{"Text":"Name","Type":"text"}],"Labels":[{}]}'));
            keyClick(Qt.Key_Return);
            compare([KQPrintQueueManager.numJobs, KQManualPrintManager.pauseQueue], [0, true]);
            keyClick(Qt.Key_Return);
            tryCompare(KQPrintQueueManager, "numJobs", 1);
            verify(!KQManualPrintManager.pauseQueue);
            KQManualPrintManager.pauseQueue = true;
            KQStoredPrintJobsManager.createAndAddTemplateJobToPrintQueue("/other");
            compare([KQPrintQueueManager.numJobs, KQManualPrintManager.pauseQueue], [2, true]);
        }
    }
}
