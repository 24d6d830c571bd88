import QtQml
import KCControls
import KCSupport

/// Prints one test strip at a time. The printer's settings for it are put back also when the page that
/// asked for the strip is long gone.
QtObject {
    id: root

    property bool running: false
    /// The printer has the settings of the strip.
    property bool isSet: false
    /// The strip was handed over, its job has not ended yet.
    property bool printing: false
    property var facade: null
    property string slot: ""

    /// The settings of the strip are to be made and put back.
    signal begins()
    signal ends()
    /// The printer has not printed it.
    signal failed()

    /// Whether no labels of others print, or will next. They would get the settings of the strip.
    function isFree(facade) {
        return !KCCurrentJob.exists && !facade?.isPrinting;
    }
    readonly property bool hasWay: isFree(facade)

    function start(facade, slot) {
        if (running)
            return;
        root.facade = facade;
        root.slot = slot;
        running = true;
        delay.start();
    }

    function proceed() {
        if (!hasWay)
            return fail();
        if (!isSet) {
            isSet = true;
            begins();
            return;
        }
        delay.stop();
        printing = true;
        limit.start();
        facade[slot]();
    }

    function end() {
        if (printing)
            stop();
    }

    function stop() {
        delay.stop();
        limit.stop();
        printing = false;
        running = false;
        if (isSet) {
            isSet = false;
            ends();
        }
    }

    function fail() {
        stop();
        facade.takeBack();
        failed();
    }

    onHasWayChanged: if (!hasWay && running && !printing) fail()

    // Twice: a job that has just come prints only a little later, and the printer takes its time to read the
    // new size of the label.
    readonly property Timer delay: Timer {
        interval: 500
        repeat: true
        onTriggered: root.proceed()
    }

    readonly property KCAnswerLimit limit: KCAnswerLimit {
        interval: 10000
        onTriggered: root.fail()
    }

    // The value of then: a short job may have begun and ended before the signal arrives here.
    readonly property Connections job: Connections {
        target: root.facade

        function onIsPrintingChanged(isPrinting) {
            if (isPrinting)
                root.limit.stop();
            else
                root.end();
        }
    }
}
