import KCControls

/// Opens the choice of the unit.
KCDynamicMenuListLine {
    textToDisplay: qsTr("ZPL Measurement Units") + KQLanguageSupport.retranslate
    imageSource: "qrc:///KCScreens/images/ic_title_measure.svg"
    onClicked: KQSettingsAppInterface.zplOffsetUnitsSelectionAreaActive = true
}
