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

    /// The strips' functions tell no change. This does, once the printer has been asked and when the page
    /// is opened again.
    property int lookUps: 0
    property bool isOld: false

    function followChanges() {
        return [lookUps, KQLanguageSupport.retranslate];
    }

    title.font.pixelSize: KCSize.sizedHeight(15, 25)
    button.textToDisplay: qsTranslate("Settings", "Print") + KQLanguageSupport.retranslate
    onPageHidden: isOld = true
    onPageShown: if (isOld) ++lookUps

    KCText {
        id: hint

        anchors { left: divider.left; right: parent.right; rightMargin: KCStyle.largeSpacingSize }
        y: root.title.y + root.title.height + KCStyle.smallSpacingSize
        text: root.titleMsgText
        wrapMode: Text.Wrap
        color: KCStyle.darkerGray
        font.pixelSize: KCStyle.detailTextPixelSize
    }

    Rectangle {
        id: divider

        anchors { top: hint.bottom; topMargin: KCStyle.smallSpacingSize; left: parent.left; leftMargin: KCStyle.getOptimumSize(10, 30) }
        width: parent.width / 2
        height: 1
        color: KCStyle.popupTitleBar
    }

    // The button stands beside it, so that it covers no value.
    KCListView {
        id: area

        objectName: "details"
        anchors { top: divider.bottom; left: divider.left; right: root.button.left; rightMargin: KCStyle.largeSpacingSize; bottom: parent.bottom }
        boundsBehavior: Flickable.DragOverBounds
        rebound: null // It glides back.
        spacing: 20
        // All of them, but those that are not seen yet only after the page has shown.
        cacheBuffer: 100 * KCSize.screenHeight
        model: Math.max(1, root.sections.length)

        delegate: Column {
            id: section

            required property int index
            readonly property bool isFirst: index === 0

            width: area.width - KCStyle.normalSpacingSize
            topPadding: isFirst ? KCStyle.smallSpacingSize : 0
            bottomPadding: index === area.count - 1 ? KCStyle.normalSpacingSize : 0
            spacing: area.spacing

            KCText {
                x: KCStyle.smallSpacingSize
                visible: section.isFirst
                text: root.header
                color: KCStyle.mainTextBlack
                font.pixelSize: KCSize.sizedHeight(12, 20)
            }

            KCSettingsList {
                visible: section.index < root.sections.length
                title: root.sections[section.index]?.title ?? ""
                settingsList: root.sections[section.index]?.rows ?? []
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
