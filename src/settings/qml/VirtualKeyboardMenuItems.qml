pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCScreens
import KCSupport

/// The languages with a box to tick. The current one comes first and has none: its keys are always there.
MenuListView {
    id: root

    property var activeLocales: []
    readonly property int currentIndex: KQLanguageSupport.currentLanguageIndex

    signal deselect(int index)

    model: {
        const languages = KQLanguageSupport.supportedLanguages().map((name, index) => [index, name]);
        return [[currentIndex, KQLanguageSupport.currentLanguage], ...languages.filter(([index]) => index !== currentIndex)];
    }
    delegate: KCTouchTarget {
        id: row

        required property var modelData
        readonly property int language: modelData[KCSettings.menuItemButtonIndex]
        readonly property bool isTicked: root.activeLocales.includes(KQLanguageSupport.virtualKbLocale(language))

        width: ListView.view.width
        height: KCStyle.menuRowHeight
        enabled: language !== root.currentIndex
        onClicked: isTicked ? root.deselect(language) : root.selected(language)

        KCThreeStateCheckbox {
            x: KCStyle.largeSpacingSize
            anchors.verticalCenter: parent.verticalCenter
            visible: row.enabled
            tick: row.isTicked
        }

        KCText {
            anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
            text: row.modelData[KCSettings.menuItemNameIndex]
            elide: Text.ElideRight
            color: row.enabled ? KCStyle.menuFirstLineText : KCStyle.menuFirstLineTextNoButton
            font.bold: row.enabled && row.isTicked
        }

        KCMenuItemDivider {
            anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; bottom: parent.bottom }
        }
    }
}
