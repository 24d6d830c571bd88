import Settings

/// How to clean or replace the cutter. The printer holds it where fingers can reach it.
HoldingPage {
    isSafe: KQGeneralInterface.enterCutterRepairMode
    onPageShown: KQGeneralInterface.holdCutter()
    onCloseBtnClicked: KQGeneralInterface.releaseCutter()
}
