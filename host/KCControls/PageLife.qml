import QtQuick

/// Tells when a page comes on the screen and when it leaves it, also when a parent hides it or when
/// it is destroyed; never while it is made. Pages read values on the first and store them on the second.
QtObject {
    required property Item page
    readonly property bool up: page !== null && page.visible
    property bool ready: false
    property bool isShown: false
    property bool wasShown: false
    /// It was shown since it was last closed.
    property bool awaitsClose: false

    signal pageShown()
    signal pageHidden()

    function sync() {
        if (!ready || up === isShown)
            return;
        isShown = up;
        if (up) {
            awaitsClose = true;
            wasShown = true;
            pageShown();
        } else {
            pageHidden();
        }
    }

    /// As if the page had never been shown. It has to be hidden next.
    function forget() {
        isShown = false;
        awaitsClose = false;
    }

    onUpChanged: sync()
    Component.onCompleted: {
        ready = true;
        sync();
    }
    Component.onDestruction: {
        if (isShown) {
            isShown = false;
            pageHidden();
        }
    }
}
