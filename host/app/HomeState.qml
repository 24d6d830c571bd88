import QtQuick
import KCSupport
import KCControls

/// The printer's state, readable from across the room.
Item {
    id: root

    // What the printer told before it went says nothing about it now.
    readonly property string problem: printerScreen.lost ? "" : KQMessagePresenter.menuBarTitle
    readonly property string problemPicture: KQMessagePresenter.menuBarIcon === KQMessagePresenter.errorIcon() ? "state_error.svg" : "state_warning.svg"
    readonly property bool printing: KCManualPrintManagerStatus.printJobPrinting
    readonly property bool connected: printerScreen.connected

    KCIcon {
        id: picture

        anchors.verticalCenter: parent.verticalCenter
        size: KCStyle.standardIconSize
        file: "qrc:/KCControls/images/" + (root.problem !== "" ? root.problemPicture : printerScreen.lost ? "state_error.svg" : !root.connected ? "state_info.svg" : root.printing ? "state_printing.svg" : "state_success.svg")
    }

    Text {
        anchors { left: picture.right; leftMargin: KCStyle.normalSpacingSize; right: parent.right }
        height: parent.height
        verticalAlignment: Text.AlignVCenter
        text: (root.problem !== "" ? root.problem : printerScreen.lost ? qsTr("No Connection") : !root.connected ? qsTr("Connecting") : root.printing ? qsTr("Printing") : qsTr("Ready")) + KQLanguageSupport.retranslate
        textFormat: Text.PlainText
        color: KCStyle.secondaryDarkBlue
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: KCStyle.standardFontPixelSize
        elide: Text.ElideRight
        font { family: KCStyle.screenFont; pixelSize: KCStyle.valuePixelSize; bold: true }
    }
}
