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

        // The text that the printer takes: day:month:year:hour:minute:second.
        readonly property string clock: "SystemManager/General/SetSystemDateTime"

        // Buttons from left to right: "1+" is the plus of the first.
        function test_onlyChangesAreSent_data() {
            return [
                { tag: "date looked at", row: "Date", touches: [], sent: undefined },
                { tag: "day", row: "Date", touches: ["2+"], sent: "1:1:2024:10:1:40" },
                { tag: "leap year", row: "Date", touches: ["1+"], sent: "29:2:2024:10:1:40" },
                { tag: "month and year", row: "Date", touches: ["1-", "3-"], sent: "31:12:2023:10:1:40" },
                { tag: "time", row: "Time", touches: ["1-", "2+"], sent: "31:1:2024:8:0:40" },
                { tag: "hour", row: "Time", touches: ["1+"], sent: "31:1:2024:11:1:40" },
                { tag: "time looked at", row: "Time", touches: [], sent: undefined }
            ];
        }

        function test_onlyChangesAreSent(row) {
            const shown = createTemporaryObject(page, screen);
            KCClock.now = new Date(2023, 5, 30, 1, 59, 30);
            touchText(shown, row.row);
            // Its time zone had just been chosen, or the network has told the time.
            KCClock.now = new Date(2024, 0, 31, 9, 59, 30);
            const editor = findChild(shown, row.row.toLowerCase());
            for (const [column, sign] of row.touches)
                mouseClick(findChild(editor, column + sign));
            // Two minutes later.
            KCClock.now = new Date(2024, 0, 31, 10, 1, 40);
            verify(shown.handleBack() && !editor.visible && shown.visible);
            compare(Printer.get(clock), row.sent);
        }

        function test_clockThatWasNeverSetBeginsWithAYearOfToday() {
            const shown = createTemporaryObject(page, screen);
            KCClock.now = new Date(1970, 0, 1, 12);
            touchText(shown, "Date");
            mouseClick(findChild(findChild(shown, "date"), "3+"));
            shown.handleBack();
            verify(Printer.get(clock).startsWith("1:1:2027:"));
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
            verify(!Printer.get(clock));
        }
    }
}
