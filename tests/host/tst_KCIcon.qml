import QtQuick
import KCControls
import "../support"

TestScreen {
    id: screen

    Component {
        id: icon
        KCIcon {}
    }

    PageTest {
        name: "KCIcon"

        function test_fileNameMayHoldAPercentSign() {
            const picture = createTemporaryObject(icon, screen, { file: Qt.resolvedUrl("../support/25%.svg") });
            compare(picture.status, Image.Ready);
        }
    }
}
