import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: page
        PrintPosition {}
    }

    PageTest {
        name: "PrintPosition"

        readonly property string xOffset: "FirmwareDriver/General/UserXOffsetInMils"
        readonly property string yOffset: "FirmwareDriver/General/UserYOffsetInMils"

        function texts(shown) {
            return ["X", "Y"].map(row => findChild(findChild(shown, row), "value").text);
        }

        function test_closingStoresWholeSteps_data() {
            const ways = ["up", "up", "left", "right", "right", "down"];
            return [
                { tag: "moved", stored: [0, 0], steps: ways, shown: ["0.01", "-0.01"], becomes: [10, -10] },
                { tag: "moved, in millimetres", unit: KCEnums.milliMeters, stored: [0, 0], steps: ways, shown: ["0.25", "-0.25"], becomes: [10, -10] },
                { tag: "there and back", stored: [330, -330], steps: ["left", "right", "down", "up"], shown: ["0.33", "-0.33"], becomes: [330, -330] },
                { tag: "at the limit", stored: [330, -330], steps: ["right", "up"], shown: ["0.33", "-0.33"], becomes: [330, -330] },
                { tag: "between steps", stored: [125, -125], steps: [], shown: ["0.13", "-0.12"], becomes: [130, -120] }
            ];
        }

        function test_closingStoresWholeSteps(row) {
            KQDisplayPreferences.measurementUnit = row.unit ?? KCEnums.inches;
            Printer.set(xOffset, row.stored[0]);
            Printer.set(yOffset, row.stored[1]);
            const shown = createTemporaryObject(page, screen);
            press(shown, row.steps);
            compare(texts(shown), row.shown);
            shown.close();
            compare([Printer.get(xOffset), Printer.get(yOffset)], row.becomes);
        }

        function test_resetIsForThePageThatIsSeen() {
            Printer.set(xOffset, 50);
            const shown = createTemporaryObject(page, screen);
            shown.visible = false;
            SettingsSettings.rightPanelReset = !SettingsSettings.rightPanelReset;
            shown.visible = true;
            compare(texts(shown), ["0.05", "0.00"]);
            SettingsSettings.rightPanelReset = !SettingsSettings.rightPanelReset;
            compare(texts(shown), ["0.00", "0.00"]);
        }

        function test_newRollBringsItsOwnOffset_data() {
            return [{ tag: "other", own: -20, shown: "-0.02" }, { tag: "same", own: 50, shown: "0.05" }];
        }

        function test_newRollBringsItsOwnOffset(row) {
            const label = "FirmwareDriver/General/UserLabelYPositionOffsetInMils";
            const mode = "FirmwareDriver/SubstratePrinterProperties/SubstrateMode";
            KQFeatures.present = [KCFeatures.haldenMediaSupport];
            Printer.set(mode, 2);
            Printer.set(yOffset, 50);
            Printer.set(label, row.own);
            const shown = createTemporaryObject(page, screen);
            press(shown, ["down"]);
            Printer.set("FirmwareDriver/SubstratePrinterProperties/SubstrateIsContinuous", false);
            Printer.set(mode, 3);
            compare(texts(shown), ["0.00", row.shown]);
            shown.close();
            compare([Printer.get(yOffset), Printer.get(label)], [50, row.own]);
        }
    }
}
