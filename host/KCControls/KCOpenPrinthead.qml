import QtQml

/// The user was asked to open the printer: its complaint about that goes to the bar at once.
Connections {
    target: KQMessagePresenter

    function onMessageChanged() {
        const complaints = [qsTranslate("PrinterMessage", "Printhead Open"), qsTranslate("PrinterMessage", "Cover Open")];
        if (KQMessagePresenter.activeMessage && complaints.includes(KQMessagePresenter.title))
            KQMessagePresenter.forwardResponse(KQMessagePresenter.oKButton());
    }
}
