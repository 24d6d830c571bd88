import QtQuick
import KCControls
import Settings

/// Moves all that ZPL scripts print. The unit changes only how the offsets are shown. Closing the page
/// stores them.
KCDynamicAppSecondPage {
    id: root

    // Inches. Another program may change them.
    readonly property real storedX: KQZPLInterface.zplXOffset
    readonly property real storedY: KQZPLInterface.zplYOffset

    function handleClose() {
        KQZPLInterface.zplXOffset = right.inches;
        KQZPLInterface.zplYOffset = down.inches;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/ZPLOffsetTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RightPanelResetButton.qml"), Qt.resolvedUrl("ZPLOffsetRightPanel.qml")]
    titleZPos: 1
    onStoredXChanged: right.load(storedX * SettingsSettings.milsPerInch, false)
    onStoredYChanged: down.load(storedY * SettingsSettings.milsPerInch, false)
    onPageShown: {
        right.load(storedX * SettingsSettings.milsPerInch, false);
        down.load(storedY * SettingsSettings.milsPerInch, false);
        // Else what was open when the page was left opens by itself.
        units.leave();
    }

    StepValue {
        id: right

        minimumSteps: -maximumSteps
        maximumSteps: SettingsSettings.zplXOffsetMaxIn * SettingsSettings.milsPerInch / milsPerStep
    }

    StepValue {
        id: down

        minimumSteps: -maximumSteps
        maximumSteps: SettingsSettings.zplYOffsetMaxIn * SettingsSettings.milsPerInch / milsPerStep
    }

    OffsetEditor {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        preview { imageX: right.steps; imageY: down.steps }
        values {
            overrideUnits: true
            overridenUnitText: SettingsSettings.zplOffsetSelectedUnitText
            xOffset: SettingsSettings.inchesToSelectedZplOffsetUnits(right.inches)
            yOffset: SettingsSettings.inchesToSelectedZplOffsetUnits(down.inches)
        }
        joystick {
            upButtonEnabled: down.canMinus
            downButtonEnabled: down.canPlus
            leftButtonEnabled: right.canMinus
            rightButtonEnabled: right.canPlus
        }
        onStepped: buttonId => [down.minus, down.plus, right.minus, right.plus][buttonId]()
        onResetAsked: {
            right.reset();
            down.reset();
        }
    }

    ZPLOffsetUnitsSelectionArea {
        id: units
    }
}
