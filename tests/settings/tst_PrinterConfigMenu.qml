import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: menuPage
        PrinterConfigMenu {}
    }

    Component {
        id: keyboardPage
        VirtualKeyboardMenu {}
    }

    PageTest {
        name: "PrinterConfigMenu"

        function prepare() {
            KQPrinterAccessoryMode.currentMode = KCSettings.autoCutter;
            KQPrinterAccessoryMode.newCutterNeedsDistanceCalibration = false;
        }

        function test_rowsFollowFeatures_data() {
            const {haldenMediaSupport, leadingEdgeSensorCalibration, plugAndPlayAccessory, wireFlagger, wireWrapper, plcMode, printerLed, storedPrintJobs, manualPrintQueue, shutdownSettings} = KCFeatures;
            return [
                { tag: "none", features: [], rows: [] },
                { tag: "media sensors", features: [haldenMediaSupport], rows: ["Sensor Calibration", "Leading Edge Sensor"] },
                { tag: "calibrated edge sensor", features: [haldenMediaSupport, leadingEdgeSensorCalibration], rows: ["Sensor Calibration", "Leading Edge Sensor Calibration", "Leading Edge Sensor"] },
                { tag: "known cutter", features: [plugAndPlayAccessory], rows: [] },
                { tag: "new cutter", features: [plugAndPlayAccessory], isNew: true, rows: ["Cutter Distance Calibration"] },
                { tag: "new cutter not in use", features: [plugAndPlayAccessory], isNew: true, mode: KCSettings.peelMode, rows: [] },
                { tag: "wrapper", features: [wireWrapper], rows: ["Apply Tension"] },
                { tag: "others", features: [printerLed, plcMode, storedPrintJobs, wireFlagger, manualPrintQueue, shutdownSettings],
                    rows: ["Power Save Mode", "Advance to Next Label", "Apply Tension", "Storage Location", "PLC Mode", "Printer LED"] }
            ];
        }

        function test_rowsFollowFeatures(row) {
            KQFeatures.present = row.features;
            KQPrinterAccessoryMode.newCutterNeedsDistanceCalibration = row.isNew ?? false;
            KQPrinterAccessoryMode.currentMode = row.mode ?? KCSettings.autoCutter;
            const menu = createTemporaryObject(menuPage, screen);
            compare(menu.model.map(entry => entry[KCSettings.menuItemNameIndex]),
                    ["Language", "Virtual Keyboard", "Measurement Units", "Date and Time", ...row.rows]);
        }

        function test_optionsAreStoredAtOnce_data() {
            const {operatingMode, wireTensionMode, fileLocation, plcMode} = SettingsSettings;
            return [
                { tag: "next label", index: operatingMode, facade: KQPrintingPreferences, member: "printMode", off: KCEnums.printModeAuto, on: KCEnums.printModeManual, title: "Advance to Next Label", option: "Manual" },
                { tag: "tension", index: wireTensionMode, facade: KQWireInfoInterface, member: "enableWireTensioning", off: false, on: true, title: "Apply Tension", option: "On" },
                { tag: "storage", index: fileLocation, facade: KQStoredPrintJobsManager, member: "externalJobStore", off: false, on: true, title: "Storage Location", option: "External" },
                { tag: "PLC", index: plcMode, facade: KQGeneralInterface, member: "plcMode", off: false, on: true, title: "PLC Mode", option: "On" }
            ];
        }

        function test_optionsAreStoredAtOnce(row) {
            row.facade[row.member] = row.off;
            const menu = createTemporaryObject(menuPage, screen);
            const list = findChild(menu, "radioSettings");
            menu.selected(row.index);
            compare(list.selectedIndex, 0);
            compare(SettingsSettings.currentTitle, row.title);
            touchText(list, row.option);
            compare(row.facade[row.member], row.on);
            compare(list.selectedIndex, 1);
            row.facade[row.member] = row.off;
            compare(list.selectedIndex, 0);
            verify(menu.handleBack() && !list.visible && menu.visible);
        }

        function test_ledIsSwitched() {
            KQFeatures.present = [KCFeatures.printerLed];
            KQGeneralInterface.lightbarUserDisable = false;
            const menu = createTemporaryObject(menuPage, screen);
            touchText(menu, "Printer LED");
            compare(KQGeneralInterface.lightbarUserDisable, true);
            touchText(menu, "Printer LED");
            compare(KQGeneralInterface.lightbarUserDisable, false);
        }

        function test_keyboardsAreTicked_data() {
            return [
                { tag: "added", before: "en_US", touched: "Deutsch", after: "en_US,de_DE" },
                { tag: "first", before: "", touched: "Deutsch", after: "de_DE" },
                { tag: "removed", before: "en_US,de_DE", touched: "Deutsch", after: "en_US" },
                { tag: "last removed", before: "de_DE", touched: "Deutsch", after: "" },
                { tag: "current", before: "de_DE", touched: "English", after: "de_DE" }
            ];
        }

        function test_keyboardsAreTicked(row) {
            KQLanguageSupport.activeVirtualKbLocales = row.before;
            const menu = createTemporaryObject(keyboardPage, screen);
            touchText(menu, row.touched);
            compare(KQLanguageSupport.activeVirtualKbLocales, row.after);
        }
    }
}
