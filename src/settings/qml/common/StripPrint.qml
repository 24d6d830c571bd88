import QtQml
import KCSupport

/// Prints one test strip at a time. The printer has the settings of the strip until it is printed, also when the
/// page that asked for it is long gone.
QtObject {
    id: root

    property bool running: false
    /// The strip was handed over, its job has not ended yet.
    property bool printing: false
    property var facade: null
    property string slot: ""

    /// The settings of the strip are to be made and put back.
    signal begins()
    signal ends()

    /// Whether no labels of others print, or will next. They would get the settings of the strip.
    function isFree(facade) {
        return !KCCurrentJob.exists && !facade.isPrinting;
    }

    function start(facade, slot) {
        if (running)
            return;
        root.facade = facade;
        root.slot = slot;
        running = true;
        begins();
        delay.start();
    }

    function printStrip() {
        if (!isFree(facade))
            return end();
        printing = true;
        facade[slot]();
    }

    function end() {
        if (!running)
            return;
        delay.stop();
        running = printing = false;
        ends();
    }

    /// The user leaves the page. What does not print by now was refused.
    function leave() {
        if (!running || facade.isPrinting)
            return;
        facade.takeBack();
        end();
    }

    // The printer takes its time to read the new size of the label.
    readonly property Timer delay: Timer {
        interval: 500
        onTriggered: root.printStrip()
    }

    // The value of then: a short job may have begun and ended before the signal arrives here.
    readonly property Connections job: Connections {
        target: root.facade

        function onIsPrintingChanged(isPrinting) {
            if (!isPrinting && root.printing)
                root.end();
        }
    }
}
