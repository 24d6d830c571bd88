import QtQuick
import QtTest
import KCScreens
import KCSupport
import "../support"

TestScreen {
    id: screen

    Component {
        id: setup

        PeelSetup {
            anchors.fill: parent
            isConnected: true
        }
    }

    Component {
        id: labelSetup

        ManualLabelSetup {
            anchors.fill: parent
            isConnected: true
        }
    }

    PageTest {
        name: "PeelSetup"

        readonly property string mode: "/PrinterAccessoryOperations/PrinterAccessoryMode"
        readonly property string state: "/PrinterAccessoryOperations/PeelInitializationState"
        readonly property string accessory: "FirmwareDriver/AccessoryProperties/PostPrintAccessoryType"
        readonly property string headOpen: "FirmwareDriver/Error/HeadOpenError"
        readonly property string feedLength: "FirmwareDriver/General/FeedLengthInMils"
        readonly property string feeding: "FirmwareDriver/General/IsFeedCutInProgress"
        readonly property string preparing: "FirmwareDriver/AccessoryProperties/AccessoryPreparingState"
        readonly property string startOfScreen: "start"
        readonly property int path: 1
        readonly property int rewind: 3
        readonly property int ready: 5
        // The values of "preparing"
        readonly property int holdPrinting: 0
        readonly property int done: 3
        readonly property int readyForPrint: 4

        function prepare() {
            KQFeatures.present = [KCFeatures.haldenMediaSupport, KCFeatures.plugAndPlayAccessory];
            Printer.set(accessory, KCSettings.accessoryPeelWithLabelTakenSensor);
            Printer.set("FirmwareDriver/AccessoryProperties/PeelAccessoryDeviceInitialized", true);
            Printer.set("FirmwareDriver/SubstratePrinterProperties/MediaTofSensorBlocked", true);
            Printer.set("FirmwareDriver/Error/RibbonInvalidCRC", false);
        }

        function test_comesWhenLabelsNeedTheirPath_data() {
            return [
                { tag: "peel", mode: KCSettings.peelMode, comes: true },
                { tag: "rewind", mode: KCSettings.internalRewinder, comes: true },
                { tag: "tear off", mode: KCSettings.tearOffMode, comes: false },
                { tag: "new labels first", mode: KCSettings.peelMode, waits: true, comes: false },
                { tag: "another accessory", mode: KCSettings.peelMode, type: KCSettings.accessoryCutter, comes: false },
                { tag: "no labels", mode: KCSettings.peelMode, noLabels: true, comes: false },
                { tag: "printer error", mode: KCSettings.peelMode, error: true, comes: false }
            ];
        }

        function test_comesWhenLabelsNeedTheirPath(row) {
            if (row.type !== undefined)
                Printer.set(accessory, row.type);
            Printer.set("FirmwareDriver/SubstratePrinterProperties/MediaTofSensorBlocked", !row.noLabels);
            const shown = createTemporaryObject(setup, screen, { waits: row.waits ?? false });
            Printer.set(mode, row.mode);
            Printer.set("FirmwareDriver/Error/SubstrateStallError", row.error ?? false);
            compare(shown.isOpen, row.comes);
        }

        function test_leadsThroughTheSteps_data() {
            return [
                { tag: "peel", mode: KCSettings.peelMode, first: 14000, comesAgain: false },
                { tag: "rewind", mode: KCSettings.internalRewinder, first: 22000, comesAgain: true },
                { tag: "printer that cannot be held", mode: KCSettings.peelMode, features: [KCFeatures.plugAndPlayAccessory], first: 14000, comesAgain: false }
            ];
        }

        function test_leadsThroughTheSteps(row) {
            KQFeatures.present = row.features ?? KQFeatures.present;
            const shown = createTemporaryObject(setup, screen);
            Printer.set(mode, row.mode);
            touchText(shown, "Next");
            compare(Printer.get(feedLength), row.first);
            Printer.set(feeding, true);
            verify(!findChild(shown, "right").enabled);
            Printer.set(feeding, false);
            // The user may reach further in with the printhead open.
            Printer.set(headOpen, true);
            verify(shown.isOpen);
            verify(!findChild(shown, "right").enabled);
            Printer.set(headOpen, false);
            touchText(shown, "Next");
            compare(Printer.get(feedLength), 4000);
            touchText(shown, "Done");
            verify(!shown.isOpen);
            compare(Printer.get(feedLength), 0);
            tryVerify(() => Printer.get(state) === ready);
            // Only the rewinder may have lost its labels.
            Printer.set(headOpen, true);
            Printer.set(headOpen, false);
            compare(shown.isOpen, row.comesAgain);
        }

        function test_nothingIsPrintedWhileHandsAreAtTheLabels_data() {
            const stall = "FirmwareDriver/Error/SubstrateStallError";
            return [
                { tag: "undisturbed", disturbance: [] },
                { tag: "printhead opened", disturbance: [[headOpen, true], [headOpen, false]] },
                { tag: "labels stuck", disturbance: [[stall, true], [stall, false]] },
                { tag: "module taken off", disturbance: [[accessory, KCSettings.accessoryTearBar]] },
                { tag: "another mode", disturbance: [[mode, KCSettings.tearOffMode]] },
                { tag: "start of the screen", disturbance: [[startOfScreen]] }
            ];
        }

        function test_nothingIsPrintedWhileHandsAreAtTheLabels(row) {
            Printer.set(preparing, done);
            let shown = createTemporaryObject(setup, screen);
            Printer.set(mode, KCSettings.peelMode);
            touchText(shown, "Next");
            tryCompare(KCSettings, "holdingPage", shown);
            for (const [name, value] of row.disturbance) {
                if (name === startOfScreen) {
                    KCSettings.setHolding(shown, false);
                    shown.destroy();
                    shown = createTemporaryObject(setup, screen);
                } else {
                    Printer.set(name, value);
                }
                compare([shown.isOpen, Printer.get(preparing)], [true, holdPrinting]);
            }
            tryCompare(KCSettings, "holdingPage", shown);
            // It has prepared its accessory only now.
            Printer.set(preparing, done);
            compare(Printer.get(preparing), holdPrinting);
            shown.leave();
            tryCompare(KCSettings, "holdingPage", null);
        }

        function test_nothingIsPrintedOnLabelsThatAreHalfThreaded_data() {
            return [
                { tag: "threaded later", end: shown => {
                    shown.open();
                    touchText(shown, "Skip");
                } },
                { tag: "mode without a path", end: () => Printer.set(mode, KCSettings.tearOffMode) },
                { tag: "such a mode after a start of the screen", startsAnew: true, end: () => Printer.set(mode, KCSettings.tearOffMode) }
            ];
        }

        function test_nothingIsPrintedOnLabelsThatAreHalfThreaded(row) {
            let shown = createTemporaryObject(setup, screen);
            Printer.set(preparing, done);
            Printer.set(mode, KCSettings.peelMode);
            touchText(shown, "Next");
            shown.leave();
            // Other labels were loaded.
            Printer.set(preparing, done);
            compare(Printer.get(preparing), holdPrinting);
            if (row.startsAnew) {
                shown.destroy();
                shown = createTemporaryObject(setup, screen);
            }
            row.end(shown);
            tryVerify(() => Printer.get(preparing) === readyForPrint);
        }

        function test_lostPrinterIsNotCovered() {
            const shown = createTemporaryObject(setup, screen);
            Printer.set(mode, KCSettings.peelMode);
            touchText(shown, "Next");
            shown.isConnected = false;
            verify(!shown.isOpen);
        }

        function test_labelsAreDescribedFirst() {
            const labels = createTemporaryObject(labelSetup, screen);
            const shown = createTemporaryObject(setup, screen, { waits: Qt.binding(() => labels.isOpen || labels.isDue) });
            Printer.set("/HaldenMediaOperations/HaldenMediaWalkthroughStepsDone", false);
            Printer.set(headOpen, true);
            Printer.set("FirmwareDriver/SubstratePrinterProperties/SubstrateMode", 3);
            Printer.set(mode, KCSettings.peelMode);
            Printer.set(headOpen, false);
            compare([labels.isOpen, shown.isOpen], [true, false]);
            labels.back();
            compare([labels.isOpen, shown.isOpen], [false, true]);
            shown.back();
            // The printer still waits for both.
            compare([labels.isUnfinished, shown.isUnfinished], [true, true]);
            shown.open();
            touchText(shown, "Skip");
            tryCompare(shown, "isUnfinished", false);
            Printer.set("FirmwareDriver/PrintOperations/ReadyForHaldenPrinting", true);
            verify(!labels.isUnfinished);
        }

        function test_leftHalfWayComesAgainWithTheNextLabels() {
            const shown = createTemporaryObject(setup, screen);
            Printer.set(mode, KCSettings.peelMode);
            touchText(shown, "Next");
            verify(shown.back());
            verify(shown.isOpen);
            verify(shown.back());
            verify(!shown.isOpen);
            compare(Printer.get(feedLength), 0);
            compare(Printer.get(state), path);
            Printer.set(headOpen, true);
            Printer.set(headOpen, false);
            tryVerify(() => shown.isOpen);
            touchText(shown, "Skip");
            verify(!shown.isOpen);
            tryVerify(() => Printer.get(state) === ready);
        }
    }
}
