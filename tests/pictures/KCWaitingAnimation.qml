import QtQuick
import KCControls

KCDynamicAppSecondPage {
    property alias ready: sign.takesLong

    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]

    KCWaitingAnimation {
        id: sign
    }
}
