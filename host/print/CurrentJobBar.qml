import QtQuick
import KCControls
import KCSupport

/// The current job at the lower edge of the list. A touch opens the queue.
KCTouchTarget {
    id: root

    property bool isPreparing: false

    height: visible ? KCStyle.menuDoubleRowHeight : 0
    visible: KCCurrentJob.exists || isPreparing
    enabled: KCCurrentJob.exists

    background: Rectangle {
        color: root.drawnPressed ? KCStyle.lightBackgroundButtonPress : KCStyle.mainWindowBackground
    }

    KCProgressBar {
        anchors { left: parent.left; right: parent.right; top: parent.top }
        implicitHeight: KCStyle.getOptimumSize(3, 6)
        radius: 0
        share: KCCurrentJob.progress
    }

    KCIcon {
        x: KCStyle.largeSpacingSize
        anchors.verticalCenter: parent.verticalCenter
        file: root.visible ? KCCurrentJob.statePicture : ""
    }

    KCNameText {
        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: progress.left; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
        name: KCCurrentJob.exists ? KCCurrentJob.name : qsTr("Preparing") + KQLanguageSupport.retranslate
        color: KCStyle.mainTextBlack
    }

    KCText {
        id: progress

        anchors { right: arrow.left; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
        text: KCCurrentJob.progressText
        color: KCStyle.mainTextBlack
        font { pixelSize: KCStyle.titleTextPixelSize; bold: true }
    }

    KCIcon {
        id: arrow

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
        visible: root.enabled
        size: KCStyle.smallIconSize
        file: visible ? "qrc:/KCControls/images/arrow_right.svg" : ""
        color: KCStyle.shadowedGray
    }
}
