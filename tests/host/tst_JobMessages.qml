import QtQuick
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

        function test_failedImportIsToldOnce() {
            createTemporaryObject(messages, screen);
            jobs.importing = true;
            Printer.set("/AppMessaging/ErrorDuringImportPrintJobs", true);
            jobs.importing = false;
            compare(KQMessagePresenter.title, "Cannot print this job.");
            answer(KQMessagePresenter.oKButton());
            // A stick goes later.
            jobs.resetImport();
            verify(!KQMessagePresenter.activeMessage);
        }
    }
}
