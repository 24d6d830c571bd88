import KCSupport

/// Holds the printer's motion and media detection while a page is on the screen, and until the user has left it.
/// The labels that its steps take out and lay in are no new ones.
PageLife {
    readonly property bool motionSuspended: KQSuspendInterface.motionSuspended

    function hold() {
        KQSuspendInterface.suspendMotion();
        KQSuspendInterface.suspendMediaDetection();
    }

    function letGo() {
        KQSuspendInterface.resumeMotion();
        KQSuspendInterface.resumeMediaDetection();
    }

    onIsShownChanged: {
        KCSettings.doNotShowManualSetupWizard = isShown;
        KCSettings.holdingPage = isShown ? page : null;
        if (isShown)
            hold();
        else if (!KCSettings.isInterrupted)
            letGo();
    }
    // Something else has let them go.
    onMotionSuspendedChanged: if (isShown && !motionSuspended) hold()
}
