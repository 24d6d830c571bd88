pragma Singleton
import QtQuick
import KCSupport
import Settings

/// What the pages under "Diagnostics" share.
RfidDiagnostics {
    id: root

    readonly property int tabAreaClearanceMarginSmall: 28
    readonly property int tabAreaClearanceMarginLarge: 50
    /// What the views leave free for the row of tabs above them.
    readonly property int tabAreaClearanceMargin: KCStyle.getOptimumSize(tabAreaClearanceMarginSmall, tabAreaClearanceMarginLarge)
    readonly property int listMargin: KCStyle.largeSpacingSize + KCSize.sizedWidth(5, 10)

    readonly property string printingNotSupportedString: qsTranslate("Settings", "Current print operation is not supported in Peel mode. Change to Tear-Off or Internal Rewind mode in Settings for printing.") + KQLanguageSupport.retranslate

    readonly property bool hasMedia: KQFeatures.exists(KCFeatures.haldenMediaSupport)
    readonly property bool headOpenError: KQSensorsInfoInterface.headOpen
    readonly property bool labelsReady: !hasMedia || KQHaldenMediaInterface.readyForHaldenPrinting
        || KQHaldenMediaInterface.labelRollType === KCSettings.labelTypeContinuous

    // Test strips need a large label, also where the user has described a small one.
    readonly property int labelWidthMilsDefault: 4000
    readonly property int labelHeightMilsDefault: 12000
    property int labelWidthMilsSave: labelWidthMilsDefault
    property int labelHeightMilsSave: labelHeightMilsDefault
    property bool rotatePageSave: false

    readonly property StripPrint stripPrint: StripPrint {
        onBegins: root.setupZplLabelWidthHeight()
        onEnds: root.restoreZplLabelWidthHeight()
    }

    function peelAccessoryInPeelMode() {
        return KQFeatures.exists(KCFeatures.plugAndPlayAccessory)
            && [KCSettings.accessoryPeelWithLabelTakenSensor, KCSettings.accessoryPeelWithoutLabelTakenSensor].includes(KQPrinterAccessoryMode.postPrintAccessoryType)
            && KQPrinterAccessoryMode.currentMode === KCSettings.peelMode;
    }

    function setupZplLabelWidthHeight() {
        if (!KQFeatures.exists(KCFeatures.zplScripting))
            return;
        if (KCDisplayValues.isLabelManual()) {
            labelWidthMilsSave = KQZPLInterface.zplLabelWidthMils;
            labelHeightMilsSave = KQZPLInterface.zplLabelHeightMils;
            KQZPLInterface.zplLabelWidthMils = labelWidthMilsDefault;
            KQZPLInterface.zplLabelHeightMils = labelHeightMilsDefault;
        }
        rotatePageSave = KQZPLInterface.rotatePage;
        if (!rotatePageSave) {
            // Ends the rotation at the next start, should the power fail meanwhile.
            KQZPLInterface.rotatedForStrip = true;
            KQZPLInterface.rotatePage = true;
        }
    }

    function restoreZplLabelWidthHeight() {
        if (!KQFeatures.exists(KCFeatures.zplScripting))
            return;
        if (KCDisplayValues.isLabelManual()) {
            KQZPLInterface.zplLabelWidthMils = labelWidthMilsSave;
            KQZPLInterface.zplLabelHeightMils = labelHeightMilsSave;
        }
        KQZPLInterface.rotatePage = rotatePageSave;
    }

    onHeadOpenErrorChanged: if (headOpenError && stripPrint.printing) stripPrint.end()
}
