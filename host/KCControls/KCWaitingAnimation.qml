import QtQuick
import KCSupport

/// Locks what it covers at once, and tells so when it takes longer or covers nothing to look at.
Item {
    id: root

    property string text: qsTr("Please wait") + KQLanguageSupport.retranslate
    property bool coversNothing: false
    property bool takesLong: false
    readonly property bool isTold: takesLong || coversNothing

    implicitWidth: parent ? parent.width : 0
    implicitHeight: parent ? parent.height : 0
    onVisibleChanged: takesLong = false

    Timer {
        running: root.visible
        interval: 300
        onTriggered: root.takesLong = true
    }

    KCTouchShield {}

    Rectangle {
        anchors.fill: parent
        visible: root.isTold
        color: KCStyle.black
        opacity: 0.5
    }

    Rectangle {
        anchors.centerIn: parent
        visible: root.isTold
        width: KCStyle.getOptimumSize(170, 320)
        height: Math.max(KCStyle.getOptimumSize(100, 192), parts.height + 2 * KCStyle.largeSpacingSize)
        radius: KCStyle.popupItemRadius
        color: KCStyle.white

        Column {
            id: parts

            anchors { left: parent.left; right: parent.right; margins: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
            spacing: KCStyle.normalSpacingSize

            KCIcon {
                id: ring

                anchors.horizontalCenter: parent.horizontalCenter
                size: KCStyle.titleBarHeight
                file: root.isTold ? "qrc:/KCControls/images/busy.svg" : ""

                RotationAnimator on rotation {
                    running: ring.visible
                    loops: Animation.Infinite
                    from: 0
                    to: 360
                    duration: 1200
                }
            }

            KCText {
                width: parent.width
                text: root.isTold ? root.text : ""
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                color: KCStyle.mainTextBlack
            }
        }
    }
}
