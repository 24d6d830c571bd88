import QtQuick
import KCSupport
import "../../host/screen"
import "../support"

TestScreen {
    JobMessages {}

    PageTest {
        name: "HeldJob"

        readonly property string status: "FirmwareDriver/PrintOperations/PrintJobStatus"
        readonly property string answered: "PrintSpooler/PrintOperations/CanSendCurrentJobToPrintResponse"

        function prepare() {
            KQFeatures.present = [KCFeatures.spooledPrintManager];
            Printer.spool(3);
            tryVerify(() => KCCurrentJob.exists);
            Printer.set("/PrintOperations/CurrentPrintJobSubstratePartNumber", "OTHER");
        }

        function cleanup() {
            Printer.spool(0);
            tryVerify(() => !KCCurrentJob.exists);
        }

        function test_userDecides_data() {
            const labels = "/PrintOperations/CanSendCurrentJobToPrint";
            return [
                { tag: "other labels", question: labels, title: "Print on these labels?", status: "", no: "\"No\" ends the job." },
                { tag: "other labels behind a pause", question: labels, title: "Print on these labels?", status: "Print Paused", no: "\"No\" leaves the job paused." },
                { tag: "no tags", question: "/Error/ReceivedPrintJobHasRfidActionsButNoInlaysFound", title: "Print without RFID?", status: "", no: "\"No\" ends the job." },
                { tag: "unused tags", question: "/Error/ReceivedPrintJobHasNoRfidActionsButInlaysFound", title: "Print without writing the RFID tags?", status: "", no: "\"No\" ends the job." }
            ];
        }
        function test_userDecides(data) {
            Printer.set(status, data.status);
            for (const button of [KQMessagePresenter.yesButton(), KQMessagePresenter.noButton()]) {
                KQManualPrintManager.print(0);
                Printer.set(data.question, true);
                compare(KQMessagePresenter.title, data.title);
                const lines = KQMessagePresenter.message.split("\n");
                compare(lines.slice(1), [data.no, "job"]);
                answer(button);
                verify(!KQMessagePresenter.activeMessage);
                compare(Printer.sent(answered), button === KQMessagePresenter.yesButton());
                verify(!KQManualPrintManager.disablePrintButton);
            }
        }

        function test_questionNamesTheLoadedLabels() {
            Printer.set("/PrintOperations/MediaMismatchWaitingForACK", true);
            for (const labels of ["LABEL-3X2", "LABEL-4X6"]) {
                Printer.set("FirmwareDriver/SubstratePrinterProperties/SubstratePartNumber", labels);
                verify(KQMessagePresenter.message.includes(`Loaded: ${labels}.`));
            }
            answer(KQMessagePresenter.noButton());
        }
    }
}
