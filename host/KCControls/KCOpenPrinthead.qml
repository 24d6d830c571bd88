import QtQuick

/// While the user is asked to open the printer, and often to take something out of it: its complaints about that go to
/// the bar at once.
Connections {
    required property Item page
    readonly property var complaints: ["Head Open Error", "Door Open Error", "No Labels Installed", "Media Not Loaded Error", "No Ribbon Installed", "Post Print Accessory Not Attached"]

    target: KQMessagePresenter
    // The queue of jobs may lie over it.
    enabled: page.visible && page.enabled

    function onMessageChanged() {
        if (KQMessagePresenter.activeMessage && complaints.some(name => KQMessagePresenter.titleOf(name) === KQMessagePresenter.title))
            KQMessagePresenter.forwardResponse(KQMessagePresenter.oKButton());
    }
}
