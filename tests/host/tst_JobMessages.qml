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

        function test_errorFromBeforeTheStartIsTold() {
            jobs.twxJobProcessingUserError = KCEnums.jobNotStored;
            createTemporaryObject(messages, screen);
            compare(KQMessagePresenter.title, "A job cannot be printed.");
            compare(jobs.twxJobProcessingUserError, 0);
            answer(KQMessagePresenter.oKButton());
        }

        function test_eachReasonIsToldOnce() {
            const unreadable = 2, alsoUnreadable = 11;
            createTemporaryObject(messages, screen);
            for (const reason of [KCEnums.jobTooLarge, unreadable, alsoUnreadable, KCEnums.jobTooLarge])
                jobs.twxJobProcessingUserError = reason;
            for (const text of ["It is too large.", "Its file cannot be read."]) {
                verify(KQMessagePresenter.message.startsWith(text));
                answer(KQMessagePresenter.oKButton());
            }
            verify(!KQMessagePresenter.activeMessage);
            jobs.twxJobProcessingUserError = KCEnums.jobTooLarge;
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
