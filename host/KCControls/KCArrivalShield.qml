import QtQuick
import KCSupport

/// Lies over what comes by itself, and takes the touches that were meant for what stood there before: for a moment
/// as it comes, and as "subject" changes.
KCTouchShield {
    id: root

    /// What the user sees here: a job, the words of an instruction.
    property var subject

    visible: moment.running
    onSubjectChanged: moment.restart()

    Timer {
        id: moment

        interval: KCSettings.arrivalTime
        running: true
    }
}
