import QtQuick
import KCControls
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: rows

        InfoList {
            anchors.fill: parent
            row: KCTextSensorInfo {
                required property var modelData
                required property int index

                dataTitle: `${index}`
                dataToDisplay: modelData.text
            }
        }
    }

    PageTest {
        name: "InfoList"

        function test_newValuesKeepThePlace() {
            const values = (text, count) => Array.from({ length: count }, (_, i) => ({ text: `${text} ${i}` }));
            const list = createTemporaryObject(rows, screen, { model: values("old", 50) });
            const view = findChild(list, "rows");
            view.contentY = 20 * KCStyle.touchTargetDimensionsMin;
            tryVerify(() => findText(list, "old 20") !== null);
            list.model = values("new", 51);
            tryVerify(() => findText(list, "new 20") !== null);
            compare(view.contentY, 20 * KCStyle.touchTargetDimensionsMin);
            list.model = values("few", 2);
            tryVerify(() => findText(list, "few 1") !== null);
        }
    }
}
