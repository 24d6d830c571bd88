import QtQuick
import KCScreens

MenuListWithRadio {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]
    headerText: "When does the printer cut?"
    selectedIndex: 1
    model: [[0, "End of Label"], [1, "End of Job"], [2, "Cut After Defined Number of Label Rows"], [4, "Never"]]
}
