import QtQuick
import KCSupport
import KCControls

/// The printer's state, readable from across the room. A touch on a job that prints opens its queue.
KCTouchTarget {
    id: root

    readonly property PrinterState printer: PrinterState { }
    readonly property bool hasJob: printerScreen.connected && printer.problem === "" && KCCurrentJob.exists

    enabled: hasJob

    KCIcon {
        id: picture

        anchors.verticalCenter: parent.verticalCenter
        size: KCStyle.standardIconSize
        file: root.printer.problem === "" ? root.printer.shown[1]
            : "qrc:/KCControls/images/" + (root.printer.isFault ? "state_error.svg" : "state_warning.svg")
    }

    Column {
        anchors { left: picture.right; leftMargin: KCStyle.normalSpacingSize; right: arrow.left; verticalCenter: parent.verticalCenter }

        KCText {
            width: parent.width
            text: root.printer.problem || root.printer.shown[0]
            color: KCStyle.secondaryDarkBlue
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: KCStyle.standardFontPixelSize
            elide: Text.ElideRight
            font { pixelSize: KCStyle.valuePixelSize; bold: true }
        }

        KCNameText {
            width: parent.width
            visible: root.hasJob
            name: KCCurrentJob.name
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
