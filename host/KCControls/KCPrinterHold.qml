import QtQml

/// Holds the printer's motion and media detection while it is active, and lets them go after that, also
/// when it is destroyed.
QtObject {
    property bool active: false
    readonly property bool motionSuspended: KQSuspendInterface.motionSuspended

    function hold() {
        KQSuspendInterface.suspendMotion();
        KQSuspendInterface.suspendMediaDetection();
    }

    function letGo() {
        KQSuspendInterface.resumeMotion();
        KQSuspendInterface.resumeMediaDetection();
    }

    onActiveChanged: active ? hold() : letGo()
    onMotionSuspendedChanged: if (active && !motionSuspended) hold()
    Component.onDestruction: if (active) letGo()
}
