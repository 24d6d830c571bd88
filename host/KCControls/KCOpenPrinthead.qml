import QtQml

/// The user was asked to open the printhead: the printer's complaint about it goes to the bar at once.
Connections {
    target: KQMessagePresenter

    function onMessageChanged() {
        if (KQMessagePresenter.activeMessage && KQMessagePresenter.title === qsTranslate("PrinterMessage", "Printhead Open"))
            KQMessagePresenter.forwardResponse(KQMessagePresenter.oKButton());
    }
}
