import QtQuick
import KCControls

KCDynamicAppSecondPage {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("../support/SampleToolbarButton.qml"), Qt.resolvedUrl("../support/SampleMoreMenuButton.qml")]
}
