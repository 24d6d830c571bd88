import KCSupport
import Settings

/// Prints a pattern that shows how even the printhead prints.
StripPage {
    readonly property bool useInkjet: KQFeatures.exists(KCFeatures.inkjet)
    readonly property bool testPatternReady: !KQGeneralInterface.disableCleanPrintheads

    popupTitle: qsTranslate("Settings", "Checkerboard Test Grid") + KQLanguageSupport.retranslate
    button.textToDisplay: qsTranslate("TestPrintView", "Print") + KQLanguageSupport.retranslate
    isReady: !useInkjet || testPatternReady

    TestPicture {
        source: parent.useInkjet ? "../images/test_pattern_18_cmyk_8bps.png" : "../images/testFileDrawing.png"
        fileWidth: parent.useInkjet ? 443 : 783
        fileHeight: parent.useInkjet ? 320 : 282
    }
}
