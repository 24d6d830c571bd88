import Settings

/// Moves all that ZPL scripts print. The unit changes only how the offsets are shown.
PositionPage {
    id: root

    function handleClose() {
        KQZPLInterface.zplXOffset = root.xOffset.inches;
        KQZPLInterface.zplYOffset = root.yOffset.inches;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/ZPLOffsetTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RightPanelResetButton.qml"), Qt.resolvedUrl("ZPLOffsetRightPanel.qml")]
    titleZPos: 1
    keepsRest: true
    storedX: KQZPLInterface.zplXOffset * SettingsSettings.milsPerInch
    storedY: KQZPLInterface.zplYOffset * SettingsSettings.milsPerInch
    maximumX: SettingsSettings.zplXOffsetMaxIn * SettingsSettings.milsPerInch
    maximumY: SettingsSettings.zplYOffsetMaxIn * SettingsSettings.milsPerInch
    values {
        overrideUnits: true
        overridenUnitText: SettingsSettings.zplOffsetSelectedUnitText
        xOffset: SettingsSettings.inchesToSelectedZplOffsetUnits(root.xOffset.inches)
        yOffset: SettingsSettings.inchesToSelectedZplOffsetUnits(root.yOffset.inches)
    }
    // Else what was open when the page was left opens by itself.
    onPageShown: units.leave()

    ZPLOffsetUnitsSelectionArea {
        id: units
    }
}
