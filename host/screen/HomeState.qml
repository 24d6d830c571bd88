import QtQuick
import KCSupport
import KCControls

/// The printer's state, readable from across the room. A touch on a job that prints opens its queue.
KCTouchTarget {
    id: root

    // What the printer told before it went says nothing about it now.
    readonly property string problem: printerScreen.lost ? "" : KQMessagePresenter.menuBarTitle
    readonly property string problemPicture: KQMessagePresenter.menuBarIcon === KQMessagePresenter.errorIcon() ? "state_error.svg" : "state_warning.svg"
    readonly property bool connected: printerScreen.connected
    readonly property bool hasJob: connected && problem === "" && KCCurrentJob.exists

    enabled: hasJob

    KCIcon {
        id: picture

        anchors.verticalCenter: parent.verticalCenter
        size: KCStyle.standardIconSize
        file: root.hasJob ? KCCurrentJob.statePicture
            : "qrc:/KCControls/images/" + (root.problem !== "" ? root.problemPicture : printerScreen.lost ? "state_error.svg" : !root.connected ? "state_info.svg" : "state_success.svg")
    }

    Column {
        anchors { left: picture.right; leftMargin: KCStyle.normalSpacingSize; right: arrow.left; verticalCenter: parent.verticalCenter }

        KCText {
            width: parent.width
            text: root.hasJob ? KCCurrentJob.progressText || qsTr("Printing") + KQLanguageSupport.retranslate
                : (root.problem !== "" ? root.problem : printerScreen.lost ? qsTr("No Connection") : !root.connected ? qsTr("Connecting") : qsTr("Ready")) + KQLanguageSupport.retranslate
            color: KCStyle.secondaryDarkBlue
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: KCStyle.standardFontPixelSize
            elide: Text.ElideRight
            font { pixelSize: KCStyle.valuePixelSize; bold: true }
        }

        KCText {
            width: parent.width
            visible: root.hasJob
            text: KCCurrentJob.name
            elide: Text.ElideRight
            color: KCStyle.mainTextBlack
        }
    }

    KCIcon {
        id: arrow

        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
        visible: root.hasJob
        size: KCStyle.smallIconSize
        file: "qrc:/KCControls/images/arrow_right.svg"
        color: KCStyle.shadowedGray
    }
}
