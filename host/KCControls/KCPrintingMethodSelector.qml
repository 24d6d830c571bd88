import KCSupport

/// Whether labels that do not tell it themselves are printed with ribbon.
KCRadioColumn {
    options: [
        [KCSettings.directThermal, qsTr("Direct Thermal") + KQLanguageSupport.retranslate, Qt.resolvedUrl("images/label.svg")],
        [KCSettings.thermalTransfer, qsTr("Thermal Transfer") + KQLanguageSupport.retranslate, Qt.resolvedUrl("images/ribbon.svg")]
    ]
    selectedValue: KQHaldenMediaInterface.thermalPrintingMethod
    onChosen: method => KQHaldenMediaInterface.thermalPrintingMethod = method
}
