import QtQuick
import KCSupport

/// The white area of a popup that has content of its own, with its title.
Rectangle {
    id: root

    property alias title: bar.appTitleText
    property alias iconType: bar.iconType
    property Item rightTitleComponent: null
    readonly property real contentTop: bar.height
    readonly property real contentBottom: height - KCStyle.largeSpacingSize - KCStyle.touchTargetDimensionsMin - KCStyle.normalSpacingSize

    anchors.centerIn: parent
    radius: parent && width < parent.width ? KCStyle.popupItemRadius : 0
    color: KCStyle.white

    KCTouchShield {}

    KCTypeTitle {
        id: bar

        Row {
            anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
            children: root.rightTitleComponent ? [root.rightTitleComponent] : []
        }
    }
}
