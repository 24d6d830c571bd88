import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: page
        OffsetSettingsAdjustment {}
    }

    PageTest {
        name: "OffsetSettingsAdjustment"

        function prepare() {
            KQFeatures.present = [KCFeatures.plugAndPlayAccessory];
            PrinterAccessoryModeSettings.activeOffsetAdjustment = PrinterAccessoryModeSettings.tearOffOffset;
        }

        function test_hidingStoresOffset_data() {
            const many = Array(13).fill("up");
            const back = [...many, ...Array(13).fill("down")];
            return [
                { tag: "rest is kept", stored: 125, shown: "0.13", becomes: 125 },
                { tag: "rest is kept, in millimetres", unit: KCEnums.milliMeters, stored: 125, shown: "3.13", becomes: 125 },
                { tag: "up", stored: 125, steps: ["up"], shown: "0.14", becomes: 135 },
                { tag: "there and back", stored: 25, steps: back, shown: "0.03", becomes: 25 },
                { tag: "there and back, in millimetres", unit: KCEnums.milliMeters, stored: 25, steps: back, shown: "0.63", becomes: 25 },
                { tag: "highest", stored: 400, steps: ["up"], shown: "0.40", becomes: 400 },
                { tag: "near the lowest", stored: -395, steps: ["down"], shown: "-0.40", becomes: -395 }
            ];
        }

        function test_hidingStoresOffset(row) {
            KQDisplayPreferences.measurementUnit = row.unit ?? KCEnums.inches;
            KQPrinterAccessoryMode.tearOffOffsetInMils = row.stored;
            const shown = createTemporaryObject(page, screen);
            press(shown, row.steps ?? []);
            compare(findChild(shown, "value").text, row.shown);
            shown.visible = false;
            compare(KQPrinterAccessoryMode.tearOffOffsetInMils, row.becomes);
        }

        function test_barFollowsOffset() {
            KQPrinterAccessoryMode.tearOffOffsetInMils = 50;
            const shown = createTemporaryObject(page, screen);
            const bar = findChild(shown, "bar");
            const start = shown.adjustmentBarBaseY;
            compare(bar.y, start - 5);
            press(shown, ["down"]);
            compare(bar.y, start - 4);
            SettingsSettings.rightPanelReset = !SettingsSettings.rightPanelReset;
            compare(bar.y, start);
            // Other labels bring their own offset.
            KQPrinterAccessoryMode.tearOffOffsetInMils = -20;
            compare(bar.y, start + 2);
        }
    }
}
