pragma Singleton
import QtQuick
import KCSupport

/// What the pages of the accessory share: their menu, and the offsets that one page edits for all.
QtObject {
    id: root

    readonly property int noButton: SettingsSettings.noButton
    readonly property int switchButton: SettingsSettings.switchButton

    // Rows of the menu, in its order
    readonly property int currentOperatingMode: 0
    readonly property int tearOffOffset: 1
    readonly property int modeConfiguration: 2
    readonly property int peelOffPosition: 3
    readonly property int backFeedDelay: 4
    readonly property int cutOffset: 5
    readonly property int cutSettings: 6
    readonly property int cutDepth: 7
    readonly property int cutMark: 8

    // Offsets that only the pages of the RFID encoder edit
    readonly property int rfidTagOffset: 50
    readonly property int rfidSecondaryTagOffset: 51
    readonly property int rfidManualOverrideTagOffset: 52

    readonly property string peelAndPresentManualNextString: qsTranslate("PrinterAccessoryMode", "Manual Next") + KQLanguageSupport.retranslate
    readonly property string peelAndPresentAutoNextString: qsTranslate("PrinterAccessoryMode", "Auto Next") + KQLanguageSupport.retranslate
    readonly property string tearOffOffsetTitle: qsTranslate("PrinterAccessoryMode", "Tear-Off Offset") + KQLanguageSupport.retranslate
    readonly property string peelOffOffsetTitle: qsTranslate("PrinterAccessoryMode", "Peel-Off Position") + KQLanguageSupport.retranslate
    readonly property string cutOffsetTitle: qsTranslate("PrinterAccessoryMode", "Cut Offset") + KQLanguageSupport.retranslate
    readonly property string rfidTagOffsetTitle: qsTranslate("RfidSettings", "Tag Offset") + KQLanguageSupport.retranslate
    readonly property string rfidSecondaryTagOffsetTitle: qsTranslate("RfidSettings", "Secondary Tag Offset") + KQLanguageSupport.retranslate
    readonly property color modeSettingsDividerColor: "#c8c8c8"

    readonly property real precision: 2
    readonly property real yOffsetMaximumInInches: Number(((accessory?.userOffsetMaxInMils ?? 0) / SettingsSettings.milsPerInch).toFixed(precision))
    /// What the screen shows for a step, so that it need not show 0.254 mm.
    readonly property real stepSize: KCDisplayValues.showsInches() ? SettingsSettings.offsetStepSizeForInches : SettingsSettings.offsetStepSizeForMM

    // Null on a printer that has none
    readonly property var accessory: KQFeatures.exists(KCFeatures.plugAndPlayAccessory) ? KQPrinterAccessoryMode : null
    readonly property var encoder: KQFeatures.exists(KCFeatures.rfidEncoderSupport) ? KQRfidInterface : null

    /// The offset that the offset page edits.
    property int activeOffsetAdjustment: tearOffOffset
    /// The first value is shown; all of them are written.
    readonly property var offsets: {
        const peelBar = KCStyle.getOptimumSize(20, 50);
        const tagBar = KCStyle.getOptimumSize(55, 160);
        return {
            [tearOffOffset]: { title: tearOffOffsetTitle, of: accessory, values: ["tearOffOffsetInMils"], bar: 0 },
            [peelOffPosition]: { title: peelOffOffsetTitle, of: accessory, values: ["peelOffOffsetInMils"], bar: peelBar },
            [cutOffset]: { title: cutOffsetTitle, of: accessory, values: ["cutOffsetInMils"], bar: 0 },
            [rfidTagOffset]: { title: rfidTagOffsetTitle, of: encoder, values: ["rfidTagOffsetMils"], bar: tagBar },
            [rfidSecondaryTagOffset]: { title: rfidSecondaryTagOffsetTitle, of: encoder, values: ["rfidSecondaryTagOffsetMils"], bar: tagBar },
            // The printer's own offset follows the user's.
            [rfidManualOverrideTagOffset]: { title: rfidTagOffsetTitle, of: encoder, values: ["rfidManualOverrideTagOffsetMils", "rfidTagOffsetMils"], bar: tagBar }
        };
    }
    readonly property var activeOffset: offsets[activeOffsetAdjustment] ?? { title: "", of: null, values: [], bar: 0 }

    readonly property var accessoryModeSettingsList: SettingsSettings.table({
        [currentOperatingMode]: { opens: !encoder && !accessory?.isPrinting, name: qsTranslate("PrinterAccessoryMode", "Current Operating Mode"),
            value: SettingsSettings.getPrinterAccessoryMode() },
        [tearOffOffset]: { name: tearOffOffsetTitle, value: offsetText(accessory?.tearOffOffsetInMils), isOverridden: showOverrideTearOffset() },
        [modeConfiguration]: { name: qsTranslate("PrinterAccessoryMode", "Mode Configuration"),
            value: accessory?.peelAndPresentMode === KCSettings.peelAndPresentAutoNext ? peelAndPresentAutoNextString : peelAndPresentManualNextString },
        [peelOffPosition]: { name: peelOffOffsetTitle, value: offsetText(accessory?.peelOffOffsetInMils), isOverridden: showOverridePeelOffset() },
        [backFeedDelay]: { name: qsTranslate("PrinterAccessoryMode", "Backfeed Delay"),
            value: (accessory?.backFeedDelayInMilliSeconds ?? 0) + " " + KCSettings.milliSecondsAbbreviatedUnit, isOverridden: showOverrideBackfeedDelay() },
        [cutOffset]: { name: cutOffsetTitle, value: offsetText(accessory?.cutOffsetInMils), isOverridden: showOverrideCutOffset() },
        [cutSettings]: { name: qsTranslate("PrinterAccessoryMode", "Cut Automatically"), value: SettingsSettings.getCutSettingString() },
        [cutDepth]: { name: qsTranslate("PrinterAccessoryMode", "Cutting Depth"), value: String(SettingsSettings.addUIOffsetForCutDepth(KQPerfCutDepth.cutDepth)),
            isOverridden: showOverrideCuttingDepth() },
        [cutMark]: { button: switchButton, name: qsTranslate("PrinterAccessoryMode", "Cutmark Indicator"),
            value: accessory?.enablePrintingCutMark ? KCSettings.switchOn : KCSettings.switchOff,
            description: qsTr("Print cutmark indicator between continuous labels."), tag: SettingsSettings.cutmarkIndicatorTag,
            // Until the printer tells its accessory nobody would keep the choice.
            canSwitch: accessory?.currentMode >= KCSettings.tearOffMode }
    })

    /// Halves go up. The quotient is rounded before: 0.145 / 0.01 is a little less than 14.5.
    function inchesToSteps(valueInInch) {
        return Math.round(SettingsSettings.roundToPrecision(valueInInch / SettingsSettings.offsetStepSizeForInches));
    }

    function milsToSteps(valueInMils) {
        return inchesToSteps(valueInMils / SettingsSettings.milsPerInch);
    }

    function offsetText(mils) {
        return (milsToSteps(mils ?? 0) * stepSize).toFixed(precision) + KCDisplayValues.getAbbrevatedMeasurementUnit();
    }

    function getOffsetAdjustmentPageTitle() {
        return activeOffset.title;
    }

    function getCurrentOffsetValueInMils() {
        return activeOffset.of?.[activeOffset.values[0]] ?? 0;
    }

    function setCurrentOffsetValueInMils(newValueMils) {
        const {of, values} = activeOffset;
        if (of)
            values.forEach(value => of[value] = newValueMils);
    }

    /// How much lower than usual the bar of the offset page stands.
    function getAdjustmentBarOffset() {
        return activeOffset.bar;
    }

    // Whether a value differs from its default. Only printers that keep them by media tell it.

    function differs(value, usual) {
        return accessory !== null && KQFeatures.exists(KCFeatures.bookmarkUserSettings) && value !== usual;
    }

    function showOverrideTearOffset() {
        return differs(accessory?.tearOffOffsetInMils, 0);
    }

    function showOverridePeelOffset() {
        return differs(accessory?.peelOffOffsetInMils, 0);
    }

    function showOverrideCutOffset() {
        return differs(accessory?.cutOffsetInMils, 0);
    }

    function showOverrideCuttingDepth() {
        return differs(KQPerfCutDepth.cutDepth, KQPerfCutDepth.getCutDepthDefault());
    }

    function showOverrideBackfeedDelay() {
        return differs(accessory?.backFeedDelayInMilliSeconds, accessory?.getDefaultBackfeedDelayMS());
    }
}
