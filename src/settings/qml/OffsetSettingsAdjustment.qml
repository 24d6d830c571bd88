import QtQuick
import KCControls
import KCSupport
import Settings

/// Moves one offset along the way of the labels, such as where they are torn off. Hiding the page
/// stores it.
KCDynamicAppSecondPage {
    id: root

    readonly property int milsPerStep: 10
    /// Pixels that the bar moves for each step.
    property real positionStepSize: 1.0
    // The bar moves down for negative offsets, so the first limit is that of the lowest offset.
    property int positiveYOffsetMaxSteps: PrinterAccessoryModeSettings.inchesToSteps(PrinterAccessoryModeSettings.yOffsetMaximumInInches)
    property int negativeYOffsetMaxSteps: -positiveYOffsetMaxSteps
    /// As it is shown: inches or millimetres.
    property real yOffset: 0
    readonly property real mils: SettingsSettings.offsetToMils(yOffset)
    readonly property real steps: mils / milsPerStep
    property real positionAdjustmentBarOffset: 0
    property real adjustmentBarBaseY: KCStyle.getOptimumSize(120, 223) + PrinterAccessoryModeSettings.getAdjustmentBarOffset()

    property alias numOfLabels: editor.numOfLabels
    property alias labelHeight: editor.labelHeight
    property alias labelPrintableHeight: editor.labelPrintableHeight
    property alias editable: editor.editable
    readonly property alias imagePreview: editor.preview
    readonly property alias offsetDisplayPanel: editor.values

    // The printer changes it when other labels are loaded.
    readonly property int storedMils: PrinterAccessoryModeSettings.getCurrentOffsetValueInMils()

    signal offsetClicked(string offset)

    function initializeOffsetSettings(offsetValueInMils) {
        yOffset = SettingsSettings.milsToOffset(offsetValueInMils);
    }

    function finalizeOffsetSettings() {
        PrinterAccessoryModeSettings.setCurrentOffsetValueInMils(mils);
    }

    function handleResetDefault() {
        yOffset = 0;
    }

    function placeBar() {
        positionAdjustmentBarOffset = Math.max(negativeYOffsetMaxSteps, Math.min(positiveYOffsetMaxSteps, -steps)) * positionStepSize;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/OffsetSettingsAdjustmentTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RightPanelResetButton.qml")]
    onStepsChanged: placeBar()
    onPositiveYOffsetMaxStepsChanged: placeBar()
    onNegativeYOffsetMaxStepsChanged: placeBar()
    onStoredMilsChanged: if (visible) initializeOffsetSettings(storedMils)
    onPageShown: initializeOffsetSettings(storedMils)
    onPageHidden: finalizeOffsetSettings()

    OffsetEditor {
        id: editor

        anchors { fill: parent; topMargin: root.appTitleBottom }
        numOfLabels: 2
        values { yOffset: root.yOffset; showOnlyY: true }
        joystick {
            upButtonEnabled: root.steps + 1 <= -root.negativeYOffsetMaxSteps
            downButtonEnabled: root.steps - 1 >= -root.positiveYOffsetMaxSteps
            leftButtonEnabled: false
            rightButtonEnabled: false
        }
        onStepped: buttonId => root.initializeOffsetSettings(root.mils + (buttonId === joystick.buttonUp ? 1 : -1) * root.milsPerStep)
        onValueClicked: offset => root.offsetClicked(offset)
        onResetAsked: root.handleResetDefault()

        Image {
            objectName: "bar"
            y: root.adjustmentBarBaseY + root.positionAdjustmentBarOffset
            width: editor.preview.width
            sourceSize.width: width
            fillMode: Image.PreserveAspectFit
            source: Qt.resolvedUrl("images/offsetAdjustmentBar.svg")
        }

        KCIcon {
            anchors { right: editor.preview.right; bottom: parent.bottom; margins: KCStyle.smallSpacingSize }
            size: KCStyle.smallIconSize
            file: Qt.resolvedUrl("images/feed.svg")
        }
    }
}
