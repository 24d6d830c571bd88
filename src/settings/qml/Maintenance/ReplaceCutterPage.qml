import Settings

/// The printer holds the cutter where it can be taken out.
HoldingPage {
    isSafe: KQGeneralInterface.enterCutterRepairMode
    onPageShown: KQGeneralInterface.holdCutter()
    onCloseBtnClicked: KQGeneralInterface.releaseCutter()
}
