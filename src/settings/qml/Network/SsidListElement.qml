import QtQuick
import KCControls
import KCSupport

/// A network of the list.
KCTouchTarget {
    id: root

    property bool connected: false
    property bool connecting: false
    property string ssid: ""
    property bool secured: false
    property bool showSignalQuality: true
    property url quality: ""

    implicitWidth: ListView.view ? ListView.view.width : 0
    implicitHeight: KCStyle.touchTargetDimensionsMin

    KCIcon {
        x: KCStyle.largeSpacingSize
        anchors.verticalCenter: parent.verticalCenter
        file: root.connecting ? Qt.resolvedUrl("./images/connecting.svg") : root.connected ? Qt.resolvedUrl("./images/connectedSSID.svg") : ""
    }

    KCText {
        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: lock.left; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
        text: root.ssid
        elide: Text.ElideRight
        color: KCStyle.menuFirstLineText
        font.bold: root.connected
    }

    KCIcon {
        id: lock

        anchors { right: bars.left; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
        size: KCStyle.smallIconSize
        file: root.secured ? Qt.resolvedUrl("./images/security.svg") : ""
    }

    KCIcon {
        id: bars

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
        file: root.showSignalQuality ? root.quality : ""
    }

    KCMenuItemDivider {
        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; bottom: parent.bottom }
    }
}
