import KCControls

KCMoreMenuButton {
    dropDownMenuURL: Qt.resolvedUrl("SampleMoreMenu.qml")
}
