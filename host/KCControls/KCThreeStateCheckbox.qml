import QtQuick
import KCSupport

/// The mark of an option beside which others can be chosen. Its row takes the touch.
Rectangle {
    property bool tick: false

    implicitWidth: KCStyle.iconDimensionsMin
    implicitHeight: KCStyle.iconDimensionsMin
    radius: KCStyle.popupItemRadius / 2
    color: tick ? KCStyle.blue : KCStyle.white
    border { width: 3; color: tick ? KCStyle.blue : KCStyle.shadowedGray }

    KCIcon {
        anchors.centerIn: parent
        visible: parent.tick
        size: parent.width
        file: "qrc:/KCControls/images/tick.svg"
        color: KCStyle.white
    }
}
