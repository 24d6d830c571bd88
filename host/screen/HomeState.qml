import QtQuick
import KCSupport
import KCControls

/// The printer's state, readable from across the room. A touch on a job that prints opens its queue.
KCTouchTarget {
    id: root

    readonly property string problem: KQMessagePresenter.menuBarTitle
    readonly property bool hasJob: printerScreen.connected && problem === "" && KCCurrentJob.exists
    /// Picture and text
    readonly property var shown: {
        KQLanguageSupport.retranslate;
        const images = "qrc:/KCControls/images/";
        // What the printer told before it went says nothing about it now.
        if (printerScreen.lost)
            return [images + "state_error.svg", qsTr("No Connection")];
        if (problem !== "")
            return [images + (KQMessagePresenter.menuBarIcon === KQMessagePresenter.errorIcon() ? "state_error.svg" : "state_warning.svg"), problem];
        if (!printerScreen.connected)
            return [images + "state_info.svg", qsTr("Connecting")];
        if (hasJob)
            return [KCCurrentJob.statePicture, KCCurrentJob.progressText || qsTr("Printing")];
        return [images + "state_success.svg", qsTr("Ready")];
    }

    enabled: hasJob

    KCIcon {
        id: picture

        anchors.verticalCenter: parent.verticalCenter
        size: KCStyle.standardIconSize
        file: root.shown[0]
    }

    Column {
        anchors { left: picture.right; leftMargin: KCStyle.normalSpacingSize; right: arrow.left; verticalCenter: parent.verticalCenter }

        KCText {
            width: parent.width
            text: root.shown[1]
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
