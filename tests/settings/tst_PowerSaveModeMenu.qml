import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: menuPage
        PowerSaveModeMenu {}
    }

    PageTest {
        name: "PowerSaveModeMenu"

        function test_rowsFollowBattery_data() {
            return [
                { tag: "none", features: [], rows: [[1, "AC Power", "Never"]] },
                { tag: "battery", features: [KCFeatures.battery], rows: [[0, "Battery", "15 min"], [1, "AC Power", "Never"]] },
                { tag: "battery only", features: [KCFeatures.battery, KCFeatures.batteryOnly], rows: [[2, "Auto Dim", "15 min"], [3, "Auto Shutdown", "1.5 hr"]] }
            ];
        }

        function test_rowsFollowBattery(row) {
            KQFeatures.present = row.features;
            KQPowerSaveMode.sleepTimeBattery = 15;
            KQPowerSaveMode.sleepTimeAcPower = 0;
            KQPowerSaveMode.autoShutdownBattery = 90;
            compare(createTemporaryObject(menuPage, screen).model, row.rows);
        }

        function test_timesAreStoredWhenLeft_data() {
            const battery = { entry: 0, member: "sleepTimeBattery" };
            const acPower = { entry: 1, member: "sleepTimeAcPower" };
            const autoDim = { entry: 2, member: "sleepTimeBattery" };
            const shutdown = { entry: 3, member: "autoShutdownBattery" };
            return [
                { tag: "battery untouched", of: battery, before: 7, touches: "", shown: "7 min", after: 7 },
                { tag: "battery longer", of: battery, before: 7, touches: "++", shown: "15 min", after: 15 },
                { tag: "beyond the slider untouched", of: acPower, before: 45, touches: "", shown: "45 min", after: 45 },
                { tag: "beyond the slider, shorter", of: acPower, before: 45, touches: "-", shown: "30 min", after: 30 },
                { tag: "beyond the slider, longer", of: acPower, before: 45, touches: "+", shown: "Never", after: 0 },
                { tag: "never untouched", of: acPower, before: 0, touches: "", shown: "Never", after: 0 },
                { tag: "no longer never", of: acPower, before: 0, touches: "-", shown: "30 min", after: 30 },
                { tag: "never again", of: acPower, before: 30, touches: "+", shown: "Never", after: 0 },
                { tag: "dim", of: autoDim, before: 5, touches: "++", shown: "30 min", after: 30 },
                { tag: "dim never", of: autoDim, before: 15, touches: "++", shown: "Never", after: 0 },
                { tag: "dim between stops", of: autoDim, before: 20, touches: "", shown: "20 min", after: 20 },
                { tag: "shutdown", of: shutdown, before: 120, touches: "+", shown: "3 hr", after: 180 },
                { tag: "shutdown between hours", of: shutdown, before: 90, touches: "", shown: "1.5 hr", after: 90 },
                { tag: "shutdown at the slider's end untouched", of: shutdown, before: 300, touches: "", shown: "5 hr", after: 300 },
                { tag: "shutdown never", of: shutdown, before: 240, touches: "+", shown: "Never", after: 0 }
            ];
        }

        function test_timesAreStoredWhenLeft(row) {
            const menu = createTemporaryObject(menuPage, screen);
            const slider = findChild(menu, "slider");
            for (const leave of [() => menu.handleBack(), () => menu.handleHome()]) {
                KQPowerSaveMode[row.of.member] = row.before;
                menu.visible = true;
                menu.selected(row.of.entry);
                for (const touch of row.touches)
                    mouseClick(findChild(slider, touch === "+" ? "plus" : "minus"));
                compare(findChild(slider, "value").text, row.shown);
                leave();
                verify(!slider.visible);
                compare(KQPowerSaveMode[row.of.member], row.after);
            }
        }
    }
}
