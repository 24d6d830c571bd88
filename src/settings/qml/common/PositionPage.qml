import KCControls
import Settings

/// Moves a print on the label in both directions. The page that derives from it stores the offsets when
/// it closes.
KCDynamicAppSecondPage {
    id: root

    // Mils. What is stored may change while the page is shown: other labels have other offsets.
    property real storedX: 0
    property real storedY: 0
    property real maximumX: 0
    property real maximumY: 0
    /// What is stored need not be a whole step, and only whole steps are added to it.
    property bool keepsRest: false
    readonly property alias xOffset: xOffset
    readonly property alias yOffset: yOffset
    readonly property alias values: editor.values

    rightTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/RightPanelResetButton.qml")]
    onStoredXChanged: xOffset.load(storedX, keepsRest)
    onStoredYChanged: yOffset.load(storedY, keepsRest)
    onPageShown: {
        xOffset.load(storedX, keepsRest);
        yOffset.load(storedY, keepsRest);
    }

    StepValue {
        id: xOffset

        minimumSteps: -maximumSteps
        maximumSteps: Math.round(root.maximumX / milsPerStep)
    }

    StepValue {
        id: yOffset

        minimumSteps: -maximumSteps
        maximumSteps: Math.round(root.maximumY / milsPerStep)
    }

    OffsetEditor {
        id: editor

        anchors { fill: parent; topMargin: root.appTitleBottom }
        preview { imageX: xOffset.steps; imageY: yOffset.steps }
        joystick {
            upButtonEnabled: yOffset.canMinus
            downButtonEnabled: yOffset.canPlus
            leftButtonEnabled: xOffset.canMinus
            rightButtonEnabled: xOffset.canPlus
        }
        onStepped: buttonId => [yOffset.minus, yOffset.plus, xOffset.minus, xOffset.plus][buttonId]()
        onResetAsked: {
            xOffset.reset();
            yOffset.reset();
        }
    }
}
