import QtQml

/// While the user is asked to open the printer, and often to take something out of it: its complaints about that go to
/// the bar at once.
Connections {
    readonly property var complaints: ["Printhead Open", "Cover Open", "No Labels", "Labels Not Loaded", "No Ribbon", "Accessory Missing"]

    target: KQMessagePresenter

    function onMessageChanged() {
        if (KQMessagePresenter.activeMessage && complaints.some(title => qsTranslate("PrinterMessage", title) === KQMessagePresenter.title))
            KQMessagePresenter.forwardResponse(KQMessagePresenter.oKButton());
    }
}
