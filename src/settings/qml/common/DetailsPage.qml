pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport
import Settings

/// Shows what a strip prints: a header, and under it lists with titles.
StripPage {
    id: root

    property string titleMsgText: ""
    property string header: ""
    /// { title, rows } with rows as KCSettingsList takes them.
    property var sections: []

    /// The strips' functions tell no change. This does, once the printer has been asked.
    property int lookUps: 0

    function followChanges() {
        return [lookUps, KQLanguageSupport.retranslate];
    }

    title.font.pixelSize: KCSize.sizedHeight(15, 25)
    button.textToDisplay: qsTranslate("Settings", "Print") + KQLanguageSupport.retranslate

    Text {
        id: hint

        anchors { left: divider.left; right: parent.right; rightMargin: KCStyle.largeSpacingSize }
        y: root.title.y + root.title.height + KCStyle.smallSpacingSize
        text: root.titleMsgText
        textFormat: Text.PlainText
        wrapMode: Text.Wrap
        color: KCStyle.darkerGray
        font { family: KCStyle.screenFont; pixelSize: KCStyle.detailTextPixelSize }
    }

    Rectangle {
        id: divider

        anchors { top: hint.bottom; topMargin: KCStyle.smallSpacingSize; left: parent.left; leftMargin: KCStyle.getOptimumSize(10, 30) }
        width: parent.width / 2
        height: 1
        color: KCStyle.popupTitleBar
    }

    // The button stands beside it, so that it covers no value.
    Flickable {
        id: area

        objectName: "details"
        anchors { top: divider.bottom; left: divider.left; right: root.button.left; rightMargin: KCStyle.largeSpacingSize; bottom: parent.bottom }
        clip: true
        boundsBehavior: Flickable.DragOverBounds
        contentHeight: details.height + KCStyle.normalSpacingSize

        Column {
            id: details

            width: area.width - KCStyle.normalSpacingSize
            topPadding: KCStyle.smallSpacingSize
            spacing: 20

            Text {
                x: KCStyle.smallSpacingSize
                text: root.header
                textFormat: Text.PlainText
                color: KCStyle.mainTextBlack
                font { family: KCStyle.screenFont; pixelSize: KCSize.sizedHeight(12, 20) }
            }

            Repeater {
                model: root.sections.length

                KCSettingsList {
                    required property int index

                    width: details.width
                    title: root.sections[index]?.title ?? ""
                    settingsList: root.sections[index]?.rows ?? []
                }
            }
        }
    }

    Connections {
        target: KQPrinterConfigurationTestStrip

        function onLookedUp() {
            ++root.lookUps;
        }
    }

    KCDynamicScrollBar {
        flickableArea: area
        showAlways: true
    }
}
