import QtQuick
import QtTest
import KCScreens
import KCSupport
import "../support"

TestScreen {
    id: screen

    Component {
        id: page
        DateTimeScreen {}
    }

    PageTest {
        name: "DateTimeScreen"

        function init() {
            failOnWarning(/.*/);
            KQDateTime.sent = [];
        }

        // Buttons from left to right: "1+" is the plus of the first.
        function test_onlyChangesAreSent_data() {
            const now = [2024, 0, 3, 31, 9, 5, 30];
            return [
                { tag: "date looked at", row: "Date", touches: [], sent: [] },
                { tag: "day", row: "Date", touches: ["2+"], sent: [[2024, 0, 1, 1, 9, 5]] },
                { tag: "leap year", row: "Date", touches: ["1+"], sent: [[2024, 1, 4, 29, 9, 5]] },
                { tag: "month and year", row: "Date", touches: ["1-", "3-"], sent: [[2023, 11, 0, 31, 9, 5]] },
                { tag: "time", row: "Time", touches: ["1-", "2+"], sent: [[2024, 0, 3, 31, 8, 6, 0]] },
                { tag: "time looked at", row: "Time", touches: [], sent: [] }
            ];
        }

        function test_onlyChangesAreSent(row) {
            const shown = createTemporaryObject(page, screen);
            KCClock.now = new Date(2024, 0, 31, 9, 5, 30);
            touchText(shown, row.row);
            const editor = findChild(shown, row.row.toLowerCase());
            for (const [column, sign] of row.touches)
                mouseClick(findChild(editor, column + sign));
            KCClock.now = new Date(2024, 0, 31, 9, 5, 30);
            verify(shown.handleBack() && !editor.visible && shown.visible);
            compare(KQDateTime.sent.map((parts, i) => parts.slice(0, row.sent[i].length)), row.sent);
        }

        function test_otherSettings() {
            const shown = createTemporaryObject(page, screen);
            KQDisplayPreferences.hourFormat24 = true;
            touchText(shown, "24-Hour Clock");
            compare(KQDisplayPreferences.hourFormat24, false);
            touchText(shown, "Daylight Saving Time");
            compare(KQDateTime.daylightSavingEnabled, false);
            touchText(shown, "Time Zone");
            touchText(findChild(shown, "zones"), "US Pacific (UTC-08:00)");
            compare(KQDateTime.currentTimeZone, 1);
            shown.handleHome();
            verify(!shown.visible);
            compare(KQDateTime.sent, []);
            KQDisplayPreferences.hourFormat24 = true;
        }
    }
}
