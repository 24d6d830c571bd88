import Settings

/// The printer holds the cutter where it can be taken out.
HoldingPage {
    btnEnabled: KQGeneralInterface.enterCutterRepairMode
    onPageShown: KQGeneralInterface.enterCutterRepairMode = true
    onCloseBtnClicked: {
        KQGeneralInterface.exitCutterRepairMode = true;
        KQGeneralInterface.enterCutterRepairMode = false;
    }
}
