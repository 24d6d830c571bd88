import QtQuick

/// While it shows, the user is asked to open the printer, and often to take something out of it: its complaints about
/// that go to the bar at once.
Item {
    id: root

    readonly property var complaints: ["Printhead Open", "Cover Open", "No Labels", "Labels Not Loaded", "No Ribbon", "Accessory Missing"]

    Connections {
        target: KQMessagePresenter
        enabled: root.visible

        function onMessageChanged() {
            if (KQMessagePresenter.activeMessage && root.complaints.some(title => qsTranslate("PrinterMessage", title) === KQMessagePresenter.title))
                KQMessagePresenter.forwardResponse(KQMessagePresenter.oKButton());
        }
    }
}
