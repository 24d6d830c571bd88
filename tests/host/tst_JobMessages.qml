import QtQuick
import KCSupport
import "../../host/screen"
import "../support"

TestScreen {
    id: screen

    Component {
        id: messages
        JobMessages {}
    }

    PageTest {
        name: "JobMessages"

        readonly property var jobs: KQStoredPrintJobsManager

        function test_missingLabelsAreNamed() {
            createTemporaryObject(messages, screen);
            // A row of labels that is too wide to be drawn.
            KQDesignInstance.open(Printer.write("/wide.twk", `{"Part": {"Width": 100, "Height": 1, "ColumnsPerSheet": 2},
                "Labels": [{"Items": [{"Type": "Text", "Prompt": 1}, {"Type": "Text", "Prompt": 2}]}]}`));
            for (const name of ["Smith", "Jones"]) {
                KQDesignInstance.setTemplateItemValue(1, name);
                KQDesignInstance.setTemplateItemValue(2, "7");
                KQPrintProcessorInstance.printTemplate(KQStoredPrintJobsManager, 1);
            }
            tryVerify(() => KQMessagePresenter.message.startsWith("Smith, 7\nJones, 7\n\n"));
            answer(KQMessagePresenter.oKButton());
            verify(!KQMessagePresenter.activeMessage);
        }

        function test_errorFromBeforeTheStartIsTold() {
            jobs.twxJobProcessingUserError = KCEnums.jobNotStored;
            createTemporaryObject(messages, screen);
            compare(KQMessagePresenter.title, "A job cannot be printed.");
            compare(jobs.twxJobProcessingUserError, 0);
            answer(KQMessagePresenter.oKButton());
        }

        function test_failedImportIsToldOnce() {
            createTemporaryObject(messages, screen);
            jobs.importing = true;
            Printer.set("/AppMessaging/ErrorDuringImportPrintJobs", true);
            jobs.importing = false;
            compare(KQMessagePresenter.title, "A job cannot be printed.");
            answer(KQMessagePresenter.oKButton());
            // A stick goes later.
            jobs.resetImport();
            verify(!KQMessagePresenter.activeMessage);
        }
    }
}
