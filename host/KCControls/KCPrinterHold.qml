/// Holds the printer's motion and media detection while a page is on the screen.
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

    onIsShownChanged: isShown ? hold() : letGo()
    // Something else has let them go.
    onMotionSuspendedChanged: if (isShown && !motionSuspended) hold()
}
