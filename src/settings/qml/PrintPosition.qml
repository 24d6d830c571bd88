import Settings

/// Moves the whole print on the label.
PositionPage {
    id: root

    function handleClose() {
        KQPrintPositionInterface.userXOffsetInMils = root.xOffset.mils;
        KQPrintPositionInterface.userYOffsetInMils = root.yOffset.mils;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrintPositionTitleAndIcon.qml")]
    storedX: KQPrintPositionInterface.userXOffsetInMils
    storedY: KQPrintPositionInterface.userYOffsetInMils
    maximumX: KQPrintPositionInterface.userXOffsetMaxInMils
    maximumY: KQPrintPositionInterface.userYOffsetMaxInMils
    values { xOffset: SettingsSettings.milsToOffset(root.xOffset.mils); yOffset: SettingsSettings.milsToOffset(root.yOffset.mils) }
}
