import QtQml
import KQPopupMessage

/// A popup that asks the user. Buttons and icon are named by the functions of KQMessagePresenter.
KQPopupMessage {
    id: root

    property alias buttons: root.buttonType
    property alias icon: root.iconType
    /// Whether it may be answered now, as a rule the same as for the button that asks it. Once that ends, the
    /// question goes.
    property bool when: true
    property bool isAsked: false

    signal answered(bool accepted)
    /// It went without an answer: it may no longer be answered, or the page that asked it is gone.
    signal unanswered()

    function ask() {
        isAsked = true;
        if (when)
            KQMessagePresenter.addMessageToQueue(root);
        else
            takeBack();
    }

    function takeBack() {
        if (!isAsked)
            return;
        isAsked = false;
        KQMessagePresenter.removeMessageFromQueue(root);
        unanswered();
    }

    onWhenChanged: if (!when) takeBack()
    onUserResponded: response => {
        isAsked = false;
        answered([
            KQMessagePresenter.oKButton(), KQMessagePresenter.yesButton(), KQMessagePresenter.confirmButton(),
            KQMessagePresenter.restartButton(), KQMessagePresenter.deleteButton()
        ].includes(response));
    }
    Component.onDestruction: takeBack()
}
