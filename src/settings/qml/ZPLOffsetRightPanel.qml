import KCControls

/// Opens the menu of the page for ZPL offsets.
KCMoreMenuButton {
    dropDownMenuURL: Qt.resolvedUrl("ZPLOffsetMoreMenuDropDown.qml")
    onButtonClicked: KQSettingsAppInterface.zplOffsetDropDownMenuActive = true
}
