import QtQuick
import KCControls
import KCScreens

KCDynamicAppSecondPage {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]

    PrintTestLabel {
        Component.onCompleted: {
            visible = true;
            hasFailed = true;
        }
    }
}
