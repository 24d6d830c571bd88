import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: menuPage
        PrintingSettingsMenu {}
    }

    PageTest {
        name: "PrintingSettingsMenu"

        function prepare() {
            KQPrinterAccessoryMode.currentMode = KCSettings.tearOffMode;
            KQPrinterAccessoryMode.postPrintAccessoryType = KCSettings.accessoryTearBar;
        }

        function names(menu) {
            return menu.model.map(row => row[KCSettings.menuItemNameIndex]);
        }

        function test_rowsFollowFeatures_data() {
            const {haldenMediaSupport, plugAndPlayAccessory, cutLocation, wireFlagger, wireWrapper} = KCFeatures;
            const media = ["Label Sensor Position", "Label Roll Type", "Label Printing Method"];
            return [
                { tag: "none", features: [], rows: [] },
                { tag: "cutter", features: [cutLocation], rows: ["Cut Automatically"] },
                { tag: "media sensors", features: [cutLocation, haldenMediaSupport], rows: media },
                { tag: "accessory", features: [plugAndPlayAccessory, haldenMediaSupport], rows: ["Printer Mode", ...media] },
                { tag: "perforating cutter", features: [plugAndPlayAccessory, haldenMediaSupport], accessory: KCSettings.accessoryPerfCutter, rows: ["Printer Mode", ...media, "Backfeed Mode"] },
                { tag: "flagger", features: [wireFlagger], rows: ["Feed to Wire", "Wire Diameter", "Cycles"] },
                { tag: "wrapper", features: [wireWrapper], rows: ["Feed to Wire", "Wrap Count", "Cycles"] }
            ];
        }

        function test_rowsFollowFeatures(row) {
            KQFeatures.present = row.features;
            KQPrinterAccessoryMode.postPrintAccessoryType = row.accessory ?? KCSettings.accessoryTearBar;
            const menu = createTemporaryObject(menuPage, screen);
            compare(names(menu), [...row.rows, "Reset Print Adjustments"]);
        }

        function test_switchesSetPreferences() {
            KQFeatures.present = [KCFeatures.printOnDemand, KCFeatures.importAndPrintTWKFiles];
            KQPrintingPreferences.printStyle = 0;
            KQPrintingPreferences.forcePrintPreviewToggle = false;
            const menu = createTemporaryObject(menuPage, screen);
            touchText(menu, "Print on Demand");
            compare([KQPrintingPreferences.printStyle, KQPrintingPreferences.forcePrintPreviewToggle], [1, false]);
            touchText(menu, "Force Print Preview");
            compare([KQPrintingPreferences.printStyle, KQPrintingPreferences.forcePrintPreviewToggle], [1, true]);
            touchText(menu, "Print on Demand");
            compare([KQPrintingPreferences.printStyle, KQPrintingPreferences.forcePrintPreviewToggle], [0, true]);
        }

        function test_accessoryLocksPrintOnDemand() {
            KQFeatures.present = [KCFeatures.plugAndPlayAccessory, KCFeatures.printOnDemand];
            KQPrintingPreferences.printStyle = 0;
            const menu = createTemporaryObject(menuPage, screen);
            for (const isFree of [false, true]) {
                KQPrinterAccessoryMode.allowUserPrintOnDemandToggle = isFree;
                touchText(menu, "Print on Demand");
                compare(KQPrintingPreferences.printStyle, isFree ? 1 : 0);
            }
        }

        function test_sliderStoresWhenLeft_data() {
            const {printEnergy, wrapCount, prepeelCount} = SettingsSettings;
            return [
                { tag: "energy", row: printEnergy, value: 15, shown: "+3", stored: 15 },
                { tag: "less energy", row: printEnergy, value: -10, shown: "-2", stored: -10 },
                { tag: "energy between steps", row: printEnergy, value: 17, shown: "+3", stored: 15 },
                { tag: "wrap count", row: wrapCount, value: 7, shown: "7", stored: 7 },
                { tag: "peel count", row: prepeelCount, value: 3, shown: "3x", stored: 3 }
            ];
        }

        function test_sliderStoresWhenLeft(row) {
            const menu = createTemporaryObject(menuPage, screen);
            for (const leave of [() => menu.handleBack(), () => menu.handleHome()]) {
                menu.visible = true;
                KQGeneralInterface.userDensityAdjustment = 0;
                KQWireInfoInterface.numberOfRevolutionsForWrap = 4;
                KQWireInfoInterface.prepeelCount = 2;
                menu.selected(row.row);
                const slider = findChild(menu, "slider");
                slider.setSliderValue(row.value);
                compare(findChild(slider, "value").text, row.shown);
                leave();
                verify(!slider.visible);
                const stored = [KQGeneralInterface.userDensityAdjustment, KQWireInfoInterface.numberOfRevolutionsForWrap, KQWireInfoInterface.prepeelCount];
                const expected = [0, 4, 2];
                expected[[SettingsSettings.printEnergy, SettingsSettings.wrapCount, SettingsSettings.prepeelCount].indexOf(row.row)] = row.stored;
                compare(stored, expected);
            }
        }

        function test_resetAsksFirst_data() {
            const {bookmarkUserSettings, plugAndPlayAccessory, haldenMediaSupport, importAndPrintTWKFiles} = KCFeatures;
            const untouched = { bookmark: undefined, speed: 6000, energy: 20, offset: 50, style: 1, cut: 3, x: 30, y: 40, sensor: undefined, roll: KCSettings.labelTypeBlackMark, preview: false };
            const accessory = [plugAndPlayAccessory, haldenMediaSupport];
            return [
                { tag: "cancelled", features: [], answer: "Cancel", left: {} },
                { tag: "plain printer", features: [], answer: "Confirm", left: { speed: 4000, energy: 0, cut: 1, x: 0, y: 0 } },
                { tag: "bookmark, preview", features: [bookmarkUserSettings, importAndPrintTWKFiles], answer: "Confirm", left: { bookmark: true, cut: 1, x: 0, y: 0, preview: true } },
                { tag: "cutter", features: accessory, mode: KCSettings.autoCutter, answer: "Confirm", left: { speed: 4000, energy: 0, offset: 0, style: 0, y: 0, sensor: true, roll: KCSettings.labelTypeGaped } },
                { tag: "peel", features: accessory, mode: KCSettings.peelMode, answer: "Confirm", left: { speed: 4000, energy: 0, offset: 0, y: 0, sensor: true } },
                { tag: "rewinder", features: accessory, mode: KCSettings.internalRewinder, answer: "Confirm", left: { speed: 4000, energy: 0, offset: 0, style: 0, y: 0, sensor: true } }
            ].map(row => Object.assign(row, { left: Object.assign({}, untouched, row.left) }));
        }

        function test_resetAsksFirst(row) {
            KQFeatures.present = row.features;
            KQPrinterAccessoryMode.currentMode = row.mode ?? KCSettings.tearOffMode;
            Printer.set("FirmwareDriver/Maximum/MaximumRecommendedSpeedInMilsPerSec", 4000);
            KQPrintSpeed.currentSpeed = 6000;
            KQGeneralInterface.userDensityAdjustment = 20;
            KQPrinterAccessoryMode.tearOffOffsetInMils = 50;
            KQPrintingPreferences.printStyle = 1;
            KQCutLocation.value = SettingsSettings.never;
            KQPrintPositionInterface.userXOffsetInMils = 30;
            KQPrintPositionInterface.userYOffsetInMils = 40;
            KQHaldenMediaInterface.labelRollType = KCSettings.labelTypeBlackMark;
            KQPrintingPreferences.forcePrintPreviewToggle = false;

            const menu = createTemporaryObject(menuPage, screen);
            menu.selected(SettingsSettings.resetToTalvoDefaults);
            verify(KCSettings.doNotShowManualSetupWizard);
            answer(row.answer);
            verify(!KCSettings.doNotShowManualSetupWizard);
            compare({
                bookmark: Printer.get("FirmwareDriver/PrintOperations/ResetCurrentMediaBookmarkSettings"),
                speed: KQPrintSpeed.currentSpeed,
                energy: KQGeneralInterface.userDensityAdjustment,
                offset: KQPrinterAccessoryMode.tearOffOffsetInMils,
                style: KQPrintingPreferences.printStyle,
                cut: KQCutLocation.value,
                x: KQPrintPositionInterface.userXOffsetInMils,
                y: KQPrintPositionInterface.userYOffsetInMils,
                sensor: Printer.get("FirmwareDriver/PrintOperations/ResetHaldenMediaSensorPosition"),
                roll: KQHaldenMediaInterface.labelRollType,
                preview: KQPrintingPreferences.forcePrintPreviewToggle
            }, row.left);
        }
    }
}
