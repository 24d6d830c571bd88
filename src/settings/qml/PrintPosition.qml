import KCControls
import Settings

/// Moves the whole print on the label. Closing the page stores it.
KCDynamicAppSecondPage {
    id: root

    // The printer changes them when other labels are loaded.
    readonly property int storedX: KQPrintPositionInterface.userXOffsetInMils
    readonly property int storedY: KQPrintPositionInterface.userYOffsetInMils

    function handleClose() {
        KQPrintPositionInterface.userXOffsetInMils = right.mils;
        KQPrintPositionInterface.userYOffsetInMils = down.mils;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrintPositionTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RightPanelResetButton.qml")]
    onStoredXChanged: right.load(storedX, false)
    onStoredYChanged: down.load(storedY, false)
    onPageShown: {
        right.load(storedX, false);
        down.load(storedY, false);
    }

    StepValue {
        id: right

        minimumSteps: -maximumSteps
        maximumSteps: Math.round(KQPrintPositionInterface.userXOffsetMaxInMils / milsPerStep)
    }

    StepValue {
        id: down

        minimumSteps: -maximumSteps
        maximumSteps: Math.round(KQPrintPositionInterface.userYOffsetMaxInMils / milsPerStep)
    }

    OffsetEditor {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        preview { imageX: right.steps; imageY: down.steps }
        values { xOffset: SettingsSettings.milsToOffset(right.mils); yOffset: SettingsSettings.milsToOffset(down.mils) }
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
}
