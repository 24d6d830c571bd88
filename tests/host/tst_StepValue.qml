import QtQuick
import Settings
import "../support"

TestScreen {
    Component {
        id: offset

        StepValue {
            minimumSteps: -40
            maximumSteps: 40
        }
    }

    PageTest {
        name: "StepValue"

        function test_offsetMovesInWholeSteps_data() {
            return [
                { tag: "keeps the rest", mils: 125, keepRest: true, loaded: 125, more: 135, less: 125 },
                { tag: "rounds", mils: 125, keepRest: false, loaded: 130, more: 140, less: 130 },
                { tag: "rounds upward", mils: -125, keepRest: false, loaded: -120, more: -110, less: -120 },
                { tag: "maximum", mils: 400, keepRest: true, loaded: 400, more: 400, less: 390 },
                { tag: "minimum", mils: -400, keepRest: true, loaded: -400, more: -390, less: -400 }
            ];
        }

        function test_offsetMovesInWholeSteps(row) {
            const value = createTemporaryObject(offset, this);
            value.load(row.mils, row.keepRest);
            compare(value.mils, row.loaded);
            value.plus();
            compare(value.mils, row.more);
            value.minus();
            compare(value.mils, row.less);
            value.reset();
            compare(value.inches, 0);
        }
    }
}
