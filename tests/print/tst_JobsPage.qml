import QtQuick
import Print
import "../support"

TestScreen {
    id: screen

    // Too low for a row: there is no provider of their pictures.
    Item {
        id: strip
        height: 1
    }

    Component {
        id: jobsPage
        JobsPage {}
    }

    PageTest {
        name: "JobsPage"

        readonly property var jobs: KQStoredPrintJobsManager

        /// The printer takes one file at a time, and what it refuses must not seem to be coming.
        function test_fileWaitsForTheImportOfAnother() {
            Printer.write("/Store/JobStore/folder/MetaData.json", '{"JobName":"folder"}');
            Printer.write("/Store/JobStore/folder/TransferDone", "");
            Printer.write("/media/usb1/file.prn", "");
            jobs.externalUSBAvailable = true;
            jobs.updateList();
            tryVerify(() => jobs.numFiles === 2);
            const places = [0, 1].sort(place => jobs.object.fileNameAt(place) === "file" ? -1 : 1);
            const page = createTemporaryObject(jobsPage, strip);
            compare(places.map(page.canPrint), [true, true]);
            jobs.importing = true;
            compare(places.map(page.canPrint), [false, true]);
        }
    }
}
