import QtQuick
import KCSupport
import Print
import "../support"

TestScreen {
    id: screen

    // Too low for any row but the current one, also for those that a list makes ahead.
    Item {
        id: strip
        height: -1000
    }

    Component {
        id: jobsPage
        JobsPage {}
    }

    Component {
        id: lateList

        Connections {
            property Item list
            property string firstJob

            target: KQStoredPrintJobsManager

            function onFileListSizeOrOrderChanged() {
                list.model = [];
                firstJob = target.object.pathNameAt(0);
            }
        }
    }

    PageTest {
        name: "JobsPage"

        readonly property var jobs: KQStoredPrintJobsManager

        function storeJob(folder, data, volume = "/Store") {
            const path = `${volume}/JobStore/${folder}`;
            Printer.write(`${path}/MetaData.json`, JSON.stringify(data));
            Printer.write(`${path}/0.thumbnail.bmp`, "P1 1 1 0");
            return Printer.write(`${path}/TransferDone`, "").replace("/TransferDone", "");
        }

        /// A picture goes with its job, so it has to be read before.
        function arePicturesRead(item) {
            const loading = 2; // of images and of loaders
            return item.status !== loading && Array.from(item.children).every(arePicturesRead);
        }

        function paths() {
            return Array.from({ length: jobs.numFiles }, (_, place) => jobs.object.pathNameAt(place));
        }

        /// The list may change while it is read, and tryVerify() reads it once more at the end.
        function awaitJob(path) {
            let isListed = false;
            tryVerify(() => isListed = isListed || paths().includes(path));
        }

        /// The printer takes one file at a time, and what it refuses must not seem to be coming.
        function test_fileWaitsForTheImportOfAnother() {
            storeJob("folder", { JobName: "folder" });
            Printer.write("/media/usb1/file.prn", "");
            jobs.externalUSBAvailable = true;
            jobs.updateList();
            tryVerify(() => jobs.numFiles === 2);
            const places = jobs.object.fileNameAt(0) === "file" ? [0, 1] : [1, 0];
            const page = createTemporaryObject(jobsPage, strip);
            compare(places.map(page.canPrint), [true, true]);
            jobs.importing = true;
            compare(places.map(page.canPrint), [false, true]);
            jobs.importing = false;
        }

        function test_filesOfOneNameAreToldApart() {
            const files = ["", "Miller/", "Smith & Sons/Pumps/"].map(folder => Printer.write(`/media/usb1/${folder}Front.prn`, ""));
            jobs.externalUSBAvailable = true;
            jobs.updateList();
            tryVerify(() => files.every(file => paths().includes(file)));
            const page = createTemporaryObject(jobsPage, screen);
            tryVerify(() => findText(page, "Front  \u00b7  Miller") && findText(page, "Front  \u00b7  Smith & Sons/Pumps"));
            page.open(files[1]);
            verify(findText(page.frontPage(), "Miller"));
            page.frontPage().buttonClicked();
            compare(KQMessagePresenter.message, "Miller/Front");
            answer(KQMessagePresenter.cancelButton());
        }

        function test_questionNamesTheStickOfAJob() {
            const file = Printer.write("/media/usb1/sale.prn", "");
            const folder = storeJob("sale", { JobName: "sale" });
            jobs.externalUSBAvailable = true;
            jobs.updateList();
            tryVerify(() => paths().includes(file) && paths().includes(folder));
            const page = createTemporaryObject(jobsPage, strip);
            for (const [path, question] of [[file, "Delete this job from the USB drive?"], [folder, "Delete this job?"]]) {
                page.open(path);
                page.frontPage().buttonClicked();
                compare(KQMessagePresenter.title, question);
                answer(KQMessagePresenter.cancelButton());
            }
        }

        function test_lockedFilesAreNotDeleted_data() {
            return [
                { tag: "no lock", hasPassword: true, isLocked: false, isDeletable: true },
                { tag: "lock", hasPassword: true, isLocked: true, isDeletable: false },
                { tag: "lock without a password", hasPassword: false, isLocked: true, isDeletable: true }
            ];
        }

        function test_lockedFilesAreNotDeleted(row) {
            const folder = storeJob("kept", { JobName: "kept" });
            awaitJob(folder);
            Printer.set("SystemManager/General/AdminPasswordEnabled", row.hasPassword);
            Printer.set("SystemManager/General/ProtectManageFiles", row.isLocked);
            const page = createTemporaryObject(jobsPage, strip);
            page.open(folder);
            tryCompare(page.frontPage(), "buttonWorks", row.isDeletable);
        }

        function test_nothingPrintsOfADamagedJob() {
            const folder = storeJob("pulled out", {});
            awaitJob(folder);
            const page = createTemporaryObject(jobsPage, strip);
            const place = paths().indexOf(folder);
            compare([page.nameAt(place), page.canPrint(place)], ["pulled out", false]);
        }

        /// The number of rows stays the same.
        function test_rowChangesWithItsJob() {
            const older = storeJob("1", { JobName: "sent again", NumberOfPages: 1 });
            awaitJob(older);
            const page = createTemporaryObject(jobsPage, screen);
            tryVerify(() => findText(page, "1 label"));
            tryVerify(() => arePicturesRead(page));
            storeJob("2", { JobName: "sent again", NumberOfPages: 2 });
            tryVerify(() => findText(page, "2 labels"));
            verify(!findText(page, "1 label"));
            verify(!paths().includes(older));
        }

        /// So the list and the queue count them.
        function test_labelsSideBySideCountAsOne() {
            KQFeatures.present = [KCFeatures.spooledPrintManager];
            Printer.write("/Store/JobStore/wraps/wraps.TWXP", '{"Part":{"Width":1,"Height":1,"ColumnsPerSheet":3},"Labels":[{},{},{},{}]}');
            const folder = storeJob("wraps", { JobName: "wraps", JobType: "Store", JobSource: "UDF" });
            awaitJob(folder);
            const page = createTemporaryObject(jobsPage, strip);
            page.open(folder);
            compare(findText(page.frontPage(), "Total Labels").parent.value, "2");
        }

        function test_pageOfAReplacedJobCloses_data() {
            return [
                { tag: "told to who chooses copies", isQueueOpen: false },
                { tag: "behind the queue, where the user can delete it", isQueueOpen: true }
            ];
        }

        /// Its button would print nothing.
        function test_pageOfAReplacedJobCloses(row) {
            const older = storeJob("3", { JobName: "replaced" });
            awaitJob(older);
            const page = createTemporaryObject(jobsPage, strip);
            page.open(older);
            tryVerify(() => arePicturesRead(page));
            const opened = page.frontPage();
            strip.enabled = !row.isQueueOpen;
            storeJob("4", { JobName: "replaced" });
            tryVerify(() => !opened.visible);
            compare(KQMessagePresenter.activeMessage, !row.isQueueOpen);
            strip.enabled = true;
            if (row.isQueueOpen)
                return;
            compare(KQMessagePresenter.title, "This job no longer exists");
            answer(KQMessagePresenter.oKButton());
        }

        /// Many may arrive faster than the list shows them.
        function test_pageStaysWhenAJobArrivesThatIsNotShownYet() {
            const folder = storeJob("20", { JobName: "20" });
            awaitJob(folder);
            const page = createTemporaryObject(jobsPage, strip);
            const late = createTemporaryObject(lateList, page, { list: findChild(page, "jobs") });
            jobs.sortByIndex = 5; // the most labels first
            page.open(folder);
            tryCompare(late, "firstJob", storeJob("21", { JobName: "21", NumberOfPages: 99 }));
            compare(page.frontPage()?.path, folder);
        }

        /// Beside the name of the next one it would be taken for that.
        function test_pictureGoesWithItsJob() {
            const folders = ["5", "6"].map(name => storeJob(name, { JobName: name }));
            folders.forEach(awaitJob);
            const page = createTemporaryObject(jobsPage, strip);
            page.open(folders[0]);
            const picture = findChild(page.frontPage(), "picture");
            tryCompare(picture, "isEmpty", false);
            page.open(folders[1]);
            verify(picture.isEmpty);
            tryCompare(picture, "isEmpty", false);
        }

        function test_rowsStayWhenAJobArrivesAboveThem() {
            ["13", "14", "15", "16", "17", "18"].map(name => storeJob(name, { JobName: name })).forEach(awaitJob);
            const page = createTemporaryObject(jobsPage, screen);
            jobs.sortByIndex = 5; // the most labels first, since all these came within a second
            const list = findChild(page, "jobs");
            list.contentY = Math.round(KCStyle.menuDoubleRowHeight / 2);
            const {name} = list.itemAtIndex(1);
            const top = () => findText(page, name).mapToItem(list, 0, 0).y;
            const before = top();
            tryVerify(() => arePicturesRead(page));
            KCSettings.arrivalTime = 5000;
            const path = storeJob("19", { JobName: "19", NumberOfPages: 99 });
            awaitJob(path);
            tryVerify(() => list.paths[0] === path);
            compare(top(), before);
            touchText(page, name);
            verify(page.frontPage());
            KCSettings.arrivalTime = 0;
            tryVerify(() => arePicturesRead(page));
        }

        function test_touchHoldsWhileAJobArrives_data() {
            return [{ tag: "at the top", rows: 0 }, { tag: "further down", rows: 1 }];
        }

        function test_touchHoldsWhileAJobArrives(row) {
            const names = ["1", "2", "3", "4", "5", "6", "7", "8"].map(name => `${name} ${row.tag}`);
            names.map(name => storeJob(name, { JobName: name, NumberOfPages: 50 })).forEach(awaitJob);
            const page = createTemporaryObject(jobsPage, screen);
            jobs.sortByIndex = 5; // the most labels first, since all these came within a second
            jobs.sortFiles(5);
            const list = findChild(page, "jobs");
            list.positionViewAtIndex(row.rows, ListView.Beginning);
            tryVerify(() => isPlaced(list));
            const touched = list.itemAtIndex(1 + row.rows);
            const {x, y} = touched.mapToItem(page, 9, 9);
            mousePress(page, x, y);
            const path = storeJob("new " + row.tag, { JobName: "new " + row.tag, NumberOfPages: 200 + row.rows });
            tryVerify(() => list.paths[0] === path);
            wait(100);
            mouseRelease(page, x, y);
            compare(page.frontPage()?.title, touched.name);
        }

        /// A tap that was meant for the first row would print the job that has just come.
        function test_newJobTakesNoTouchAtOnce() {
            awaitJob(storeJob("22", { JobName: "visit 1" }));
            const page = createTemporaryObject(jobsPage, screen);
            KCSettings.arrivalTime = 5000;
            const opens = name => {
                touchText(page, name);
                return !!page.frontPage();
            };
            page.search("nothing");
            page.clearSearch();
            // Few enough to be seen.
            page.search("visit");
            verify(opens("visit 1"));
            page.frontPage().close();
            storeJob("23", { JobName: "visit 2" });
            verify(!opens("visit 2"));
            KCSettings.arrivalTime = 0;
            verify(opens("visit 2"));
        }

        function test_searchOfAnotherApplicationIsOver() {
            awaitJob(storeJob("left out", { JobName: "left out" }));
            jobs.searchFiles("something else");
            const page = createTemporaryObject(jobsPage, screen);
            tryVerify(() => findChild(page, "jobs").count > 0);
        }

        /// That ends the choice when it is done.
        function test_templateOpensWhileAnotherJobIsDeleted() {
            Printer.write("/Store/JobStore/template/template.TWXP",
                          '{"Part":{"Width":1,"Height":1},"Prompts":[{"Text":"Name","Type":"text"}],"Labels":[{}]}');
            const folder = storeJob("template", { JobName: "template", JobType: "Store", JobSource: "TWK" });
            awaitJob(folder);
            // Hidden, so that nothing sorts the jobs meanwhile.
            const page = createTemporaryObject(jobsPage, strip, { visible: false });
            page.showJobs();
            page.childrenChanged.connect(() => jobs.clearAllSelection());
            // It does not open while the list changes.
            tryVerify(() => {
                page.open(folder);
                return findChild(page, "fields");
            });
            compare(KQMessagePresenter.title, "");
            compare(findChild(page, "fields").children.length, 1);
        }

        /// Else its outdated labels would print until somebody leaves it.
        function test_replacedTemplateCloses_data() {
            return [{ tag: "from the list", searched: "" }, { tag: "from a search", searched: "renew" }];
        }

        function test_replacedTemplateCloses(row) {
            const storeTemplate = folder => {
                Printer.write(`/Store/JobStore/${folder}/renewed.TWXP`, '{"Part":{"Width":1,"Height":1},"Prompts":[{"Text":"Name","Type":"text"}],"Labels":[{}]}');
                return storeJob(folder, { JobName: "renewed", JobType: "Store", JobSource: "TWK" });
            };
            const older = storeTemplate("13");
            awaitJob(older);
            // That of the row before goes, and takes its picture along.
            tryVerify(() => !paths().some(path => path.endsWith("/14")));
            const page = createTemporaryObject(jobsPage, strip);
            if (row.searched !== "")
                page.search(row.searched);
            page.open(older);
            tryVerify(() => arePicturesRead(page));
            const template = page.frontPage();
            storeTemplate("14");
            tryVerify(() => !template.visible);
            compare(KQMessagePresenter.title, "Open this template again");
            answer(KQMessagePresenter.oKButton());
        }

        /// What is filled in goes on printing. The stick may come back with another version.
        function test_templateStaysWhileItsStickIsOut() {
            const store = width => Printer.write("/media/usb1/out.twk", `{"Part":{"Width":${width},"Height":1},"Prompts":[{"Text":"Name","Type":"text"}],"Labels":[{}]}`);
            const plugIn = isIn => {
                jobs.externalUSBAvailable = isIn;
                jobs.updateList();
            };
            const file = store(1);
            plugIn(true);
            awaitJob(file);
            const page = createTemporaryObject(jobsPage, strip);
            page.open(file);
            const template = page.frontPage();
            store(2);
            plugIn(false);
            tryVerify(() => !paths().includes(file));
            verify(template.visible);
            plugIn(true);
            tryVerify(() => !template.visible);
            answer(KQMessagePresenter.oKButton());
        }

        function test_usersCopiesHoldForADesign_data() {
            return [{ tag: "chosen", steps: 2, copies: 3 }, { tag: "its own", steps: 0, copies: 1 }];
        }

        /// An application may order labels of the same design at any time.
        function test_usersCopiesHoldForADesign(row) {
            KQFeatures.present = [KCFeatures.spooledPrintManager];
            const design = Printer.write(`/Store/JobStore/${row.tag}/${row.tag}.TWXP`, '{"Part":{"Width":1,"Height":1},"Labels":[{}]}');
            const folder = storeJob(row.tag, { JobName: row.tag, JobType: "Store", JobSource: "UDF" });
            awaitJob(folder);
            const page = createTemporaryObject(jobsPage, strip);
            if (row.steps > 0) {
                page.open(folder);
                for (let step = 0; step < row.steps; ++step)
                    findChild(page.frontPage(), "plus").clicked();
            }
            KQDesignInstance.open(design);
            KQPrintOptions.refreshAllPrintOptions();
            KQPrintOptions.printCopies = 7;
            KQPrintOptions.updatePrintOptions();
            if (row.steps > 0)
                findChild(page.frontPage(), "print").clicked();
            else
                page.printJob(folder, 0);
            KQPrintOptions.refreshAllPrintOptions();
            compare(KQPrintOptions.printCopies, row.copies);
        }
    }
}
