import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: page
        Notifications {}
    }

    PageTest {
        name: "Notifications"

        function prepare() {
            KQFeatures.present = [KCFeatures.battery, KCFeatures.haldenMediaSupport, KCFeatures.detectPlatenWidthMismatch,
                                  KCFeatures.detectRibbonWidthMismatch];
        }

        function test_switchesReachTheirWarnings_data() {
            return [
                { tag: "Wrong Labels", facade: KQManualPrintManager, member: "showWrongLabelWarning", off: false },
                { tag: "Low Battery Power", facade: KQSettingsBatteryInterface, member: "isLowBatteryNotificationEnabled", off: false },
                { tag: "Manual Adjustment Suggestions", facade: KQHaldenMediaInterface, member: "doNotShowNewLabelRollDetected", off: true },
                { tag: "Print Roller Mismatch", facade: KQDisplayPreferences, member: "showPlatenRollerMismatchError", off: false },
                { tag: "Ribbon Width Mismatch", facade: KQDisplayPreferences, member: "showRibbonWidthMismatchError", off: false }
            ];
        }
        function test_switchesReachTheirWarnings(row) {
            row.facade[row.member] = !row.off;
            if (row.facade === KQSettingsBatteryInterface)
                KQSettingsBatteryInterface.lowBatteryPowerToggleActive = true;
            const shown = createTemporaryObject(page, screen);
            for (const isOff of [true, false]) {
                const names = shown.shownRows.map(shownRow => shownRow[1]);
                findChild(shown, "rows").positionViewAtIndex(names.indexOf(row.tag), ListView.Contain);
                touchText(shown, row.tag);
                compare(row.facade[row.member], isOff === row.off);
            }
        }
    }
}
