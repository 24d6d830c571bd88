import QtQuick
import KCSupport

/// Steps at the machine that come by themselves over whatever is open, once they are due.
Item {
    id: root

    property bool isDue: false
    property bool isPointless: false
    property bool isOpen: false
    /// A page with the signal "finished".
    property url page: ""

    /// However it ends, also by Home: it must not come again at once.
    signal ended()

    function finish() {
        if (!isOpen)
            return;
        isOpen = false;
        ended();
    }

    /// False when it was not open.
    function back() {
        if (!isOpen)
            return false;
        steps.item.handleBack();
        return true;
    }

    z: KCSettings.zOrderAlwaysOnTop
    onIsDueChanged: if (isDue) isOpen = true
    onIsPointlessChanged: if (isPointless) isOpen = false
    Component.onCompleted: if (isDue) isOpen = true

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
    }
}
