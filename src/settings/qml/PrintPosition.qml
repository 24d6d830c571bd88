import KCSupport
import Settings

/// Moves the whole print on the label.
PositionPage {
    id: root

    // Labels without an ID have a vertical offset of their own. What was chosen is not meant for it, even
    // while both are the same.
    readonly property bool isManual: KCDisplayValues.isLabelManual()

    function handleClose() {
        KQPrintPositionInterface.userXOffsetInMils = root.xOffset.mils;
        KQPrintPositionInterface.userYOffsetInMils = root.yOffset.mils;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrintPositionTitleAndIcon.qml")]
    storedX: KQPrintPositionInterface.userXOffsetInMils
    storedY: KQPrintPositionInterface.userYOffsetInMils
    maximumX: KQPrintPositionInterface.userXOffsetMaxInMils
    maximumY: KQPrintPositionInterface.userYOffsetMaxInMils
    onIsManualChanged: yOffset.load(storedY, keepsRest)
    values { xOffset: SettingsSettings.milsToOffset(root.xOffset.mils); yOffset: SettingsSettings.milsToOffset(root.yOffset.mils) }
}
