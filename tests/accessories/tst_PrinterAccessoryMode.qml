import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: menuPage
        PrinterAccessoryMode {}
    }

    Component {
        id: modePage
        AccessorySettings {}
    }

    Component {
        id: backfeedPage
        BackfeedSettings {}
    }

    SignalSpy {
        id: homeJumps
        target: KQGeneralInterface
        signalName: "jumpToHomeScreenChanged"
    }

    PageTest {
        id: test

        name: "PrinterAccessoryMode"

        // Pages learn of a change later than a property has it.
        readonly property int shownMode: KQPrinterAccessoryMode.currentMode
        readonly property string accessory: "FirmwareDriver/AccessoryProperties/"

        function prepare() {
            KQFeatures.present = [KCFeatures.plugAndPlayAccessory];
            homeJumps.clear();
        }

        function fit(type) {
            Printer.set(accessory + "AccessoryDeviceCreated", false);
            Printer.set(accessory + "PostPrintAccessoryType", type);
            Printer.set(accessory + "EndCutterSubType", type === KCSettings.accessoryPerfCutter ? 3 : 1);
            Printer.set(accessory + "AccessoryDeviceCreated", true);
        }

        function open(page) {
            return createTemporaryObject(page, screen);
        }

        function test_menuFollowsAccessory() {
            const menu = open(menuPage);
            const names = () => menu.model.slice(1, -1).map(row => row[KCSettings.menuItemNameIndex]).join(", ");
            compare(menu.model[1][KCSettings.menuItemSwitchEnabledIndex], false);
            fit(KCSettings.accessoryPeelWithLabelTakenSensor);
            tryVerify(() => names() === "Mode Configuration, Peel-Off Position, Backfeed Delay");
            fit(KCSettings.accessoryCutter);
            tryVerify(() => names() === "Cut Offset, Cut Automatically");
            fit(KCSettings.accessoryTearBar);
            tryVerify(() => names() === "Tear-Off Offset");
            KQPrinterAccessoryMode.currentMode = KCSettings.internalRewinder;
            compare(names(), "");
        }

        function test_cutPageBelongsToCutter() {
            const menu = open(menuPage);
            fit(KCSettings.accessoryCutter);
            touchText(menu, "Cut Automatically");
            tryVerify(() => findText(menu, "End of Label"));
            fit(KCSettings.accessoryPerfCutter);
            tryVerify(() => !findText(menu, "End of Label"));
            touchText(menu, "Cut Automatically");
            tryVerify(() => findText(menu, "Combine Perf-Cut and Full-Cut"));
        }

        function test_autoNextNeedsSensor_data() {
            return [
                { tag: "without", accessory: KCSettings.accessoryPeelWithoutLabelTakenSensor, chosen: KCSettings.peelAndPresentManualNext },
                { tag: "with", accessory: KCSettings.accessoryPeelWithLabelTakenSensor, chosen: KCSettings.peelAndPresentAutoNext }
            ];
        }

        function test_autoNextNeedsSensor(row) {
            const menu = open(menuPage);
            fit(row.accessory);
            touchText(menu, "Mode Configuration");
            touchText(menu, "Auto Next");
            compare(KQPrinterAccessoryMode.peelAndPresentMode, row.chosen);
        }

        function test_delayIsStoredWhenLeft() {
            const menu = open(menuPage);
            fit(KCSettings.accessoryPeelWithLabelTakenSensor);
            touchText(menu, "Backfeed Delay");
            KQPrinterAccessoryMode.backFeedDelayInMilliSeconds = 300;
            mouseClick(findChild(menu, "plus"));
            compare(KQPrinterAccessoryMode.backFeedDelayInMilliSeconds, 300);
            menu.handleBack();
            compare(KQPrinterAccessoryMode.backFeedDelayInMilliSeconds, 350);
        }

        function test_modeIsConfirmed_data() {
            const beginJob = () => Printer.set("FirmwareDriver/PrintOperations/IsPrinting", true);
            return [
                { tag: "no", button: "No", mode: KCSettings.peelMode, goesHome: false },
                { tag: "yes", button: "Yes", mode: KCSettings.tearOffMode, goesHome: true },
                { tag: "another accessory meanwhile", fitted: KCSettings.accessoryCutter, button: "Yes", mode: KCSettings.autoCutter, goesHome: false },
                { tag: "a job meanwhile", before: beginJob, button: "Yes", mode: KCSettings.peelMode, goesHome: false }
            ];
        }

        function test_modeIsConfirmed(row) {
            const page = open(modePage);
            fit(KCSettings.accessoryPeelWithoutLabelTakenSensor);
            touchText(page, "Peel");
            verify(!KQMessagePresenter.activeMessage);
            touchText(page, "Tear-Off");
            if (row.fitted !== undefined) {
                fit(row.fitted);
                tryCompare(test, "shownMode", row.mode);
            }
            row.before?.();
            answer(row.button);
            compare([KQPrinterAccessoryMode.currentMode, homeJumps.count > 0], [row.mode, row.goesHome]);
        }

        function test_wizardWaitsForAccessory() {
            const page = open(modePage);
            KQGeneralInterface.runSetupWizard = true;
            fit(KCSettings.accessoryPeelWithoutLabelTakenSensor);
            touchText(page, "Internal Rewinder");
            answer("Yes");
            const lock = findChild(page, "lock");
            verify(!lock.visible);
            compare(homeJumps.count, 0);
            Printer.set(accessory + "AccessoryPreparingState", 1);
            Printer.set(accessory + "AccessoryPreparingState", 3);
            verify(lock.visible);
            tryVerify(() => !lock.visible);
        }

        function test_resetReachesOnlySeenPage() {
            const page = open(backfeedPage);
            touchText(page, "Backfeed Disabled");
            compare(KQPrinterAccessoryMode.perfCutPrintFeatureForwardOnly, true);
            page.visible = false;
            SettingsSettings.rightPanelReset = !SettingsSettings.rightPanelReset;
            compare(KQPrinterAccessoryMode.perfCutPrintFeatureForwardOnly, true);
            page.visible = true;
            SettingsSettings.rightPanelReset = !SettingsSettings.rightPanelReset;
            compare(KQPrinterAccessoryMode.perfCutPrintFeatureForwardOnly, false);
        }

        function test_offsetsAreShownInSteps_data() {
            return [
                { tag: "up", mils: 125, inches: "0.13in", millimeters: "3.25mm" },
                { tag: "down", mils: -125, inches: "-0.12in", millimeters: "-3.00mm" },
                { tag: "not exact in binary", mils: 145, inches: "0.15in", millimeters: "3.75mm" }
            ];
        }

        function test_offsetsAreShownInSteps(row) {
            const settings = PrinterAccessoryModeSettings;
            const shown = () => settings.accessoryModeSettingsList[settings.tearOffOffset][KCSettings.menuItemDisplayValueIndex];
            KQPrinterAccessoryMode.tearOffOffsetInMils = row.mils;
            KQDisplayPreferences.measurementUnit = KCEnums.inches;
            compare(shown(), row.inches);
            KQDisplayPreferences.measurementUnit = KCEnums.milliMeters;
            compare(shown(), row.millimeters);
        }

        function test_activeOffsetIsEdited_data() {
            const {cutOffset, rfidManualOverrideTagOffset, cutDepth} = PrinterAccessoryModeSettings;
            return [
                { tag: "cut", kind: cutOffset, title: "Cut Offset", cut: 30, regular: 7, manual: 7 },
                { tag: "manual tag", kind: rfidManualOverrideTagOffset, title: "Tag Offset", cut: 7, regular: 30, manual: 30 },
                { tag: "none", kind: cutDepth, title: "", cut: 7, regular: 7, manual: 7 }
            ];
        }

        function test_activeOffsetIsEdited(row) {
            KQFeatures.present = [KCFeatures.plugAndPlayAccessory, KCFeatures.rfidEncoderSupport];
            KQPrinterAccessoryMode.cutOffsetInMils = 7;
            KQRfidInterface.rfidTagOffsetMils = 7;
            KQRfidInterface.rfidManualOverrideTagOffsetMils = 7;
            PrinterAccessoryModeSettings.activeOffsetAdjustment = row.kind;
            compare(PrinterAccessoryModeSettings.getOffsetAdjustmentPageTitle(), row.title);
            PrinterAccessoryModeSettings.setCurrentOffsetValueInMils(30);
            compare(PrinterAccessoryModeSettings.getCurrentOffsetValueInMils(), row.title ? 30 : 0);
            compare([KQPrinterAccessoryMode.cutOffsetInMils, KQRfidInterface.rfidTagOffsetMils, KQRfidInterface.rfidManualOverrideTagOffsetMils], [row.cut, row.regular, row.manual]);
        }
    }
}
