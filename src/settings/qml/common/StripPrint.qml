import QtQml

/// Prints one test strip at a time. The printer's settings for it are put back also when the page that
/// asked for the strip is long gone.
QtObject {
    id: root

    property bool running: false
    /// The strip was handed over, its job has not ended yet.
    property bool printing: false
    property QtObject facade: null
    property string slot: ""

    /// The settings of the strip are to be made and put back.
    signal begins()
    signal ends()

    function start(facade, slot) {
        if (running)
            return;
        running = true;
        root.facade = facade;
        root.slot = slot;
        begins();
        delay.start();
    }

    function end() {
        if (!printing)
            return;
        printing = false;
        running = false;
        ends();
    }

    // The printer takes its time to read the new size of the label.
    readonly property Timer delay: Timer {
        interval: 500
        onTriggered: {
            root.printing = true;
            root.facade[root.slot]();
        }
    }

    // The value of then: a short job may have begun and ended before the signal arrives here.
    readonly property Connections job: Connections {
        target: root.facade

        function onIsPrintingChanged(isPrinting) {
            if (!isPrinting)
                root.end();
        }
    }
}
