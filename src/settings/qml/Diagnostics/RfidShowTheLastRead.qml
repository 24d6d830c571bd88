import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// What the last run of "Read & Show" has read.
MenuListView {
    headerText: DiagnosticsSettings.readAndShowLastReadDataString
    model: KQRfidReadShowInterface.readAndShowNumOfRecords
    delegate: KCText {
        required property int index

        leftPadding: KCStyle.textColumn
        rightPadding: KCStyle.largeSpacingSize
        topPadding: KCStyle.smallSpacingSize
        width: ListView.view ? ListView.view.width : 0
        text: KQRfidReadShowInterface.getReadAndShowRecord(index) + KQLanguageSupport.retranslate
        wrapMode: Text.Wrap
        color: KCStyle.mainTextBlack

        KCMenuItemDivider {
            anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; bottom: parent.bottom }
        }
    }
}
