import QtQuick
import KCControls
import KCSupport

/// Steps at the machine that come by themselves over whatever is open, once they are due.
Item {
    id: root

    property bool isConnected: false
    property bool isDue: false
    property bool isPointless: false
    property bool isOpen: false
    /// The printer waits for what these steps do.
    property bool isAsked: false
    /// The user can come back.
    readonly property bool isUnfinished: isAsked && !isOpen
    /// What it then says.
    property string notice: ""
    /// A page with the signal "finished".
    property url page: ""
    readonly property var openPage: steps.item
    /// Only the user leaves steps for which the printer holds still.
    readonly property bool closes: !isConnected || isPointless && !KCSettings.holdingPage

    /// By the user, also half-way or by Home. Told before their page goes: they must not come again at once.
    signal ended()

    function open() {
        isOpen = true;
    }

    function leave() {
        if (!isOpen)
            return;
        ended();
        isOpen = false;
    }

    /// False when it was not open.
    function back() {
        if (!isOpen)
            return false;
        steps.item.handleBack();
        return true;
    }

    z: KCSettings.zOrderAlwaysOnTop
    onIsDueChanged: if (isDue) open()
    onClosesChanged: if (closes) isOpen = false
    Component.onCompleted: if (isDue) open()

    Loader {
        id: steps

        anchors.fill: parent
        active: root.isOpen
        source: root.page
    }

    KCArrivalShield {
        subject: root.isDue ? root.page : ""
    }

    Connections {
        target: steps.item
        ignoreUnknownSignals: true

        function onFinished() {
            root.leave();
        }
    }
}
