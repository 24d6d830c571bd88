import KCControls

KCMoreMenuDropDown {
    dropDownVisible: true
    menuListModel: ["", Qt.resolvedUrl("SampleEntry.qml"), Qt.resolvedUrl("SampleEntry.qml")]
}
