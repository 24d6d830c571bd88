import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: plain
        CutSettings {}
    }

    Component {
        id: perforated
        CutSettingsPerforated {}
    }

    Component {
        id: depth
        CutDepth {}
    }

    PageTest {
        name: "CutSettings"

        function prepare() {
            KQFeatures.present = [KCFeatures.cutAfterSet];
            KQCutLocation.cutAfterSetValueShear = 5;
            KQCutLocation.cutAfterSetValuePerforated = 2;
            KQCutLocation.endOfJobCutType = 0;
            KQCutLocation.cutAfterSetCutType = 0;
        }

        function enter(keypad, text) {
            verify(keypad.visible);
            keypad.setInputText(text);
            keypad.enter();
            return !keypad.visible;
        }

        function test_optionIsChosen_data() {
            const {endOfLabel, endOfJob, cutAfterSet, cutAfterSetBothCut, never} = SettingsSettings;
            return [
                { tag: "end of job", page: plain, before: never, text: "End of Job", value: endOfJob },
                { tag: "end of label", page: plain, before: never, text: "End of Label", value: endOfLabel },
                { tag: "never", page: plain, before: endOfJob, text: "Never", value: never },
                { tag: "after a set", page: perforated, before: never, text: "Cut After Defined Number of Label Rows", value: cutAfterSet },
                { tag: "both cuts", page: perforated, before: endOfLabel, text: "Combine Perf-Cut and Full-Cut", value: cutAfterSetBothCut }
            ];
        }

        function test_optionIsChosen(row) {
            KQCutLocation.value = row.before;
            touchText(createTemporaryObject(row.page, screen), row.text);
            compare(KQCutLocation.value, row.value);
        }

        function test_printerWithoutSetsLacksTheirOption() {
            KQFeatures.present = [];
            const page = createTemporaryObject(plain, screen);
            compare(page.constructOptions().map(option => option.text), ["End of Job", "End of Label", "Never"]);
        }

        function test_rowsAreEntered_data() {
            return [
                { tag: "plain cutter", page: plain, keypad: "keypad", refused: ["", "1", "1000"], accepted: "2" },
                { tag: "perforating cutter", page: perforated, keypad: "perforationKeypad", refused: ["", "0", "1000"], accepted: "1" }
            ];
        }

        function test_rowsAreEntered(row) {
            KQCutLocation.value = SettingsSettings.cutAfterSet;
            const page = createTemporaryObject(row.page, screen);
            if (row.page === perforated)
                touchText(page, "Full-Cut after 5 rows");
            touchText(page, "5 rows");
            const keypad = findChild(page, row.keypad);
            compare(keypad.inputText, "5");
            for (const text of row.refused)
                verify(!enter(keypad, text));
            verify(enter(keypad, row.accepted));
            compare(KQCutLocation.cutAfterSetValueShear, Number(row.accepted));
        }

        function test_cutTypeIsChosen_data() {
            const {endOfJob, cutAfterSet} = SettingsSettings;
            return [
                { tag: "end of job", option: endOfJob, value: "Full-Cut", choice: "Perf-Cut at the end of print job", types: [1, 0], shown: "Perf-Cut" },
                { tag: "after a set", option: cutAfterSet, value: "Full-Cut after 5 rows", choice: "Perf-Cut After Defined Number of Label Rows", types: [0, 1], shown: "Perf-Cut after 2 rows" }
            ];
        }

        function test_cutTypeIsChosen(row) {
            KQCutLocation.value = row.option;
            const page = createTemporaryObject(perforated, screen);
            touchText(page, row.value);
            touchText(page, row.choice);
            compare([KQCutLocation.endOfJobCutType, KQCutLocation.cutAfterSetCutType], row.types);
            touchText(page, row.shown);
        }

        function test_combinedCutHasBothCounts() {
            KQCutLocation.value = SettingsSettings.cutAfterSetBothCut;
            const page = createTemporaryObject(perforated, screen);
            touchText(page, "Full-Cut after 5 rows\nPerf-Cut after 2 rows");
            verify(findText(page, "Full-Cut after every 5 rows and Perf-Cut after every 2 rows"));
            touchText(page, "Perf-Cut After Defined Number of Label Rows");
            touchText(page, "2 rows");
            verify(enter(findChild(page, "perforationKeypad"), "3"));
            compare([KQCutLocation.cutAfterSetValuePerforated, KQCutLocation.cutAfterSetCutType], [3, 0]);
        }

        function test_depthIsCountedFromOne_data() {
            return [
                { tag: "untouched", steps: [], shown: "1", stored: 0 },
                { tag: "deeper", steps: ["plus"], shown: "2", stored: 1 },
                { tag: "reset", steps: ["plus", "reset"], shown: "9", stored: 8 }
            ];
        }

        function test_depthIsCountedFromOne(row) {
            KQPerfCutDepth.cutDepth = 0;
            const page = createTemporaryObject(depth, screen);
            press(page, row.steps);
            compare(findChild(page, "value").text, row.shown);
            page.close();
            compare(KQPerfCutDepth.cutDepth, row.stored);
        }
    }
}
