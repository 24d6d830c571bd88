import QtQuick
import KCSupport

/// Lies over what comes by itself, and takes the touches that were meant for what stood there before: for a moment as
/// "subject" changes.
KCTouchShield {
    id: root

    /// What the user sees here: a job, the words of an instruction. Nothing comes while it is empty.
    property string subject: ""
    /// Whether it goes by itself now, and something else comes to light.
    property bool uncovers: false

    visible: moment.running && moment.interval > 0

    // Connected once the page is made: what it begins with, the user has opened.
    Connections {
        target: root

        function onSubjectChanged() {
            if (root.subject !== "" || root.uncovers)
                moment.restart();
        }
    }

    Timer {
        id: moment

        interval: KCSettings.arrivalTime
    }
}
