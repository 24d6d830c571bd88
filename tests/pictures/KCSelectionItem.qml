import QtQuick
import KCControls

KCDynamicAppSecondPage {
    id: page

    readonly property Item touched: options.children[3]

    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]

    Column {
        id: options

        anchors { fill: parent; topMargin: page.appTitleBottom }

        Repeater {
            model: [
                { identifier: 0, text: "End of Job", description: "Cut after the end of job", value: "Full-Cut" },
                { identifier: 1, text: "Cut After Defined Number of Label Rows", description: "Cut after specified number of label rows", value: "5 rows" },
                { identifier: 2, text: "Disabled", description: "This printer cannot do it", enabled: false },
                { identifier: 3, text: "Never" }
            ]
            KCSelectionItem {
                itemIndex: modelData.identifier
                selectedIndex: 1
            }
        }
    }
}
