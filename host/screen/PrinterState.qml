import QtQuick
import KCSupport
import KCControls

/// What the printer does. A touch on a job that prints opens its queue. An error that the user has put
/// aside stands here as a button.
Item {
    id: root

    property bool readyShown: true
    // What the printer told before it went says nothing about it now.
    readonly property bool hasNotice: KQMessagePresenter.menuBarTitle !== "" && !printerScreen.lost
    readonly property bool printing: KCCurrentJob.isPrinting || KCCurrentJob.isPausing
    readonly property bool paused: KCCurrentJob.isPaused

    signal queueWanted()

    width: hasNotice ? notice.width : state.width
    height: KCStyle.getOptimumSize(27, 48)

    KCTouchTarget {
        id: state

        readonly property url picture: "qrc:/KCControls/images/" + (printerScreen.lost ? "state_error.svg" : root.printing ? "bar_printing.svg" : root.paused ? "bar_paused.svg" : "bar_ready.svg")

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
                visible: printerScreen.connected || printerScreen.lost
                file: state.picture
            }

            KCText {
                anchors.verticalCenter: parent.verticalCenter
                text: (printerScreen.lost ? qsTr("No Connection") : !printerScreen.connected ? qsTr("Connecting") : root.printing ? qsTr("Printing") : root.paused ? qsTr("Paused") : qsTr("Ready")) + KQLanguageSupport.retranslate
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
                    text: KQMessagePresenter.menuBarTitle
                    color: KCStyle.secondaryDarkBlue
                    font.bold: true
                }
            }
        }
    }
}
