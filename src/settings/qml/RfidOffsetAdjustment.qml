import QtQuick
import KCControls
import KCSupport
import Settings

/// Sets how far behind the label's edge its tag is encoded. Hiding the page stores it.
OffsetSettingsAdjustment {
    id: root

    // As in the base: the first one limits the negative offsets.
    property real yOffsetPositiveMaxInches: RfidEncoderSettings.rfidMinTagOffsetInches
    property real yOffsetNegativeMaxInches: -10.00
    readonly property string keypadAsk: qsTranslate("RfidSettings", "Enter New Offset (%1 to %2)") + KQLanguageSupport.retranslate

    function inputValid(text) {
        const unit = KCDisplayValues.showsInches() ? 1 : KCSettings.inchToMillimeter;
        return -yOffsetPositiveMaxInches * unit <= Number(text) && Number(text) <= -yOffsetNegativeMaxInches * unit;
    }

    function handleResetDefault() {
        initializeOffsetSettings(PrinterAccessoryModeSettings.activeOffsetAdjustment === PrinterAccessoryModeSettings.rfidSecondaryTagOffset
                                 ? RfidEncoderSettings.getRecommendedSecondaryTagOffsetMils() : RfidEncoderSettings.getRecommendedTagOffsetMils());
    }

    function finalizeOffsetSettings() {
        // An inch has a little more millimetres for the keypad than for the steps.
        const mils = Math.max(-yOffsetPositiveMaxInches * SettingsSettings.milsPerInch,
                              Math.min(-yOffsetNegativeMaxInches * SettingsSettings.milsPerInch, root.mils));
        // Who has only looked at the override and switches it off keeps the regular offset.
        const isOverride = PrinterAccessoryModeSettings.activeOffsetAdjustment === PrinterAccessoryModeSettings.rfidManualOverrideTagOffset;
        if (!isOverride || KQRfidInterface.rfidEncoderManualOverrideEnabled || mils !== storedMils)
            PrinterAccessoryModeSettings.setCurrentOffsetValueInMils(mils);
    }

    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidTagOffsetInfoButton.qml"), Qt.resolvedUrl("TitleComponents/RightPanelResetButton.qml")]
    editable: true
    numOfLabels: 1
    offsetDisplayPanel { offsetRowWidthFactor: 0.42; autoSizeUnits: true }
    labelHeight: KCStyle.getOptimumSize(170, 340)
    labelPrintableHeight: labelHeight
    positionStepSize: 0.3
    positiveYOffsetMaxSteps: PrinterAccessoryModeSettings.inchesToSteps(yOffsetPositiveMaxInches)
    negativeYOffsetMaxSteps: PrinterAccessoryModeSettings.inchesToSteps(yOffsetNegativeMaxInches)
    onOffsetClicked: {
        keypad.setInputText(SettingsSettings.roundToPrecision(yOffset));
        keypad.visible = true;
    }

    KCDynamicVirtualKeyboard {
        id: keypad

        objectName: "keypad"
        labelText: root.keypadAsk.arg(KCDisplayValues.inchesToUIStringWithUnits(-root.yOffsetPositiveMaxInches))
                                 .arg(KCDisplayValues.inchesToUIStringWithUnits(-root.yOffsetNegativeMaxInches))
        inputMethodHints: Qt.ImhFormattedNumbersOnly
        maxCharactersAllowed: 20
        currentTextValid: isInputValid(inputText) && root.inputValid(inputText)
        onSearch: value => root.yOffset = Number(value)
    }
}
