import QtQuick
import KCScreens

MenuListWithSwitch {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]
    skipList: [[1, true]]
    model: [
        [0, "Enable Print Queue", true, "Allows multiple print jobs to be selected for printing."],
        [1, "Hidden", true, ""],
        [2, "Remove Print Job from Queue when Closed", false, "Removes the current print job from the queue when it is closed. NOTE: This will not delete the print job from the printer."],
        [3, "Load Last Job", 1, "Loads the last print job on printer start up."]
    ]
}
