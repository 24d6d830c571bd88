import QtQuick
import Print
import "../support"

TestScreen {
    id: screen

    Component {
        id: labelPicture
        LabelPicture {}
    }

    PageTest {
        name: "LabelPicture"

        /// A job whose small picture is black and whose label is white.
        function storeJob(hasLabel) {
            const file = Printer.write(`/Store/%41 ${hasLabel}/0.thumbnail.bmp`, "P1 1 1 1");
            const design = Printer.write("/white.twx", '{"Part":{"Width":1,"Height":1},"Labels":[{}]}');
            if (hasLabel)
                KQDesignInstance.printJsonMonoPage(design, file.replace(".thumbnail.bmp", ""));
            return file;
        }

        function test_largePictureIsThatOfTheLabel_data() {
            return [
                { tag: "small", size: 90, hasLabel: true, colour: "#000000" },
                { tag: "large", size: 300, hasLabel: true, colour: "#ffffff" },
                { tag: "large, none in the label", size: 300, hasLabel: false, colour: "#000000" }
            ];
        }
        function test_largePictureIsThatOfTheLabel({ size, hasLabel, colour }) {
            const item = createTemporaryObject(labelPicture, screen, { width: size, height: size, file: storeJob(hasLabel) });
            tryCompare(item, "isEmpty", false);
            compare(String(pictureOf(item).pixel(size / 2, size / 2)), colour);
        }
    }
}
