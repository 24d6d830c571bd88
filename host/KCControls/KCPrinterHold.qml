import QtQuick
import KCSupport

/// Holds the printer's motion and media detection while a page is on the screen, and until the user has left it.
/// The labels that its steps take out and lay in are no new ones. Only a printer with the feature haldenMediaSupport
/// can be held.
PageLife {
    /// The page, also once "page" is empty: by its destruction, or to let go.
    property Item held: null
    readonly property bool canHold: KQFeatures.exists(KCFeatures.haldenMediaSupport)
    readonly property bool motionSuspended: KCCurrentJob.isHeld
    /// No label moves. Where nothing can hold the printer, the machine's next signal may print: before hands go in, the
    /// cutter has to be held too.
    readonly property bool isStill: canHold ? motionSuspended : KCCurrentJob.mayFeed

    function hold() {
        KQSuspendInterface.suspendMotion();
        KQSuspendInterface.suspendMediaDetection();
    }

    function letGo() {
        KQSuspendInterface.resumeMotion();
        KQSuspendInterface.resumeMediaDetection();
    }

    onIsShownChanged: {
        if (isShown)
            held = page;
        if (canHold && isShown)
            hold();
        else if (canHold && KCSettings.holdingPages.every(other => other === held))
            letGo();
        // It may destroy the page.
        KCSettings.setHolding(held, isShown);
    }
    // Something else has let them go.
    onMotionSuspendedChanged: if (isShown && !motionSuspended) hold()
}
