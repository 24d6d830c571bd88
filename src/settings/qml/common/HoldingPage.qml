import KCSupport

/// A step for which the printer holds still where the user's hands are. It lets go when the user has closed the
/// page, and not when something else has.
ProcedurePage {
    id: root

    iconType: KCSettings.iconAlert
    btnText: KCSettings.doneButton
    onBtnClicked: closeBtnClicked()
    onPageShown: KCSettings.setHolding(root, true)
    onPageHidden: KCSettings.setHolding(root, false)
}
