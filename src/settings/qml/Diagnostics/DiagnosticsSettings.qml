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
    /// Labels that are loaded meanwhile bring their own size.
    property bool hasSizeOfStrip: false
    readonly property int substrateMode: hasMedia ? KQHaldenMediaInterface.substrateMode : 0

    readonly property StripPrint stripPrint: StripPrint {
        onBegins: root.setupZplLabelWidthHeight()
        onEnds: root.restoreZplLabelWidthHeight()
        onFailed: root.notPrinted.ask()
    }
    readonly property Question notPrinted: Question {
        title: qsTranslate("Settings", "Test strip not printed") + KQLanguageSupport.retranslate
        body: qsTranslate("Settings", "Try again when the printer is ready and no job is waiting.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.errorIcon()
    }

    function peelAccessoryInPeelMode() {
        return KQFeatures.exists(KCFeatures.plugAndPlayAccessory)
            && [KCSettings.accessoryPeelWithLabelTakenSensor, KCSettings.accessoryPeelWithoutLabelTakenSensor].includes(KQPrinterAccessoryMode.postPrintAccessoryType)
            && KQPrinterAccessoryMode.currentMode === KCSettings.peelMode;
    }

    function setupZplLabelWidthHeight() {
        if (!KQFeatures.exists(KCFeatures.zplScripting))
            return;
        hasSizeOfStrip = KCDisplayValues.isLabelManual();
        if (hasSizeOfStrip) {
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
        // What the user has entered meanwhile stays.
        if (hasSizeOfStrip && KQZPLInterface.zplLabelWidthMils === labelWidthMilsDefault)
            KQZPLInterface.zplLabelWidthMils = labelWidthMilsSave;
        if (hasSizeOfStrip && KQZPLInterface.zplLabelHeightMils === labelHeightMilsDefault)
            KQZPLInterface.zplLabelHeightMils = labelHeightMilsSave;
        hasSizeOfStrip = false;
        KQZPLInterface.rotatePage = rotatePageSave;
    }

    onSubstrateModeChanged: hasSizeOfStrip = false
    onHeadOpenErrorChanged: if (headOpenError) stripPrint.end()
}
