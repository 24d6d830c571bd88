import QtQuick
import KCControls
import "../support"

KCDynamicAppSecondPage {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("../support/SampleMoreMenuButton.qml")]

    SampleMoreMenu {}
}
