import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: strip
        PixelArrayView {}
    }

    Component {
        id: profile
        SensorProfileView {}
    }

    Component {
        id: takenSensor
        LabelTakenSensorView {}
    }

    Component {
        id: errors
        ErrorView {}
    }

    Component {
        id: details
        PrinterConfigView {}
    }

    PageTest {
        name: "DiagnosticsTests"

        readonly property string media: "FirmwareDriver/SubstratePrinterProperties/"
        readonly property string job: "JobHandler/PrintOperations/ZPLCommandToProcess"
        readonly property string headOpen: "FirmwareDriver/Error/HeadOpenError"
        readonly property string rotation: "FirmwareDriver/PrintOperations/RotatePage"
        readonly property string profileState: "FirmwareDriver/Test/LabelProfileDataCollectState"
        readonly property StripPrint stripPrint: DiagnosticsSettings.stripPrint

        function prepare() {
            KQFeatures.present = [KCFeatures.haldenMediaSupport, KCFeatures.zplScripting, KCFeatures.plugAndPlayAccessory];
            Printer.set(headOpen, false);
            Printer.set(media + "SubstrateMode", KQHaldenMediaInterface.mediaModeManual());
            KQZPLInterface.haldenLabelWidthMils = 2000;
            KQZPLInterface.haldenLabelHeightMils = 1000;
            // Another program has changed it.
            KQZPLInterface.zplLabelWidthMils = 2500;
            KQHaldenMediaInterface.labelRollType = KCSettings.labelTypeContinuous;
        }

        function open(page) {
            return createTemporaryObject(page, screen);
        }

        function labelSize() {
            return [KQZPLInterface.zplLabelWidthMils, KQZPLInterface.zplLabelHeightMils, KQZPLInterface.rotatePage].join(" ");
        }

        function load(mode) {
            Printer.set(media + "SubstrateMode", KQHaldenMediaInterface[mode]());
        }

        function test_stripPutsLabelSizeBack_data() {
            const isPrinting = "FirmwareDriver/PrintOperations/IsPrinting";
            return [
                { tag: "printed", end: () => {
                    Printer.set(isPrinting, true);
                    Printer.set(isPrinting, false);
                } },
                { tag: "printhead opened", end: () => Printer.set(headOpen, true) },
                { tag: "page left before the end", end: page => {
                    Printer.set(isPrinting, true);
                    page.handleHome();
                    verify(KQZPLInterface.rotatePage);
                    Printer.set(isPrinting, false);
                } },
                { tag: "refused and page left", end: page => page.handleBack() },
                { tag: "smart label", smart: true, end: page => page.destroy() }
            ];
        }

        function test_stripPutsLabelSizeBack(row) {
            if (row.smart)
                load("mediaModeSmart");
            const before = labelSize();
            const page = open(strip);
            touchText(page, "Print");
            findPrompt(page).printLabel();
            compare(labelSize(), row.smart ? before.replace("false", "true") : "4000 12000 true");
            // A second one would take the changed size for the user's.
            verify(!page.button.enabled);
            stripPrint.start(KQPixelArrayTestStrip, "printPixelArray");
            tryVerify(() => stripPrint.printing);
            verify(Printer.get(job));
            row.end(page);
            tryVerify(() => !stripPrint.running);
            compare(labelSize(), before);
        }

        function test_noStripBehindAJob() {
            const page = open(strip);
            touchText(page, "Print");
            Printer.set("FirmwareDriver/PrintOperations/IsPrinting", true);
            findPrompt(page).printLabel();
            for (const touches of [false, true]) {
                if (touches)
                    touchText(page, "Print");
                compare([KQMessagePresenter.message, findPrompt(page).visible], ["Job(s) in the queue. Complete / cancel them to continue.", false]);
                answer("OK");
            }
            Printer.set("FirmwareDriver/PrintOperations/IsPrinting", false);
            const before = labelSize();
            stripPrint.start(KQPixelArrayTestStrip, "printPixelArray");
            Printer.spool(1);
            tryVerify(() => !stripPrint.running);
            compare([labelSize(), Printer.get(job)], [before, undefined]);
            Printer.spool(0);
        }

        function findPrompt(page) {
            return Array.from(page.children).find(child => child.usePrintFile === false);
        }

        function test_whatKeepsPrinterFromPrinting_data() {
            return [
                { tag: "printhead", open: true, ready: false, text: "Printhead is open.\n\nClose printhead to proceed." },
                { tag: "printhead of a printer that cannot be held", features: [], open: true, ready: false, text: "Printhead is open.\n\nClose printhead to proceed." },
                { tag: "labels", ready: false, text: "Manual label is not ready for printing. Ensure Feed / Calibrate has been performed before printing." },
                { tag: "nothing", ready: true, text: "" }
            ];
        }

        function test_whatKeepsPrinterFromPrinting(row) {
            KQFeatures.present = row.features ?? KQFeatures.present;
            Printer.set(headOpen, row.open === true);
            KQHaldenMediaInterface.labelRollType = row.ready ? KCSettings.labelTypeContinuous : KCSettings.labelTypeGaped;
            const page = open(strip);
            touchText(page, "Print");
            compare(KQMessagePresenter.activeMessage, row.text !== "");
            compare(findPrompt(page).visible, row.text === "");
            if (!row.text)
                return;
            compare(KQMessagePresenter.title, "Pixel Array");
            compare(KQMessagePresenter.message, row.text);
            answer("OK");
        }

        function test_logsAreReadAgainBeforeTheyAreDeleted() {
            const page = open(errors);
            // The page has read no file of this folder yet.
            Printer.set("PrinterAnalytics/General/AnalyticsLogFileName", Qt.resolvedUrl("../../src/settings/log.json").toString().slice("file://".length));
            KQAnalyticsParser.totalErrorEntries = 1;
            touchText(page, "Export Data");
            answer("Yes");
            verify(!KQMessagePresenter.activeMessage);
            verify(Printer.get("PrinterAnalytics/General/DecompressAnalyticsLog"));
            Printer.set("PrinterAnalytics/General/DecompressingAnalyticsLogDone", true);
            ignoreWarning(/Cannot write/); // without a stick
            tryVerify(() => KQMessagePresenter.activeMessage);
            answer("OK");
        }

        function test_profileOfContinuousLabelsIsRefused() {
            const page = open(profile);
            touchText(page, "Test");
            compare(KQMessagePresenter.message, "Label detected is continuous. Use die-cut label for this test.");
            answer("OK");
            verify(!page.generateProfileInProgress);
        }

        function test_profileWaitsForTheJob() {
            const status = "FirmwareDriver/PrintOperations/PrintJobStatus";
            KQFeatures.present = [KCFeatures.spooledPrintManager];
            Printer.spool(1);
            tryVerify(() => KCCurrentJob.exists);
            Printer.set(status, "Printing");
            const page = open(profile);
            verify(!page.button.enabled);
            Printer.set(status, "Print Paused");
            verify(page.button.enabled);
            Printer.spool(0);
            tryVerify(() => !KCCurrentJob.exists);
        }

        function test_failedProfileIsTold() {
            KQHaldenMediaInterface.labelRollType = KCSettings.labelTypeGaped;
            const page = open(profile);
            touchText(page, "Test");
            verify(page.generateProfileInProgress);
            verify(Printer.get("FirmwareDriver/Test/CollectLabelProfileData"));
            // There are no readings although the printer tells success.
            Printer.set(profileState, page.dataCollectStateSuccess);
            tryVerify(() => KQMessagePresenter.activeMessage);
            verify(!page.generateProfileInProgress);
            answer("OK");
            compare(Printer.get(profileState), page.dataCollectStateUnknown);
        }

        function test_nobodyWaitsForAProfileThatWasLeft() {
            KQHaldenMediaInterface.labelRollType = KCSettings.labelTypeGaped;
            const left = open(profile);
            touchText(left, "Test");
            left.handleBack();
            Printer.set(profileState, left.dataCollectStateFailed);
            const page = open(profile);
            verify(!KQMessagePresenter.activeMessage);
            touchText(page, "Test");
            Printer.set(profileState, page.dataCollectStateFailed);
            verify(KQMessagePresenter.activeMessage);
            answer("OK");
        }

        function test_sensorIsCountedWhenItGetsFree() {
            const blocked = "FirmwareDriver/General/PeelLabelTakenTofSensorBlocked";
            Printer.set(blocked, true);
            const page = open(takenSensor);
            for (let count = 1; count <= 2; ++count) {
                touchText(page, "Test");
                verify(KQPrinterAccessoryMode.monitorPeelLabelTakenSensor);
                Printer.set(blocked, false);
                compare(page.sensorToggleCount, count);
                verify(!KQPrinterAccessoryMode.monitorPeelLabelTakenSensor);
                Printer.set(blocked, true);
            }
            touchText(page, "Test");
            Printer.set(headOpen, true);
            verify(!KQPrinterAccessoryMode.monitorPeelLabelTakenSensor);
            verify(!page.button.enabled);
            Printer.set(headOpen, false);
            touchText(page, "Test");
            page.handleBack();
            verify(!KQPrinterAccessoryMode.monitorPeelLabelTakenSensor);
            compare(page.sensorToggleCount, 0);
        }

        function test_failedExportIsTold() {
            const page = open(errors);
            ignoreWarning(/Cannot write/); // without a stick
            page.exportErrors(true);
            tryCompare(KQMessagePresenter, "message", page.errorMsg);
            verify(page.visible);
            answer("OK");
        }

        function test_detailsShowEverySetting() {
            const page = open(details);
            compare(page.sections.length, 17);
            compare(page.sections.reduce((sum, section) => sum + section.rows.length, 0), 57);
            for (const section of page.sections)
                verify(section.title && section.rows.every(row => row.name && row.value !== undefined), section.title);
            const lift = page.sections[0].rows.find(row => row.name === "Printhead Auto Lift");
            compare(lift.value, "Off");
            verify(KQPrinterConfigurationTestStrip.printheadAutoLiftDisabled);
            page.handleBack();
            Printer.set("FirmwareDriver/ProductInfo/PrinterSerialNumber", "SN-2");
            page.visible = true;
            verify(page.header.endsWith("SN-2"));
        }
    }
}
