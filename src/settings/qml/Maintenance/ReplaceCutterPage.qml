import Settings

/// The printer holds the cutter where it can be taken out.
HoldingPage {
    readonly property bool isSafe: KQGeneralInterface.enterCutterRepairMode

    bodyText: isSafe ? instructions
        : qsTr("The cutter is not safe yet. Do not touch it before the instructions appear here. If they do not appear, go back and try again.") + KQLanguageSupport.retranslate
    btnEnabled: isSafe
    onPageShown: KQGeneralInterface.holdCutter()
    onCloseBtnClicked: KQGeneralInterface.releaseCutter()
}
