import QtQuick
import QtTest
import Print
import "../support"

TestScreen {
    JobRow {
        id: row

        width: parent.width
        path: ""
        place: 0
    }

    SignalSpy {
        id: printed

        target: row
        signalName: "printed"
    }

    PageTest {
        name: "JobRow"

        function test_doubleTapPrintsOnce() {
            const button = findChild(row, "print");
            for (let tap = 0; tap < 2; ++tap) {
                touchEvent(button).press(0, button).commit();
                touchEvent(button).release(0, button).commit();
            }
            compare(printed.count, 1);
        }

        function test_longNamesAreToldApart_data() {
            return [
                { tag: "by their end", names: [1, 2].map(end => "Sheet steel ".repeat(6) + end) },
                { tag: "in the middle", names: [125, 160].map(size => `Type plate of the centrifugal pump 050-032-${size} in bronze for Miller & Sons`) }
            ];
        }

        function test_longNamesAreToldApart({names}) {
            const pictures = names.map(name => {
                row.name = name;
                return pictureOf(row);
            });
            verify(!pictures[0].equals(pictures[1]));
        }
    }
}
