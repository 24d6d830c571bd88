import QtQuick
import KCSupport
import "../../host/screen"
import "../support"

TestScreen {
    JobMessages {}

    PageTest {
        name: "ManualPrinterQuestion"

        readonly property string first: "Core code"
        readonly property string second: "Tools print"

        function queued() {
            return Array.from(Array(KQPrintQueueManager.numJobs).keys()).map(place => KQPrintQueueManager.object.jobNameAt(place));
        }

        function prepare() {
            KQStoredPrintJobsManager.isEmulating = true;
            for (const name of [first, second])
                tryVerify(() => {
                    KQStoredPrintJobsManager.addToPrintQueue(name);
                    return queued().includes(name);
                });
            KQManualPrintManager.closeCurrentJob();
            verify(KQMessagePresenter.activeMessage);
        }

        function cleanup() {
            while (KQPrintQueueManager.numJobs > 0)
                KQManualPrintManager.cancelJob(0);
            verify(!KQMessagePresenter.activeMessage);
        }

        function test_answerIsForTheJobAskedAbout() {
            KQPrintQueueManager.moveJobDown(0);
            compare(KQMessagePresenter.message, `${first}\n"No" only closes the job.`);
            answer(KQMessagePresenter.noButton());
            compare([queued(), KQManualPrintManager.promptJobDelete], [[second], false]);
        }

        function test_anyJobCanBeClosed() {
            answer(KQMessagePresenter.noButton());
            KQStoredPrintJobsManager.addToPrintQueue(first);
            KQManualPrintManager.closeJob(1);
            compare(KQMessagePresenter.message.split("\n")[0], first);
            answer(KQMessagePresenter.yesButton());
            compare(queued(), [second]);
        }

        function test_allJobsAreDeletedOrOnlyClosed_data() {
            return [
                { tag: "deleted", button: KQMessagePresenter.yesButton(), isKept: false },
                { tag: "closed", button: KQMessagePresenter.noButton(), isKept: true }
            ];
        }
        function test_allJobsAreDeletedOrOnlyClosed(data) {
            answer(KQMessagePresenter.noButton());
            const file = KQPrintQueueManager.object.jobPathAt(0);
            KQManualPrintManager.cancelAllJobs();
            compare(KQMessagePresenter.title, "Delete all queued jobs from the printer?");
            answer(data.button);
            compare([queued(), KQManualPrintManager.promptAllJobsDelete], [[], false]);
            compare(KQStoredPrintJobsManager.object.placeOf(file) >= 0, data.isKept);
        }

        function test_questionNamesTheStick() {
            compare(KQMessagePresenter.title, "Delete this job from the printer?");
            answer(KQMessagePresenter.noButton());
            const folder = "/media/usb1/JobStore/Sale/";
            Printer.write(folder + "MetaData.json", '{"JobName": "Sale"}');
            Printer.write(folder + "TransferDone", "");
            KQStoredPrintJobsManager.externalUSBAvailable = true;
            KQStoredPrintJobsManager.isEmulating = false;
            tryVerify(() => {
                KQStoredPrintJobsManager.addToPrintQueue("Sale");
                return queued().includes("Sale");
            });
            KQManualPrintManager.closeJob(1);
            compare(KQMessagePresenter.title, "Delete this job from the USB drive?");
            answer(KQMessagePresenter.noButton());
            KQStoredPrintJobsManager.externalUSBAvailable = false;
        }

        function test_lockedFilesAreKeptWithoutAQuestion_data() {
            return [
                { tag: "one", close: manager => manager.closeCurrentJob() },
                { tag: "all", close: manager => manager.cancelAllJobs() }
            ];
        }
        function test_lockedFilesAreKeptWithoutAQuestion(data) {
            answer(KQMessagePresenter.noButton());
            Printer.set("SystemManager/General/AdminPasswordEnabled", true);
            Printer.set("SystemManager/General/ProtectManageFiles", true);
            tryVerify(() => KCSettings.areFilesLocked());
            const file = KQPrintQueueManager.object.jobPathAt(0);
            data.close(KQManualPrintManager);
            compare([queued(), KQMessagePresenter.activeMessage], [[], false]);
            verify(KQStoredPrintJobsManager.object.placeOf(file) >= 0);
        }

        function test_jobThatGoesWithItsStickIsMissed() {
            answer(KQMessagePresenter.noButton());
            KQStoredPrintJobsManager.createAndAddTemplateJobToPrintQueue(KQStoredPrintJobsManager.externalJobStorePath + "/Job");
            KQStoredPrintJobsManager.externalUSBAvailable = true;
            KQStoredPrintJobsManager.externalUSBAvailable = false;
            compare(queued(), [second]);
            compare(KQMessagePresenter.title, "A job cannot be printed.");
            answer(KQMessagePresenter.oKButton());
        }
    }
}
