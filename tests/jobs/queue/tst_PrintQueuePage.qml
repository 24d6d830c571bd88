import QtQuick
import QtTest
import Settings
import "../../support"

TestScreen {
    id: screen

    Component {
        id: page
        ManualPrintQueuePage {}
    }

    PageTest {
        name: "PrintQueuePage"

        function test_switchesReachTheirPreferences_data() {
            return [
                { tag: "Enable Print Queue", preference: "enablePrintQueue" },
                { tag: "Remove Print Job from Queue when Closed", preference: "removePrintJobFromQueueWhenClosed" },
                { tag: "Delete Print Job when Closed", preference: "deletePrintJobWhenClosed" },
                { tag: "Prompt for Delete Confirmation", preference: "promptForDeleteConfirmation" },
                { tag: "Load Last Job", preference: "loadLastJob" },
                { tag: "Resume Print Job at Last Label Number", preference: "resumePrintJobAtLastLabelNumber" },
                { tag: "Auto Queue Job", preference: "autoOpenPrintJobWhenReceived" },
                { tag: "Close Print Job when Completed", preference: "closePrintJobWhenComplete" }
            ];
        }
        function test_switchesReachTheirPreferences(row) {
            KQPrintingPreferences.enablePrintQueue = true;
            KQPrintingPreferences.deletePrintJobWhenClosed = true;
            const shown = createTemporaryObject(page, screen);
            const before = KQPrintingPreferences[row.preference];
            const names = shown.shownRows.map(shownRow => shownRow[1]);
            findChild(shown, "rows").positionViewAtIndex(names.indexOf(row.tag), ListView.Contain);
            touchText(shown, row.tag);
            compare(KQPrintingPreferences[row.preference], !before);
        }

        function test_rowsWithoutEffectAreHidden() {
            KQPrintingPreferences.enablePrintQueue = true;
            KQPrintingPreferences.deletePrintJobWhenClosed = true;
            const shown = createTemporaryObject(page, screen);
            compare(shown.shownRows.length, 8);
            touchText(shown, "Enable Print Queue");
            compare(findText(shown, "Remove Print Job from Queue when Closed"), null);
            touchText(shown, "Delete Print Job when Closed");
            compare(findText(shown, "Prompt for Delete Confirmation"), null);
            compare(shown.shownRows.length, 6);
        }
    }
}
