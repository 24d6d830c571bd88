import QtQuick
import KCControls
import KCScreens

KCDynamicAppSecondPage {
    id: root

    property bool ready: false

    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]

    Item {
        x: 300
        y: 100
        width: 100
        height: 100

        CalibrationInProgress {
            text: "Vorderkantensensor wird kalibriert"
        }
    }

    Timer {
        running: true
        interval: 350
        onTriggered: root.ready = true
    }
}
