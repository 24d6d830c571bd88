import QtQuick
import KCSupport

/// Stands in the middle of a list that has no entries.
Column {
    anchors.centerIn: parent
    spacing: KCStyle.normalSpacingSize

    KCIcon {
        anchors.horizontalCenter: parent.horizontalCenter
        size: 2 * KCStyle.iconDimensionsMin
        file: visible ? "qrc:/KCControls/images/list_empty.svg" : ""
        color: KCStyle.activatedGray
    }

    KCText {
        text: qsTr("No entries") + KQLanguageSupport.retranslate
        color: KCStyle.darkerGray
    }
}
