import KQPopupMessage

/// A popup that asks the user. Buttons and icon are named by the functions of KQMessagePresenter.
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
