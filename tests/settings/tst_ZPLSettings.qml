import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component { id: menu; ZPLSettingsMenu {} }
    Component { id: offsets; ZPLPosition {} }

    PageTest {
        name: "ZPLSettings"

        readonly property string labels: "FirmwareDriver/SubstratePrinterProperties/SubstrateMode"
        readonly property string offset: "FirmwareDriver/PrintOperations/ZplXOffset"

        function prepare() {
            KQFeatures.present = [KCFeatures.haldenMediaSupport, KCFeatures.zplScripting];
        }

        function test_keypadTakesWhatFits_data() {
            const {labelWidth, labelHeight, controlPrefix} = SettingsSettings;
            return [
                { tag: "width", row: labelWidth, text: "3.125", maximum: 3125, value: "haldenLabelWidthMils", stored: 3125 },
                { tag: "limit as shown in mm", row: labelWidth, mm: true, text: "76.25", maximum: 3002, value: "haldenLabelWidthMils", stored: 3002 },
                { tag: "too wide", row: labelWidth, text: "3.001", value: "haldenLabelWidthMils", stored: 2126 },
                { tag: "nothing", row: labelWidth, text: "0", value: "haldenLabelWidthMils", stored: 0 },
                { tag: "as shown", row: labelWidth, value: "haldenLabelWidthMils", stored: 2126 },
                { tag: "height", row: labelHeight, text: "2", value: "zplLabelHeightMils", stored: 2000 },
                { tag: "sign", row: controlPrefix, key: "-", value: "zplControlPrefix", stored: "-" },
                { tag: "letter", row: controlPrefix, text: "a", value: "zplControlPrefix", stored: "~" },
                { tag: "two signs", row: controlPrefix, text: "~~", value: "zplControlPrefix", stored: "~" }
            ];
        }

        function test_keypadTakesWhatFits(row) {
            KQDisplayPreferences.measurementUnit = row.mm ? KCEnums.milliMeters : KCEnums.inches;
            Printer.set(labels, 3);
            KQZPLInterface.maxZplLabelWidthMils = row.maximum ?? 3000;
            KQZPLInterface.haldenLabelWidthMils = 2126;
            KQZPLInterface.haldenLabelHeightMils = 1500;
            const page = createTemporaryObject(menu, screen);
            const keypad = findChild(page, "keypad");
            page.selected(row.row);
            if (row.text !== undefined)
                keypad.setInputText(row.text);
            if (row.key)
                keyClick(row.key);
            keypad.enter();
            compare(KQZPLInterface[row.value], row.stored);
        }

        function test_resolutionIsMarked_data() {
            return [
                { tag: "200", dpi: 200, option: 1 },
                { tag: "other", dpi: 203, option: -1 }
            ];
        }

        function test_resolutionIsMarked(row) {
            KQZPLInterface.userEmulatedDpi = row.dpi;
            const list = findChild(createTemporaryObject(menu, screen), "dpiList");
            compare(list.selectedIndex, row.option);
            list.selected(3);
            compare(KQZPLInterface.userEmulatedDpi, 600);
        }

        function test_offsetsDoNotDrift_data() {
            return [
                { tag: "untouched", start: 0.57, steps: 0, stored: 0.57 },
                { tag: "finer than a step", start: 0.0625, steps: 3, back: 3, stored: 0.0625 },
                { tag: "there and back", start: 0.29, steps: 30, back: 30, stored: 0.29 },
                { tag: "to the limit", start: 1.95, steps: 10, stored: 2 }
            ];
        }

        function test_offsetsDoNotDrift(row) {
            Printer.set(offset, row.start);
            const page = createTemporaryObject(offsets, screen);
            const step = name => {
                mouseClick(findChild(page, name));
                KQZPLInterface.zplOffsetMeasurementUnit = (KQZPLInterface.zplOffsetMeasurementUnit + 1) % 3;
            };
            for (let i = 0; i < row.steps; ++i)
                step("right");
            for (let i = 0; i < (row.back ?? 0); ++i)
                step("left");
            compare(Printer.get(offset), row.start);
            page.close();
            compare(Printer.get(offset), row.stored);
        }

        function test_lateOffsetIsTakenOver() {
            const page = createTemporaryObject(offsets, screen);
            Printer.set(offset, -0.4);
            page.close();
            compare(Printer.get(offset), -0.4);
        }

        function test_onlyTheTickKeepsTheUnit_data() {
            return [{ tag: "checkmark", unit: SettingsSettings.MM }, { tag: "back", unit: SettingsSettings.In }, { tag: "Home", unit: SettingsSettings.In }];
        }

        function test_onlyTheTickKeepsTheUnit(row) {
            KQZPLInterface.zplOffsetMeasurementUnit = SettingsSettings.In;
            const page = createTemporaryObject(offsets, screen);
            KQSettingsAppInterface.zplOffsetUnitsSelectionAreaActive = true;
            touchText(page, "Millimeter");
            compare(KQZPLInterface.zplOffsetMeasurementUnit, SettingsSettings.MM);
            if (row.tag === "Home")
                page.handleHome();
            else
                mouseClick(findChild(page, row.tag));
            verify(!KQSettingsAppInterface.zplOffsetUnitsSelectionAreaActive);
            compare(KQZPLInterface.zplOffsetMeasurementUnit, row.unit);
        }
    }
}
