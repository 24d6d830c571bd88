import QtQuick
import QtTest
import KCScreens
import KCSupport
import "../support"

TestScreen {
    id: screen

    Component {
        id: setup

        ManualLabelSetup {
            anchors.fill: parent
            isConnected: true
        }
    }

    PageTest {
        name: "ManualLabelSetup"

        readonly property string mode: "FirmwareDriver/SubstratePrinterProperties/SubstrateMode"
        readonly property string headOpen: "FirmwareDriver/Error/HeadOpenError"
        readonly property string isReady: "FirmwareDriver/PrintOperations/ReadyForHaldenPrinting"
        readonly property string isDone: "/HaldenMediaOperations/HaldenMediaWalkthroughStepsDone"
        readonly property string measure: "FirmwareDriver/PrintOperations/PerformHaldenMediaDimensionCalibration"

        function prepare() {
            KQFeatures.present = [KCFeatures.haldenMediaSupport];
            Printer.set(isDone, false);
        }

        function load(newMode) {
            Printer.set(headOpen, true);
            Printer.set(mode, newMode);
            Printer.set(headOpen, false);
        }

        function test_comesForLabelsWithoutChip_data() {
            return [
                { tag: "manual", mode: 3, comes: true },
                { tag: "smart", mode: 2, comes: false },
                { tag: "not wanted", mode: 3, notWanted: true, comes: false },
                { tag: "set on a page", mode: 3, onPage: true, comes: false }
            ];
        }

        function test_comesForLabelsWithoutChip(row) {
            Printer.set("/HaldenMediaOperations/DoNotShowNewLabelRollDetected", row.notWanted ?? false);
            KCSettings.doNotShowManualSetupWizard = row.onPage ?? false;
            const shown = createTemporaryObject(setup, screen);
            load(row.mode);
            compare(shown.isOpen, row.comes);
            KCSettings.doNotShowManualSetupWizard = false;
        }

        function test_comesAtTheStartUnlessLabelsAreSetUp_data() {
            return [{ tag: "set up", isReady: true }, { tag: "left half-way", isReady: false }];
        }

        function test_comesAtTheStartUnlessLabelsAreSetUp(row) {
            Printer.set(headOpen, false);
            Printer.set(mode, 3);
            Printer.set(isReady, row.isReady);
            const shown = createTemporaryObject(setup, screen);
            compare(shown.isOpen, !row.isReady);
        }

        function test_leadsThroughAllSettings() {
            const shown = createTemporaryObject(setup, screen);
            load(3);
            touchText(shown, "Notched");
            touchText(shown, "Next");
            touchText(shown, "Direct Thermal");
            touchText(shown, "Next");
            Printer.set(headOpen, true);
            verify(shown.isOpen);
            Printer.set(headOpen, false);
            touchText(shown, "Next");
            touchText(shown, "Done");
            verify(!shown.isOpen);
            compare(Printer.get("FirmwareDriver/SubstratePrinterProperties/HaldenLabelRollType"), KCSettings.labelTypeNotched);
            compare(Printer.get("FirmwareDriver/SubstratePrinterProperties/HaldenLabelThermalPrintingMethod"), KCSettings.directThermal);
            compare(Printer.get(measure), true);
            verify(Printer.get(isDone));
        }

        function test_leadsBackToLabelsThatWereNotMeasured_data() {
            return [
                { tag: "in vain", fail: () => Printer.set("FirmwareDriver/Error/FailureCalibratingLabelsError", true) },
                { tag: "opened", fail: () => Printer.set(headOpen, true) },
                { tag: "in silence", fail: shown => findChild(shown, "measuring").interval = 1 }
            ];
        }

        function test_leadsBackToLabelsThatWereNotMeasured(row) {
            const shown = createTemporaryObject(setup, screen);
            Printer.set(isReady, false);
            load(3);
            for (const button of ["Continuous", "Next", "Next", "Done"])
                touchText(shown, button);
            // The printer measures them.
            verify(!shown.isUnfinished);
            row.fail(shown);
            tryVerify(() => shown.isUnfinished);
            Printer.set(isReady, true);
            verify(!shown.isUnfinished);
        }

        function test_setsNoSensorForContinuousLabels() {
            const shown = createTemporaryObject(setup, screen);
            load(3);
            touchText(shown, "Continuous");
            touchText(shown, "Next");
            touchText(shown, "Next");
            verify(findText(shown, "Done"));
            touchText(shown, "Previous");
            verify(findText(shown, "Thermal Transfer"));
        }

        function test_staysAwayWhenItsCalibrationEnds_data() {
            return [
                { tag: "left by the user", end: shown => shown.leave(), isUnfinished: true, isHeld: false },
                { tag: "other labels", end: () => load(2), isUnfinished: false, isHeld: true }
            ];
        }

        function test_staysAwayWhenItsCalibrationEnds(row) {
            const shown = createTemporaryObject(setup, screen);
            load(3);
            for (const button of ["Notched", "Next", "Next", "Next", "Calibrate"])
                touchText(shown, button);
            row.end(shown);
            verify(!shown.isOpen);
            compare(shown.isUnfinished, row.isUnfinished);
            compare(Printer.sent("FirmwareDriver/TrackOperation/RequestMotionSuspension"), row.isHeld);
        }

        function test_nobodyGoesOnWithoutThePrinter() {
            const shown = createTemporaryObject(setup, screen);
            load(3);
            Printer.set(headOpen, true);
            verify(shown.isOpen);
            shown.isConnected = false;
            verify(!shown.isOpen);
        }

        function test_staysAwayOnceItIsLeft() {
            const shown = createTemporaryObject(setup, screen);
            load(3);
            touchText(shown, "Next");
            verify(shown.back());
            verify(shown.isOpen);
            verify(shown.back());
            verify(!shown.isOpen);
            compare(Printer.get(measure), undefined);
            load(3);
            verify(!shown.isOpen);
            verify(!shown.back());
        }
    }
}
