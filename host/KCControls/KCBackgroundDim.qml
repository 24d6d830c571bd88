import QtQuick
import KCSupport

/// Dims its parent and takes every touch while it is enabled.
KCTouchShield {
    id: root

    readonly property real yOffset: 0

    signal clicked()

    background: Rectangle {
        color: KCStyle.black
        opacity: 0.5
    }

    // A button would count as pressed under a hand that rests here.
    MultiPointTouchArea {
        anchors.fill: parent
        onReleased: fingers => {
            if (fingers.every(finger => contains(Qt.point(finger.x, finger.y))))
                root.clicked();
        }
    }
}
