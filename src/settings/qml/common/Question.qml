import KQPopupMessage

/// A popup that asks the user. Buttons and icon are named by the functions of KQMessagePresenter. Meanwhile
/// things may change: whoever handles the answer looks whether it still can be done.
KQPopupMessage {
    id: root

    property alias buttons: root.buttonType
    property alias icon: root.iconType

    signal answered(bool accepted)

    function ask() {
        KQMessagePresenter.addMessageToQueue(root);
    }

    onUserResponded: response => answered([
        KQMessagePresenter.oKButton(), KQMessagePresenter.yesButton(), KQMessagePresenter.confirmButton(),
        KQMessagePresenter.restartButton(), KQMessagePresenter.deleteButton()
    ].includes(response))
}
