import QtQuick
import KCSupport
import KCControls

/// What the printer does, in the host's bar. A touch on a job that prints opens its queue. An error that
/// the user has put aside stands here as a button.
Item {
    id: root

    property bool readyShown: true
    readonly property PrinterState printer: PrinterState { }
    readonly property bool hasNotice: printer.problem !== ""

    signal queueWanted()

    width: hasNotice ? notice.width : state.width
    height: KCStyle.getOptimumSize(27, 48)

    KCTouchTarget {
        id: state

        readonly property url picture: root.printer.shown[2]

        objectName: "printerState"
        anchors.verticalCenter: parent.verticalCenter
        width: words.width
        height: KCSettings.menuAreaHeight
        touchMargin: KCStyle.smallSpacingSize
        visible: !root.hasNotice && root.readyShown
        enabled: KCCurrentJob.exists && printerScreen.connected
        onClicked: root.queueWanted()

        background: Rectangle {
            anchors { fill: parent; leftMargin: -KCStyle.smallSpacingSize; rightMargin: -KCStyle.smallSpacingSize }
            visible: state.drawnPressed
            color: KCStyle.functionKeyColor
        }

        Row {
            id: words

            anchors.verticalCenter: parent.verticalCenter
            spacing: KCStyle.smallSpacingSize

            KCIcon {
                anchors.verticalCenter: parent.verticalCenter
                size: KCStyle.smallIconSize
                visible: file != ""
                file: state.picture
            }

            KCText {
                anchors.verticalCenter: parent.verticalCenter
                text: root.printer.shown[0]
                color: KCStyle.white
            }

            KCIcon {
                anchors.verticalCenter: parent.verticalCenter
                size: KCStyle.smallIconSize
                visible: state.enabled
                file: "qrc:/KCControls/images/arrow_right.svg"
                color: KCStyle.white
            }
        }
    }

    Loader {
        id: notice

        height: parent.height
        active: root.hasNotice
        sourceComponent: KCTouchTarget {
            id: button

            implicitWidth: content.width + 2 * KCStyle.normalSpacingSize
            touchMargin: KCStyle.smallSpacingSize
            onClicked: KQMessagePresenter.reactivateDismissedMessage()

            Rectangle {
                anchors.fill: parent
                radius: KCStyle.popupItemRadius
                color: button.drawnPressed ? KCStyle.white : KCStyle.warning
            }

            Row {
                id: content

                anchors.centerIn: parent
                spacing: KCStyle.smallSpacingSize

                KCIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    size: KCStyle.smallIconSize
                    file: "qrc:/KCControls/images/warning.svg"
                    color: KCStyle.secondaryDarkBlue
                }

                KCText {
                    anchors.verticalCenter: parent.verticalCenter
                    text: root.printer.problem
                    color: KCStyle.secondaryDarkBlue
                    font.bold: true
                }
            }
        }
    }
}
