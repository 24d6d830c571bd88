import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: page
        PrintheadPressureAdjustment {}
    }

    PageTest {
        name: "PrintheadPressureAdjustment"

        function test_leavingStoresPressure_data() {
            return [
                { tag: "untouched", steps: [], shown: "Low", stored: 40 },
                { tag: "one step", steps: ["plus"], shown: "Medium", stored: 60 },
                { tag: "two steps", steps: ["plus", "plus"], shown: "High", stored: 80 }
            ];
        }

        function test_leavingStoresPressure(row) {
            KQFeatures.present = [KCFeatures.printheadPressureSettings];
            KQPrintheadPressure.currentPressure = 40;
            const shown = createTemporaryObject(page, screen);
            press(shown, row.steps);
            compare(findChild(shown, "value").text, row.shown);
            shown.close();
            compare(KQPrintheadPressure.currentPressure, row.stored);
        }

        function test_testLabelIsPrintedWithTheNewPressure() {
            KQPrintheadPressure.currentPressure = 40;
            const shown = createTemporaryObject(page, screen);
            mouseClick(findChild(shown, "plus"));
            shown.buttonSelected(0);
            compare(KQPrintheadPressure.currentPressure, 60);
        }
    }
}
