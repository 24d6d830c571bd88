import QtQuick
import KCSupport
import KCControls

/// What the printer does, in the host's bar. While a job is current, a touch anywhere opens its queue. An error that the
/// user has put aside stands here as a button, and leaves room for the way to the queue alone.
Item {
    id: root

    property bool stateShown: true
    readonly property PrinterState printer: PrinterState { }
    readonly property bool hasNotice: printer.problem !== ""

    signal queueWanted()

    implicitWidth: notice.width + (state.visible ? words.width + 2 * words.anchors.rightMargin : 0)

    KCTouchTarget {
        id: state

        anchors { left: parent.left; right: notice.left; top: parent.top; bottom: parent.bottom }
        visible: root.hasNotice ? enabled : root.stateShown
        enabled: KCCurrentJob.exists && printerScreen.connected
        onClicked: root.queueWanted()

        background: Rectangle {
            visible: state.drawnPressed
            color: KCStyle.functionKeyColor
        }

        Row {
            id: words

            anchors { right: parent.right; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
            spacing: KCStyle.smallSpacingSize

            KCIcon {
                id: picture

                anchors.verticalCenter: parent.verticalCenter
                size: KCStyle.smallIconSize
                visible: file != ""
                file: root.hasNotice ? "qrc:///Settings/images/ic_print_queue.svg" : root.printer.shown[2]
                color: root.hasNotice ? KCStyle.white : KCStyle.transparent
            }

            KCText {
                id: text

                anchors.verticalCenter: parent.verticalCenter
                visible: !root.hasNotice
                text: root.printer.shown[0]
                color: KCStyle.white
                font.bold: state.enabled
            }

            KCNameText {
                anchors.verticalCenter: parent.verticalCenter
                width: Math.min(implicitWidth, state.width - text.width - 2 * picture.width - 3 * words.spacing - 2 * words.anchors.rightMargin)
                visible: !root.hasNotice && state.enabled
                leftPadding: KCStyle.smallSpacingSize
                name: KCCurrentJob.name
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

        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
        // By itself, it keeps the width of a button that is gone.
        width: (item as Item)?.implicitWidth ?? 0
        height: KCStyle.getOptimumSize(27, 48)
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
                    file: "qrc:/KCControls/images/" + (root.printer.isFault ? "state_error.svg" : "warning.svg")
                    color: root.printer.isFault ? KCStyle.transparent : KCStyle.secondaryDarkBlue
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
