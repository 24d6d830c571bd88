/// A step for which the printer stays in its load position.
HoldingPage {
    onPageShown: KQGeneralInterface.loadLabels = true
    onCloseBtnClicked: KQGeneralInterface.loadLabels = false
}
