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

        function test_comesAgainOnlyForAnotherRoll() {
            const hasLabels = "FirmwareDriver/SubstratePrinterProperties/MediaTofSensorBlocked";
            Printer.set(headOpen, false);
            Printer.set(hasLabels, true);
            Printer.set(mode, 3);
            Printer.set(isReady, true);
            const shown = createTemporaryObject(setup, screen);
            // It measures the same labels again, as after a page has held it.
            Printer.set(isReady, false);
            verify(!shown.isOpen);
            for (const [name, value] of [[headOpen, true], [hasLabels, false], [hasLabels, true], [headOpen, false]])
                Printer.set(name, value);
            verify(shown.isOpen);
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

        function test_leadsBackUntilLabelsAreMeasured() {
            const shown = createTemporaryObject(setup, screen);
            Printer.set(isReady, false);
            load(3);
            for (const button of ["Continuous", "Next", "Next", "Done"])
                touchText(shown, button);
            compare([shown.isOpen, shown.isUnfinished], [false, true]);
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

        function test_onlyTheUserEndsItsCalibration_data() {
            return [
                { tag: "by Home", end: shown => shown.leave(), isUnfinished: true },
                { tag: "with other labels", disturb: () => load(2), end: shown => shown.back(), isUnfinished: false }
            ];
        }

        function test_onlyTheUserEndsItsCalibration(row) {
            const shown = createTemporaryObject(setup, screen);
            load(3);
            for (const button of ["Notched", "Next", "Next", "Next", "Calibrate"])
                touchText(shown, button);
            row.disturb?.();
            const request = "FirmwareDriver/TrackOperation/RequestMotionSuspension";
            compare([shown.isOpen, Printer.sent(request)], [true, true]);
            row.end(shown);
            tryVerify(() => Printer.sent(request) === false);
            compare([shown.isOpen, shown.isUnfinished], [false, row.isUnfinished]);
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
