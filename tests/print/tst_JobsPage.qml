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
            const places = jobs.object.fileNameAt(0) === "file" ? [0, 1] : [1, 0];
            const page = createTemporaryObject(jobsPage, strip);
            compare(places.map(page.canPrint), [true, true]);
            jobs.importing = true;
            compare(places.map(page.canPrint), [false, true]);
        }

        /// The printer may have drawn another job just now, and that ends the choice.
        function test_templateOpensWhileAnotherJobIsQueued() {
            Printer.write("/Store/JobStore/template/MetaData.json", '{"JobName":"template","JobType":"Store","JobSource":"TWK"}');
            Printer.write("/Store/JobStore/template/template.TWXP",
                          '{"Part":{"Width":1,"Height":1},"Prompts":[{"Text":"Name","Type":"text"}],"Labels":[{}]}');
            const folder = Printer.write("/Store/JobStore/template/TransferDone", "").replace("/TransferDone", "");
            jobs.updateList();
            tryVerify(() => Array.from({ length: jobs.numFiles }, (_, place) => jobs.object.pathNameAt(place)).includes(folder));
            // Hidden, so that nothing sorts the jobs meanwhile.
            const page = createTemporaryObject(jobsPage, strip, { visible: false });
            page.showJobs();
            page.childrenChanged.connect(() => jobs.clearAllSelection());
            page.open(folder, 0);
            compare(KQMessagePresenter.title, "");
            compare(findChild(page, "fields").children.length, 1);
        }
    }
}
