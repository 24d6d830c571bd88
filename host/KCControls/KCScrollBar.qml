import QtQuick
import QtQuick.Templates as T
import KCSupport

/// Shows at the right edge of a list where its view stands.
T.ScrollBar {
    id: root

    property Flickable flickableArea: null
    property bool showAlways: false

    x: flickableArea ? flickableArea.x + flickableArea.width - width : 0
    y: flickableArea ? flickableArea.y : 0
    implicitWidth: KCStyle.getOptimumSize(4, 6) + rightPadding
    implicitHeight: flickableArea ? flickableArea.height : 0
    topPadding: 3
    bottomPadding: 3
    rightPadding: 3
    orientation: Qt.Vertical
    interactive: false
    minimumSize: 0.1
    size: flickableArea ? flickableArea.visibleArea.heightRatio : 1
    position: flickableArea ? flickableArea.visibleArea.yPosition : 0
    visible: showAlways || (size < 1 && flickableArea.visible)

    contentItem: Rectangle {
        radius: width / 2
        color: KCStyle.activatedGray
    }
}
