import KCSupport

/// The type of labels that do not tell it themselves.
KCRadioColumn {
    options: [
        [KCSettings.labelTypeContinuous, KCSettings.stringLabelTypeContinuous, Qt.resolvedUrl("images/roll_continuous.svg")],
        [KCSettings.labelTypeNotched, KCSettings.stringLabelTypeNotched, Qt.resolvedUrl("images/roll_notched.svg")],
        [KCSettings.labelTypeGaped, KCSettings.stringLabelTypeGaped, Qt.resolvedUrl("images/roll_gap.svg")],
        [KCSettings.labelTypeBlackMark, KCSettings.stringLabelTypeBlackMark, Qt.resolvedUrl("images/roll_mark.svg")]
    ]
    selectedValue: KQHaldenMediaInterface.labelRollType
    onChosen: type => KQHaldenMediaInterface.labelRollType = type
}
