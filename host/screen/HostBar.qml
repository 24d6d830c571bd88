pragma ComponentBehavior: Bound
import QtQuick
import KCSupport
import KCControls

/// Home, Back and the printer's state, above everything that an application draws.
Rectangle {
    id: root

    property bool applicationOpen: false

    signal home()
    signal back()
    signal queueWanted()

    color: KCStyle.secondaryDarkBlue

    KCTouchShield {}

    component BarText: KCText {
        color: KCStyle.white
    }

    component BarButton: KCTouchTarget {
        id: button

        property url picture

        width: KCStyle.getOptimumSize(42, 80)
        height: root.height

        Rectangle {
            anchors.fill: parent
            visible: button.drawnPressed
            color: KCStyle.functionKeyColor
        }

        KCIcon {
            anchors.centerIn: parent
            size: KCStyle.smallToolBarIconSize
            file: button.picture
            color: KCStyle.white
        }
    }

    Row {
        id: buttons

        visible: root.applicationOpen

        BarButton {
            picture: "qrc:/KCControls/images/home.svg"
            onClicked: root.home()
        }

        BarButton {
            objectName: "back"
            picture: "qrc:/KCControls/images/back.svg"
            onClicked: root.back()
        }
    }

    BarText {
        anchors { left: parent.left; leftMargin: KCStyle.largeSpacingSize; right: state.left; verticalCenter: parent.verticalCenter }
        visible: !root.applicationOpen
        text: KQGeneralInterface.printerNetworkIndentifier
        elide: Text.ElideRight
    }

    BarState {
        id: state

        anchors { right: clock.left; rightMargin: KCStyle.largeSpacingSize }
        width: root.applicationOpen ? clock.x - KCStyle.largeSpacingSize - buttons.width : implicitWidth
        height: parent.height
        stateShown: root.applicationOpen
        onQueueWanted: root.queueWanted()
    }

    BarText {
        id: clock

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
        text: KCClock.timeText
    }
}
