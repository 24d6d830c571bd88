import KCSupport

/// A step for which the printer stays in its load position.
ProcedurePage {
    holdsPart: true
    iconType: KCSettings.iconAlert
    btnText: KCSettings.doneButton
    onBtnClicked: closeBtnClicked()
    onPageShown: KQGeneralInterface.loadLabels = true
    onPageHidden: KQGeneralInterface.loadLabels = false
}
