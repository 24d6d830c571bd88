import QtQuick
import KCControls
import "../support"

TestScreen {
    id: screen

    Component {
        id: name

        KCNameText {
            width: 300
        }
    }

    PageTest {
        name: "KCNameText"

        function test_onlyWhatSmallLettersNeedTakesASecondLine_data() {
            return [
                { tag: "Sheet steel", lines: 1 },
                { tag: "Sheet steel with holes of 12 mm", lines: 1 },
                { tag: "Sheet steel with holes of 12 mm, for Hamburg", lines: 2 },
                { tag: "Miller\nHamburg", lines: 2 }
            ];
        }

        function test_onlyWhatSmallLettersNeedTakesASecondLine(row) {
            const oneLine = createTemporaryObject(name, screen, { name: "Sheet" }).height;
            const shown = createTemporaryObject(name, screen, { name: row.tag });
            compare(shown.height > oneLine, row.lines === 2);
            compare([shown.lineCount, shown.truncated], [row.lines, false]);
        }
    }
}
