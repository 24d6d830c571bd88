import QtQuick
import KCSupport
import Settings

/// The printer holds the cutter where it can be taken out for as long as the page is shown.
ProcedurePage {
    holdsPart: true
    iconType: KCSettings.iconAlert
    btnText: KCSettings.doneButton
    btnEnabled: KQGeneralInterface.enterCutterRepairMode
    onBtnClicked: closeBtnClicked()
    onPageShown: KQGeneralInterface.enterCutterRepairMode = true
    onPageHidden: {
        KQGeneralInterface.exitCutterRepairMode = true;
        KQGeneralInterface.enterCutterRepairMode = false;
    }
}
