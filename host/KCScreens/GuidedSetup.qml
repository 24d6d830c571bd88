import QtQuick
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
    /// The printer could not do its part.
    property bool hasFailed: false
    /// They were left half-way or in vain, and the user can come back.
    readonly property bool isUnfinished: (wasLeft || hasFailed) && isAsked && !isOpen
    property bool wasLeft: false
    /// What it then says.
    property string notice: ""
    /// A page with the signals "finished" and "leftHalfWay".
    property url page: ""
    readonly property alias openPage: steps.item

    /// By the user, also half-way or by Home, but not where the steps have become pointless. Told before their page
    /// goes: they must not come again at once.
    signal ended()

    function finish() {
        if (!isOpen)
            return;
        ended();
        isOpen = false;
    }

    function leave() {
        wasLeft = wasLeft || isOpen;
        finish();
    }

    function open() {
        wasLeft = false;
        isOpen = true;
    }

    /// False when it was not open.
    function back() {
        if (!isOpen)
            return false;
        // Who goes back one step would else leave the first one, and the printer would go on.
        if (!KCSettings.isSameBack)
            steps.item.handleBack();
        return true;
    }

    z: KCSettings.zOrderAlwaysOnTop
    onIsDueChanged: if (isDue) open()
    onIsPointlessChanged: if (isPointless) KCSettings.interrupt(() => isOpen = false)
    Component.onCompleted: if (isDue) open()

    Loader {
        id: steps

        anchors.fill: parent
        active: root.isOpen
        source: root.page
    }

    Connections {
        target: steps.item
        ignoreUnknownSignals: true

        function onFinished() {
            root.finish();
        }

        function onLeftHalfWay() {
            root.leave();
        }
    }
}
